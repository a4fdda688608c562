import { t } from '../../../strings/text.ts';
import { choice } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { isIbAccount } from '../../model/account-type.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { option } from '../../model/option-values.ts';
import { type ArrayKey, arrayOf } from '../../model/options/array-resource.ts';

const optionsOf = (key: ArrayKey) =>
  arrayOf(key).map((text, position) => option(text, `${position}`));

const questions = [
  ['marital_status', 'oaMaritalStatus', 'oa_marital_status'],
  ['family_member', 'oaFamilyMember', 'oa_family_member'],
] as const;

export function prepareFamily() {
  if (!isIbAccount()) return;
  for (const [key, , options] of questions)
    if (!getFormField(key)) saveFormField(key, optionsOf(options)[0]);
}

/** Only "ib" accounts ask for the applicant's family. */
export const family = (): FormItem[] =>
  isIbAccount()
    ? questions.map(([key, label, options]) => choice(key, t(label), optionsOf(options)))
    : [];
