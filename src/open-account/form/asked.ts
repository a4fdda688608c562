import type { AnswerKey, KeyOf } from '../model/answers.ts';
import { isAsked } from '../model/questions.ts';
import { textItem } from './builders.ts';
import type { FormItem } from './items.ts';

/** Leaves out the questions that this applicant isn't asked, by the rules in `model/questions.ts`. */
export const asked = (...items: readonly (FormItem & { key?: AnswerKey })[]): FormItem[] =>
  items.filter(({ key }) => !key || isAsked(key));

/** The item if it is asked; otherwise its stored answer is cleared. */
export const clearedUnless = (isAsked: boolean, item: FormItem & { key?: AnswerKey }): FormItem =>
  isAsked ? item : { kind: 'unasked', ...(item.key && { key: item.key }) };

/** A text that explains the choice of "other". */
export const otherText = (
  key: KeyOf<string>,
  label: string,
  rules: Parameters<typeof textItem>[2] = { required: true },
) => clearedUnless(isAsked(key), textItem(key, label, rules));
