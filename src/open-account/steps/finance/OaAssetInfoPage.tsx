import { inTime } from '../../../platform/in-time.ts';
import { t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { checkBoxes, title } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { isIbAccount } from '../../model/account-type.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { isQVSG, isTUVO } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { getDepositFrequencies } from '../../model/options/asset-options.ts';
import {
  type Amount,
  bandItem,
  dropForeignBands,
  expectedDeposit,
  netAnnualIncome,
  netAsset,
  netCurrentAsset,
  prepareBand,
  totalAsset,
} from '../../sections/finance/amount-band.ts';
import {
  asksPurpose,
  objectivesItem,
  prepareObjectives,
  preparePurposes,
  purposeItems,
} from '../../sections/finance/purposes.ts';
import { prepareWealthSources, wealthSourceItems } from '../../sections/finance/wealth-sources.ts';
import { followTax } from '../../sections/tax/tax-number.ts';
import * as rules from './asset-rules.ts';
import { taxItems } from './asset-tax.ts';

const SECTION = '资产信息';

/** Assets and income, the purpose of the account, and taxes. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: `${SECTION}--` },

  async loads(step) {
    if (isTUVO() && !step.state.isReady.peek()) await encourage(step);
  },

  prepare() {
    dropForeignBands();
    if (!isTUVO()) for (const [amount] of amounts()) prepareBand(amount);
    if (asksPurpose()) {
      preparePurposes();
      if (!getFormField('expected_deposit_freq_enum_values'))
        saveFormField('expected_deposit_freq_enum_values', [0]);
    }
    if (isQVSG()) prepareWealthSources();
    if (!isTUVO()) prepareObjectives();
  },

  form: step => ({
    title: title(t(isTUVO() ? 'oaAssetInfoTitleQpnz' : 'oaAssetInfoTitle'), {
      narrow: true,
      subtitle: subtitle(),
    }),
    main: amounts().map(([amount, rule]) =>
      bandItem(amount, { padding: FormPadding.cardItem, validators: rule && [rule] }),
    ),
    items: shown(
      [asksPurpose(), () => purposeItems(purposeQuestion())],
      [isQVSG(), wealthSourceItems],
      [!isTUVO(), () => objectivesItem({ validators: [rules.fitsMargin] })],
      [asksPurpose(), depositFrequencyItem],
      [!isTUVO(), () => taxItems(step)],
    ),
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

/** Without its code within a second the animation is skipped. */
async function encourage({ isOnTop }: FormStepEntry) {
  const animation = import('./asset-info-animation.tsx');
  const { showAssetInfoAnimation } = (await inTime(animation, 1000).catch(() => null)) ?? {};
  if (isOnTop()) showAssetInfoAnimation?.();
}

function subtitle() {
  if (isQVNZCountryChina()) return t('oaAssetInfoTitleTipsCn');
  return isTUVO() ? t('oaAssetInfoTitleTips') : null;
}

const purposeQuestion = () =>
  t(isTUVO() ? 'oaAssetInfoOpenAccountPurposeTitle' : 'oaAssetInfoOpenAccountPurpose');

type Asked = [amount: Amount, rule?: typeof rules.enoughIncome];

/** The amounts that are asked for, each with its validator. */
function amounts(): Asked[] {
  const total: Asked = [totalAsset, rules.notBelowNetAssets];
  const income: Asked = [netAnnualIncome, rules.enoughIncome];
  if (isQVSG()) return [total, income];
  if (isIbAccount()) return [[netCurrentAsset, rules.enoughLiquid], total, income];
  return [[netAsset], income, [expectedDeposit, rules.notAboveNetAssets]];
}

const depositFrequencyItem = () =>
  checkBoxes(
    'expected_deposit_freq_enum_values',
    t('oaAssetInfoExpectedDepositFreq'),
    getDepositFrequencies(),
    { isMultiple: false, autoValidate: true },
  );
