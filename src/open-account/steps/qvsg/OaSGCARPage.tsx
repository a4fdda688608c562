/*
 * Shows the review as foldable sections and lets the applicant go on once no section lacks an
 * answer. The step's own state holds which sections are open and the picture slots for course
 * results; the answers themselves are in the shared model. A folded section draws no items, so
 * check asks it through lacks and opens it if something is missing. Pictures are delivered last,
 * when the answers have passed.
 */
import { signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { hint, title } from '../../form/builders.ts';
import type { Form } from '../../form/form.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { deliverPictures } from '../../pictures/slot.ts';
import {
  details,
  investment,
  isVersed,
  programme,
  resultPictures,
  type Section,
  sections,
} from './review-sections.ts';

const own = ({ signal: end }: StackEntry) => ({
  open: signal<readonly Section[]>([investment]),
  results: resultPictures(end),
});
type Step = FormStepEntry<ReturnType<typeof own>>;

const yesOrNo = details.map(([question]) => question);

/** The customer account review: one of its sections has to show enough knowledge for complex products. */
export default formStep({
  section: 'CAR',
  customerService: { section: 'CAR', event: 'CAR--' },
  own,

  // Covers only the sections open at that moment. Just null is replaced, so a stored 0 (yes) or 1
  // (no) stays.
  prepare({ state: { own } }: Step) {
    for (const { defaults = [] } of own.open.peek())
      for (const [key, answer] of defaults)
        if (getFormField(key) === null) saveFormField(key, answer);
  },
  form: step => ({
    title: title(t('oaCarTitle')),
    main: [hint(t('oaCarTips'), { padding: FormPadding.cardItem })],
    items: sections.flatMap(section => {
      // peek() doesn't subscribe, so whoever changes own.open also has to refresh the form.
      const isOpen = step.state.own.open.peek().includes(section);
      return [
        heading(section, isOpen, step),
        ...(isOpen ? section.items(step.state.own.results) : []),
      ];
    }),
  }),
  refreshOn: ['regulatory_car_b1', 'regulatory_car_b2', 'regulatory_car_c', ...yesOrNo],
  // These questions belong to the last section, so their detail fields appear near the end of the
  // page. A "no" scrolls as well.
  onChange(key, { state: { form } }) {
    if (yesOrNo.some(question => question === key)) showEnd(form);
  },

  check(step) {
    const { own, form } = step.state;
    // Both null and -1 count as unanswered. A "no" gets past this test and is stopped later, by
    // the question's validator or by lacks.
    if (!isVersed() && (getFormField('regulatory_car_d1') ?? -1) === -1) {
      showToast(t('oaCarErrorTips'));
      return false;
    }
    // Open sections are left out because their fields are on the form, which checks them itself.
    const lacking = sections.filter(
      section => !own.open.peek().includes(section) && section.lacks(own.results),
    );
    if (!lacking.length) return deliverPictures(own.results);
    own.open.value = [...own.open.peek(), ...lacking];
    form.refresh();
    // once the fields of the section are drawn
    requestAnimationFrame(() => form.check() && deliverPictures(own.results));
    // The check in the next frame can't change this result: it marks the missing fields, and the
    // applicant has to tap again.
    return false;
  },
  next: step => step.next(),
});

const heading = (section: Section, isOpen: boolean, { state }: Step): FormItem => ({
  kind: 'foldableTitle',
  name: section.title,
  title: t(section.title),
  folded: !isOpen,
  // isOpen is the state the heading was drawn with; the refresh builds a new heading with the
  // opposite one.
  onFold() {
    const { open } = state.own;
    open.value = isOpen ? open.peek().filter(each => each !== section) : [...open.peek(), section];
    state.form.refresh();
    if (section === programme && !isOpen) showEnd(state.form);
  },
});

/** Scrolls once the new items are drawn. */
const showEnd = (form: Form) => requestAnimationFrame(() => form.scrollToBottom());
