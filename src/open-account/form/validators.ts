import { t } from '../../strings/text.ts';
import { trimmed } from '../model/oa-model.ts';
import { type IncomeSource, OTHER_INCOME, shareOf } from '../model/option-values.ts';
import { refusedWords } from '../model/options/array-resource.ts';

type Message = string | null | undefined;

/** Returns the message for a wrong value, nothing for a right one. */
// Taken from a method, whose parameter is bivariant: a validator for countries fits any picker.
export type Validator<V> = { rule(value: V): Message }['rule'];

/** The message of the first validator that refuses the answer. They get texts as they are sent, trimmed. */
export const messageOf = <V>(validators: readonly Validator<V>[] | undefined, value: V): string => {
  for (const validator of validators ?? []) {
    const message = validator(trimmed(value));
    if (message) return message;
  }
  return '';
};

/** A validator from a condition. */
export const valid =
  <V>(isValid: (value: V) => boolean, message: string): Validator<V> =>
  value =>
    isValid(value) ? null : message;

/** Requires a text, a choice, a tick, or a switch that is on. */
export const required = (message: string): Validator<unknown> =>
  valid(value => (Array.isArray(value) ? value.length > 0 : !!value), message);

/** Counts as text fields do, in UTF-16 units. */
export const lengthRange = (min: number, max: number, message: string): Validator<string | null> =>
  valid(value => (value ?? '').length >= min && (value ?? '').length <= max, message);

export const sameAs = (content: string | null, message: string): Validator<string | null> =>
  valid(value => value === content, message);

/** Refuses filler words such as "none". */
export const genuine = (noun: string): Validator<string | null> =>
  valid(value => !refusedWords.includes(value ?? ''), t('oaInvalidError', noun));

/** Requires a text that is no filler word. */
export const genuineText = (message: string): Validator<string | null> =>
  valid(value => !!value && !refusedWords.includes(value), message);

/** Requires a kind for each source, none twice, a description of "other", and shares that add up to 100. */
export const incomeSources =
  ({ hasProportion }: { hasProportion: boolean }): Validator<readonly IncomeSource[] | null> =>
  rows => {
    const others = (rows ?? [])
      .filter(({ index }) => index === OTHER_INCOME)
      .map(({ description }) => description.trim());
    if (!rows?.length || rows.some(({ name }) => !name) || others.includes(''))
      return t('oaPleaseChooseIncomeSource');
    if (others.some(description => refusedWords.includes(description)))
      return t('oaInvalidError', t('oaIncomeSource'));
    if (new Set(rows.map(({ name }) => name)).size < rows.length) return t('oaIncomeSourceNotSame');
    const sum = rows.reduce((total, row) => total + shareOf(row), 0);
    return !hasProportion || sum === 100 ? null : t('oaIncomeSourcePercent100');
  };
