import { t } from '../../strings/text.ts';
import { refusedWords } from '../model/array-resource.ts';
import type { IncomeSourceRow } from './items.ts';

type Message = string | null | undefined;

/**
 * A rule of an item: the message for a wrong value, nothing for a right one. An item's rules are
 * asked in their order and the first message counts. No rule trims.
 */
// Taken from a method, so that a rule for countries fits where any choice may stand.
export type Validator<V> = { rule(value: V): Message }['rule'];

export const messageOf = <V>(validators: readonly Validator<V>[] | undefined, value: V): string => {
  for (const validator of validators ?? []) {
    const message = validator(value);
    if (message) return message;
  }
  return '';
};

/** Anything that the page tests itself. */
export const valid =
  <V>(isValid: (value: V) => boolean, message: string): Validator<V> =>
  value =>
    isValid(value) ? null : message;

/** A text, a choice or at least one tick; a switch or an agreement has to be on. */
export const required = (message: string): Validator<unknown> =>
  valid(value => (Array.isArray(value) ? value.length > 0 : !!value), message);

/** Counts as text fields do, in UTF-16 units. */
export const lengthRange = (min: number, max: number, message: string): Validator<string | null> =>
  valid(value => (value ?? '').length >= min && (value ?? '').length <= max, message);

export const sameAs = (content: string | null, message: string): Validator<string | null> =>
  valid(value => value === content, message);

/** Refuses the words that people write to have written something. */
export const genuine = (noun: string): Validator<string | null> =>
  valid(value => !refusedWords.includes(value ?? ''), t('oaInvalidError', noun));

/** The same message for such words as for no text. */
export const told = (message: string): Validator<string | null> =>
  valid(value => !!value && !refusedWords.includes(value), message);

/** The kind of income that needs a description. */
export const OTHER_INCOME = 10;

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
    // An emptied or untouched share reads 0 and is sent so: the answer itself is mended here.
    for (const row of rows) row.percent = Math.max(row.percent ?? 0, 0);
    const sum = rows.reduce((total, row) => total + (row.percent ?? 0), 0);
    return sum === 100 ? null : t('oaIncomeSourcePercent100');
  };
