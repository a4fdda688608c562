/**
 * A form is data. A page says which items it shows; the form draws them, checks them and saves every answer
 * under its item's key. Pages write this in a `formStep`, which does the rest:
 *
 *     form: () => ({
 *       title: title(t('oaJobInfo')),
 *       main: [choice('employment_status', t('oaEmploymentStatus'), statuses)],   // in the white card
 *       items: [textItem('employment_cpy_name', t('oaCompanyName'), { required: true, genuine: true })],
 *     }),
 *     refreshOn: ['employment_status'],
 *
 * The short makers of items are in `builders.ts`, every kind with all it can do in `items.ts`, the rules
 * in `validators.ts`, the dialogs that pickers open in `pickers/`.
 */
import { type ReadonlySignal, signal, untracked } from '@preact/signals';
import { createContext } from 'preact';
import type { AnswerKey } from '../model/answers.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import type { Field } from './field.ts';
import type { FormItem, FormItemPrimaryTitle } from './items.ts';

export interface FormItems {
  title?: FormItemPrimaryTitle | null;
  /** Items in the white card, which is drawn only for them. */
  main?: readonly FormItem[];
  items?: readonly FormItem[];
  /** Items below the part that scrolls. */
  foot?: readonly FormItem[];
}

interface FormDefinition {
  /** Writes defaults into the store, just before the items are made. */
  prepare?(): void;
  /** Makes the items from the store; only reads. */
  form(): FormItems;
  /** Keys whose change makes the items anew. */
  refreshOn?: readonly AnswerKey[];
  /** Runs after each change, once it is saved. There is no key where nothing is stored. */
  onChange?(key: AnswerKey | undefined): void;
}

export interface Form {
  readonly items: ReadonlySignal<FormItems>;
  /** Makes the items anew. What the applicant typed stays. */
  refresh(): void;
  /** Checks every field, shows the messages and scrolls to the first. */
  check(): boolean;
  scrollToBottom(): void;
  /** The fields that are drawn. */
  readonly fields: Set<Field<never>>;
  changed(key: AnswerKey | undefined): void;
  /** The element that scrolls, while the form is shown. */
  readonly scroller: { current: HTMLElement | null };
  /** How far the form was scrolled, for when its step is shown again. */
  scrollTop: number;
}

export function createForm({ prepare, form, refreshOn = [], onChange }: FormDefinition): Form {
  const items = signal<FormItems>({});
  const fields: Form['fields'] = new Set();
  const scroller: Form['scroller'] = { current: null };
  const refresh = () => {
    items.value = untracked(() => {
      prepare?.();
      const made = form();
      for (const item of [...(made.main ?? []), ...(made.items ?? [])]) {
        const key = item.kind === 'unasked' && item.key;
        if (key && getFormField(key) !== null) saveFormField(key, null);
      }
      return made;
    });
  };
  return {
    items,
    fields,
    scroller,
    scrollTop: 0,
    refresh,
    changed(key) {
      if (key && refreshOn.includes(key)) refresh();
      onChange?.(key);
    },
    check() {
      const wrong = [...fields].filter(field => !field.check());
      if (wrong.length) requestAnimationFrame(() => showFirstMessage(scroller.current));
      return !wrong.length;
    },
    scrollToBottom() {
      const element = scroller.current;
      element?.scrollTo({ top: element.scrollHeight, behavior: 'smooth' });
    },
  };
}

function showFirstMessage(scroller: HTMLElement | null) {
  // items at the foot are outside the scroller
  const message = scroller?.closest('main')?.querySelector<HTMLElement>('[data-message]');
  message?.focus({ preventScroll: true });
  message?.scrollIntoView({ block: 'center', behavior: 'smooth' });
}

/** The form around a field. */
export const FormContext = createContext<Form | null>(null);
