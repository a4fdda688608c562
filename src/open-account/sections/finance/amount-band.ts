import { t } from '../../../strings/text.ts';
import { picker } from '../../form/builders.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import type { KeyOf } from '../../model/answers.ts';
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
import { keepOffered } from '../offered.ts';

/** An amount of money that is answered as a band. */
export interface Amount {
  key: KeyOf<FormDataString>;
  title(): string;
  bands(): FormDataString[];
}

export const netCurrentAsset: Amount = {
  key: 'net_current_asset',
  title: () => t('oaAssetInfoNetCurrentAsset'),
  bands: getNetCurrentAsset,
};
export const netAsset: Amount = {
  key: 'net_asset',
  title: () => t(isTUVO() ? 'oaAssetInfoNetAssetTuvo' : 'oaAssetInfoNetAsset'),
  bands: getNetAsset,
};
export const totalAsset: Amount = {
  key: 'total_asset',
  title: () => t('oaAssetInfoTotalAsset'),
  bands: getTotalAsset,
};
export const netAnnualIncome: Amount = {
  key: 'net_annual_income',
  title: () => t(isTUVO() ? 'oaAssetInfoNetAnnualIncomeTuvo' : 'oaAssetInfoNetAnnualIncome'),
  bands: getNetAnnualIncome,
};
export const expectedDeposit: Amount = {
  key: 'expected_deposit',
  title: () => t(isTUVO() ? 'oaAssetInfoExpectedDepositTuvo' : 'oaAssetInfoExpectedDeposit'),
  bands: getExpectedDeposit,
};

const all = [netCurrentAsset, netAsset, totalAsset, netAnnualIncome, expectedDeposit];

/** The position of the band that is presumed at the applicant's age. */
export const usualBand = () => 1 + [30, 40, 50].filter(age => getAge() > age).length;

/** Replaces a band that isn't offered here with the usual one. If `hasUsual` is false it is cleared. */
export function prepareBand({ key, bands }: Amount, { hasUsual = true } = {}) {
  keepOffered(key, bands());
  if (hasUsual && !getFormField(key)) saveFormField(key, bands()[usualBand()]);
}

/** Clears the bands of other entities, also of amounts that aren't asked for here: they would be sent. */
export const dropForeignBands = () =>
  all.forEach(amount => {
    prepareBand(amount, { hasUsual: false });
  });

export const bandItem = (
  { key, title, bands }: Amount,
  extra: Partial<Omit<FormItemPicker<FormDataString>, 'kind' | 'key'>> = {},
) =>
  picker(key, title(), current => showSinglePickerDialog(title(), bands(), current), {
    autoValidate: true,
    ...extra,
  });
