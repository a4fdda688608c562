import { t } from '../../../strings/text.ts';
import { otherText } from '../../form/asked.ts';
import { checkBoxes } from '../../form/builders.ts';
import { type FormItem, type FormItemCheckBox, FormPadding } from '../../form/items.ts';
import { required } from '../../form/validators.ts';
import { isIbAccount } from '../../model/account-type.ts';
import { isQVLX } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import {
  getInvestTarget,
  getTargetBanList,
  SPECULATION,
  TRADING_PROFITS,
} from '../../model/options/asset-options.ts';
import { getOaPurpose } from '../../model/options/purpose-options.ts';
import { isAsked } from '../../model/questions.ts';

type Extra = Partial<Omit<FormItemCheckBox, 'kind' | 'key'>>;

/** Chooses the first purpose, unless all that are stored are offered here. */
export function preparePurposes() {
  const codes = getOaPurpose().map(({ server }) => server);
  const stored = getFormField('open_account_purpose_enum_values');
  if (!stored?.every(code => codes.includes(code)))
    saveFormField('open_account_purpose_enum_values', codes.slice(0, 1));
}

/** Why the account is opened. Steps refresh on "open_account_purpose_enum_values". */
export function purposeItems(question: string, extra: Extra = {}): FormItem[] {
  const purpose = t('oaAssetInfoOpenAccountPurpose');
  const purposes = getOaPurpose();
  return [
    checkBoxes('open_account_purpose_enum_values', question, purposes, {
      itemDetails: purposes.map(({ subTitle }) => subTitle),
      autoValidate: true,
      optional: true,
      validators: [required(t('oaPleaseSelect', purpose))],
      ...extra,
    }),
    otherText('open_account_purpose_other', purpose, {
      required: true,
      padding: FormPadding.noTop,
    }),
  ];
}

/**
 * Presumes the usual objectives. Those from another kind of account that the purposes rule out are dropped:
 * nobody could untick them.
 */
export function prepareObjectives() {
  const stored = getFormField('invest_target_enum_values');
  const usual = isIbAccount() && !isQVLX() ? [SPECULATION, TRADING_PROFITS] : [TRADING_PROFITS];
  const banned = isAsked('open_account_purpose_enum_values')
    ? getTargetBanList(getFormField('open_account_purpose_enum_values') ?? [])
    : [];
  const allowed = (stored ?? usual).filter(code => !banned.includes(code));
  if (allowed.length !== stored?.length) saveFormField('invest_target_enum_values', allowed);
}

/**
 * What the applicant wants to achieve. Each purpose rules some objectives out; until a purpose is chosen,
 * none can be ticked.
 */
export function objectivesItem(extra: Extra = {}): FormItem {
  const all = getInvestTarget();
  const purposes = getFormField('open_account_purpose_enum_values') ?? [];
  const banned = purposes.length
    ? getTargetBanList(purposes)
    : all.map(({ server }) => Number(server));
  return checkBoxes('invest_target_enum_values', t('oaAssetInfoInvestTarget'), all, {
    disableValue: isAsked('open_account_purpose_enum_values') ? banned : [],
    ...extra,
  });
}
