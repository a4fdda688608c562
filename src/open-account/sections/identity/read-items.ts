import type { Signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import type { Form } from '../../form/form.ts';
import { type FormItem, type InputItem, nameOf } from '../../form/items.ts';
import { messageOf, type Validator } from '../../form/validators.ts';
import type { AnswerKey } from '../../model/answers.ts';
import { display } from '../../model/option-values.ts';
import { editOrSave } from '../edit-or-save.ts';
import { lockedText } from '../locked-text.ts';

/**
 * Shows what was read from a document as read-only lines; "Edit" turns them into fields. `expiryTitle`
 * labels a document that never expires.
 */
export const readItems = (
  items: readonly FormItem[],
  { form, own }: { form: Form; own: { isEditing: Signal<boolean> } },
  expiryTitle = t('oaIdValidDate'),
): FormItem[] => [
  editOrSave(own.isEditing, form, t('ocrDocumentInformation')),
  ...(own.isEditing.peek() ? items : items.flatMap(item => asRead(item, expiryTitle))),
];

/** The heading of the questions that the document doesn't answer. */
export const additionalHeading = (): FormItem => ({
  kind: 'textDesc',
  name: 'ocrAdditionalInformation',
  title: t('ocrAdditionalInformation'),
  marginTop: 10,
});

/** An input as a read-only line, with the same validators. */
function asRead(item: FormItem, expiryTitle: string): FormItem[] {
  switch (item.kind) {
    case 'nameTypeField':
      return asRead(item.textField, expiryTitle);
    case 'textField':
      return [line(item, item.label, item.value)];
    case 'picker':
    case 'choiceList':
      return [line(item, item.title, display(item.value))];
    case 'confirmField':
      return item.value ? [line(item, expiryTitle, item.title)] : [];
    default:
      return [];
  }
}

const line = (item: InputItem, label = '', value: string | null = '') =>
  lockedText(nameOf(item) as AnswerKey, label, value, {
    validators: [() => messageOf(item.validators as Validator<unknown>[], item.value ?? null)],
  });
