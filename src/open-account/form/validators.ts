import { t } from '../../strings/text.ts';
import { OTHER_INCOME } from '../model/option-values.ts';
import { refusedWords } from '../model/options/array-resource.ts';
import type { IncomeSourceRow } from './items.ts';

type Message = string | null | undefined;

/**
 * Returns the message for a wrong value, nothing for a right one. An item's validators run in order, and
 * the first message counts. None of them trims.
 */
// Taken from a method, whose parameter is bivariant: a validator for countries fits any picker.
export type Validator<V> = { rule(value: V): Message }['rule'];

export const messageOf = <V>(validators: readonly Validator<V>[] | undefined, value: V): string => {
  for (const validator of validators ?? []) {
    const message = validator(value);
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

/** Every source is named, described where it must be, and given once; shares add up to 100. */
export const incomeSources =
  ({ hasProportion }: { hasProportion: boolean }): Validator<readonly IncomeSourceRow[] | null> =>
  rows => {
    const others = rows?.filter(row => row.index === OTHER_INCOME) ?? [];
    if (!rows?.length || rows.some(row => !row.name) || others.some(row => !row.description)) {
      return t('oaPleaseChooseIncomeSource');
    }
    if (others.some(row => refusedWords.includes(row.description))) {
      return t('oaInvalidError', t('oaIncomeSource'));
    }
    if (new Set(rows.map(row => row.name)).size < rows.length) return t('oaIncomeSourceNotSame');
    if (!hasProportion) return null;
    // emptied and untouched shares count as 0; corrected here because the answer is sent as it is
    for (const row of rows) row.percent = Math.max(row.percent ?? 0, 0);
    const sum = rows.reduce((total, row) => total + (row.percent ?? 0), 0);
    return sum === 100 ? null : t('oaIncomeSourcePercent100');
  };
