import { t } from '../../../strings/text.ts';
import { picker } from '../../form/builders.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { getAge } from '../../model/birthday.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import type { FormDataString } from '../../model/option-values.ts';
import { amountQuestion } from '../../model/options/asset-options.ts';
import type { Amount } from '../../model/questions.ts';
import { keepOffered } from '../offered.ts';

/** The question for an amount of money, answered with a band. */
export interface AmountBands {
  key: Amount;
  title(): string;
  bands(): FormDataString[];
}

const ofApplication = (key: Amount): AmountBands => ({
  key,
  title: () => t(amountQuestion(key).title),
  bands: () => amountQuestion(key).bands(),
});

/** The amounts, in the words and bands of all entities but those of Hong Kong's own steps. */
export const amountBands: Record<Amount, AmountBands> = {
  net_current_asset: ofApplication('net_current_asset'),
  net_asset: ofApplication('net_asset'),
  total_asset: ofApplication('total_asset'),
  net_annual_income: ofApplication('net_annual_income'),
  expected_deposit: ofApplication('expected_deposit'),
};

/** The position of the band that is presumed at the applicant's age. */
export const usualBand = () => 1 + [30, 40, 50].filter(age => getAge() > age).length;

/** Replaces a band that isn't offered here with the usual one. If `hasUsual` is false it is cleared. */
export function prepareBand({ key, bands }: AmountBands, { hasUsual = true } = {}) {
  keepOffered(key, bands());
  if (hasUsual && !getFormField(key)) saveFormField(key, bands()[usualBand()]);
}

export const bandItem = (
  { key, title, bands }: AmountBands,
  extra: Partial<Omit<FormItemPicker<FormDataString>, 'kind' | 'key'>> = {},
) =>
  picker(key, title(), current => showSinglePickerDialog(title(), bands(), current), {
    autoValidate: true,
    ...extra,
  });
