import { type TextKey, t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { checkBoxes, onTwoLines, textItem, title } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { required } from '../../form/validators.ts';
import type { KeyOf } from '../../model/answers.ts';
import {
  getDepositFrequencies,
  getExpectedDeposit,
  getInvestTarget,
  getNetAnnualIncome,
  getNetAsset,
  getNetCurrentAsset,
  getSourceWealth,
  getTargetBanList,
  getTotalAsset,
  OTHER_WEALTH,
  SPECULATION,
  TRADING_PROFITS,
} from '../../model/asset-options.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { isQVSG, isTUVO } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import type { FormDataString } from '../../model/option-values.ts';
import { getOaPurpose } from '../../model/purpose-options.ts';
import { isIbAccount } from '../../model/store-rules.ts';
import { bandItem, prepareBand } from '../../sections/amount-band.ts';
import { followTax } from '../../sections/tax-number.ts';
import * as rules from './asset-rules.ts';
import { taxItems } from './asset-tax.ts';

const SECTION = '资产信息';

/** What the applicant owns and earns, wants of the account, and where taxes are paid. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: `${SECTION}--` },

  prepare() {
    for (const { key, options } of bands()) prepareBand(key, options(), { hasUsual: !isTUVO() });
    prepareChoices();
  },

  form: step => ({
    title: title(onTwoLines(t(isTUVO() ? 'oaAssetInfoTitleQpnz' : 'oaAssetInfoTitle')), {
      subtitle: subtitle(),
    }),
    main: bands().map(({ key, title, options, rule }) =>
      bandItem(key, t(title), options(), {
        padding: FormPadding.cardItem,
        validators: rule && [rule],
      }),
    ),
    items: [...choiceItems(), ...shown([!isTUVO(), () => taxItems(step)])],
  }),
  refreshOn: [
    'open_account_purpose_enum_values',
    'invest_target_enum_values',
    'net_annual_income',
    'source_wealth_enum_values',
  ],
  onChange: (key, step) => followTax(key, step.state.form),

  next: step => step.next(),
});

function subtitle() {
  if (isQVNZCountryChina()) return t('oaAssetInfoTitleTipsCn');
  return isTUVO() ? t('oaAssetInfoTitleTips') : null;
}

interface Band {
  key: KeyOf<FormDataString>;
  title: TextKey;
  options: () => FormDataString[];
  rule?: typeof rules.enoughIncome;
}

/** The amounts that are asked, each as one of several bands. */
function bands(): Band[] {
  const tuvo = isTUVO();
  const isIb = isIbAccount();
  const netCurrentAsset: Band = {
    key: 'net_current_asset',
    title: 'oaAssetInfoNetCurrentAsset',
    options: getNetCurrentAsset,
    rule: rules.enoughLiquid,
  };
  const netAsset: Band = {
    key: 'net_asset',
    title: tuvo ? 'oaAssetInfoNetAssetTuvo' : 'oaAssetInfoNetAsset',
    options: getNetAsset,
  };
  const totalAsset: Band = {
    key: 'total_asset',
    title: 'oaAssetInfoTotalAsset',
    options: getTotalAsset,
    rule: rules.notBelowNetAssets,
  };
  const income: Band = {
    key: 'net_annual_income',
    title: tuvo ? 'oaAssetInfoNetAnnualIncomeTuvo' : 'oaAssetInfoNetAnnualIncome',
    options: getNetAnnualIncome,
    rule: rules.enoughIncome,
  };
  const deposit: Band = {
    key: 'expected_deposit',
    title: tuvo ? 'oaAssetInfoExpectedDepositTuvo' : 'oaAssetInfoExpectedDeposit',
    options: getExpectedDeposit,
    rule: rules.notAboveNetAssets,
  };
  if (isQVSG()) return [totalAsset, income];
  return isIb ? [netCurrentAsset, totalAsset, income] : [netAsset, income, deposit];
}

/** Ordinary accounts say what they are for, and how often money will come. */
const asksPurpose = () => !isIbAccount() && !isQVSG();
const purposeCodes = () => getOaPurpose().map(({ server }) => server);
const listOf = (key: KeyOf<number[]>) => getFormField(key);

function prepareChoices() {
  const presume = (key: KeyOf<number[]>, codes: number[]) =>
    listOf(key) ?? saveFormField(key, codes);
  if (asksPurpose()) {
    const [first, ...others] = purposeCodes() as [number, ...number[]];
    const stored = listOf('open_account_purpose_enum_values');
    if (!stored?.every(code => [first, ...others].includes(code)))
      saveFormField('open_account_purpose_enum_values', [first]);
    presume('expected_deposit_freq_enum_values', [0]);
  }
  if (isQVSG()) presume('source_wealth_enum_values', [100, 101]);
  if (!isTUVO())
    presume(
      'invest_target_enum_values',
      isIbAccount() ? [SPECULATION, TRADING_PROFITS] : [TRADING_PROFITS],
    );
}

const choiceItems = () =>
  shown(
    [asksPurpose(), purposeItems],
    [isQVSG(), wealthItems],
    [!isTUVO(), targetItem],
    [
      asksPurpose(),
      () =>
        checkBoxes(
          'expected_deposit_freq_enum_values',
          t('oaAssetInfoExpectedDepositFreq'),
          getDepositFrequencies(),
          { isMultiple: false, autoValidate: true },
        ),
    ],
  );

function purposeItems(): FormItem[] {
  const purpose = t('oaAssetInfoOpenAccountPurpose');
  const question = isTUVO() ? t('oaAssetInfoOpenAccountPurposeTitle') : purpose;
  const purposes = getOaPurpose();
  const isOther = listOf('open_account_purpose_enum_values')?.includes(purposes.at(-1)!.server);
  return [
    checkBoxes('open_account_purpose_enum_values', question, purposes, {
      itemDetails: purposes.map(({ subTitle }) => subTitle),
      autoValidate: true,
      optional: true,
      validators: [required(t('oaPleaseSelect', purpose))],
      // Another purpose has other objectives.
      onChanged: () => saveFormField('invest_target_enum_values', null),
    }),
    ...(isOther
      ? [
          textItem('open_account_purpose_other', purpose, {
            required: true,
            padding: FormPadding.noTop,
          }),
        ]
      : []),
  ];
}

function wealthItems(): FormItem[] {
  const source = t('oaAssetInfoSourceWealth');
  return [
    checkBoxes('source_wealth_enum_values', source, getSourceWealth()),
    ...(listOf('source_wealth_enum_values')?.includes(OTHER_WEALTH)
      ? [textItem('source_wealth1_other', source, { required: true })]
      : []),
  ];
}

/** Purposes rule some objectives out; without a purpose there is none to choose. */
function targetItem(): FormItem {
  const purposes = listOf('open_account_purpose_enum_values') ?? [];
  const all = getInvestTarget();
  const banned = purposes.length
    ? getTargetBanList(purposes)
    : all.map(({ server }) => Number(server));
  return checkBoxes('invest_target_enum_values', t('oaAssetInfoInvestTarget'), all, {
    disableValue: asksPurpose() ? banned : [],
    validators: [rules.fitsMargin],
  });
}
