/*
 * Asks about marital status and family members from one table of answer key, label and option
 * list. Defaults and offered choices both come from optionsOf, so they have the same form.
 */
import { t } from '../../../strings/text.ts';
import { asked } from '../../form/asked.ts';
import { choice } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { option } from '../../model/option-values.ts';
import { type ArrayKey, arrayOf } from '../../model/options/array-resource.ts';
import { isAsked } from '../../model/questions.ts';

/**
 * The server value is the position as text, '0' for the first, so reordering a list changes what
 * stored answers mean.
 */
const optionsOf = (key: ArrayKey) =>
  arrayOf(key).map((text, position) => option(text, `${position}`));

const questions = [
  ['marital_status', 'oaMaritalStatus', 'oa_marital_status'],
  ['family_member', 'oaFamilyMember', 'oa_family_member'],
] as const;

/**
 * Presets the first option, but only for a question that is asked and has no answer yet.
 */
export function prepareFamily() {
  for (const [key, , options] of questions)
    if (isAsked(key) && !getFormField(key)) saveFormField(key, optionsOf(options)[0]);
}

export const family = (): FormItem[] =>
  asked(...questions.map(([key, label, options]) => choice(key, t(label), optionsOf(options))));
