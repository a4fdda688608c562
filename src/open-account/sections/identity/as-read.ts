/*
 * Converts form inputs into locked lines of text, choosing the label and the text by the kind of
 * input. Each line keeps the key of its input and still checks the input's own value, so an answer
 * can be shown without being editable and yet be found invalid. Kinds without a case yield no
 * line.
 */
import { t } from '../../../strings/text.ts';
import { type FormItem, type InputItem, nameOf } from '../../form/items.ts';
import { messageOf, type Validator } from '../../form/validators.ts';
import type { AnswerKey } from '../../model/answers.ts';
import { display } from '../../model/option-values.ts';
import { lockedText } from '../locked-text.ts';

/**
 * Turns an input into a line to read, with the same validators. `expiryTitle` labels a document that
 * never expires.
 */
export function asRead(item: FormItem, expiryTitle = t('oaIdValidDate')): FormItem[] {
  switch (item.kind) {
    case 'nameTypeField':
      return asRead(item.textField);
    case 'textField':
      return [line(item, item.label, item.value)];
    case 'picker':
      return [line(item, item.title, display(item.value))];
    case 'checkBox':
      // The value holds positions in `options`: [0, 2] shows the first and third option, with a
      // comma between them.
      return [
        line(item, item.title, item.value?.map(place => `${item.options[place]}`).join() ?? ''),
      ];
    case 'confirmField':
      return item.value ? [line(item, expiryTitle, item.title)] : [];
    default:
      return [];
  }
}

/**
 * The validators get the raw value, such as a picker's chosen object, and not the text on display.
 */
const line = (item: InputItem, label = '', value: string | null = '') =>
  lockedText(nameOf(item) as AnswerKey, label, value, {
    validators: [() => messageOf(item.validators as Validator<unknown>[], item.value ?? null)],
  });
