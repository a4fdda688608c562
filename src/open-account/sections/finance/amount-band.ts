import { t } from '../../../strings/text.ts';
import { picker } from '../../form/builders.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { getAge } from '../../model/birthday.ts';
import { isTUVO } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import type { FormDataString } from '../../model/option-values.ts';
import {
  getExpectedDeposit,
  getNetAnnualIncome,
  getNetAsset,
  getNetCurrentAsset,
  getTotalAsset,
} from '../../model/options/asset-options.ts';
import type { Amount } from '../../model/questions.ts';
import { keepOffered } from '../offered.ts';

/** How an amount of money is asked for, as a band. */
export interface AmountBands {
  key: Amount;
  title(): string;
  bands(): FormDataString[];
}

/** The amounts, in the words and bands of all entities but those of Hong Kong's own steps. */
export const amountBands: Record<Amount, AmountBands> = {
  net_current_asset: {
    key: 'net_current_asset',
    title: () => t('oaAssetInfoNetCurrentAsset'),
    bands: getNetCurrentAsset,
  },
  net_asset: {
    key: 'net_asset',
    title: () => t(isTUVO() ? 'oaAssetInfoNetAssetTuvo' : 'oaAssetInfoNetAsset'),
    bands: getNetAsset,
  },
  total_asset: {
    key: 'total_asset',
    title: () => t('oaAssetInfoTotalAsset'),
    bands: getTotalAsset,
  },
  net_annual_income: {
    key: 'net_annual_income',
    title: () => t(isTUVO() ? 'oaAssetInfoNetAnnualIncomeTuvo' : 'oaAssetInfoNetAnnualIncome'),
    bands: getNetAnnualIncome,
  },
  expected_deposit: {
    key: 'expected_deposit',
    title: () => t(isTUVO() ? 'oaAssetInfoExpectedDepositTuvo' : 'oaAssetInfoExpectedDeposit'),
    bands: getExpectedDeposit,
  },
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
