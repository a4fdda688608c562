/*
 * Defines the form step that asks for income and assets, the purpose of the account, the source of
 * wealth, the investment goal and how often deposits are expected. askedAmounts() and isAsked()
 * decide which blocks the form holds, and prepare() uses them to fill in starting answers. A
 * change to a key in refreshOn rebuilds the form, and each change is also passed on to the tax
 * answers. For QVTUVO the tax block is left out, some texts differ and an animation may play while
 * the step loads.
 */
import { inTime } from '../../../platform/in-time.ts';
import { t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { checkBoxes, title } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { isTUVO } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { getDepositFrequencies, hasOwnBands } from '../../model/options/asset-options.ts';
import { askedAmounts, isAsked } from '../../model/questions.ts';
import { amountBands, bandItem, prepareBand } from '../../sections/finance/amount-band.ts';
import {
  objectivesItem,
  prepareObjectives,
  preparePurposes,
  purposeItems,
} from '../../sections/finance/purposes.ts';
import { prepareWealthSources, wealthSourceItems } from '../../sections/finance/wealth-sources.ts';
import { followTax } from '../../sections/tax/tax-number.ts';
import { bandRule, fitsMargin } from './asset-rules.ts';
import { taxItems } from './asset-tax.ts';

const SECTION = '资产信息';

/** Assets and income, the purpose of the account, and taxes. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: `${SECTION}--` },

  // Awaiting the animation holds the loading up by about a second at most, and a state that is
  // already ready skips it.
  async loads(step) {
    if (isTUVO() && !step.state.isReady.peek()) await encourage(step);
  },

  prepare() {
    // An amount with its own bands is prepared with hasUsual false, the others with true.
    for (const amount of askedAmounts())
      prepareBand(amountBands[amount], { hasUsual: !hasOwnBands(amount) });
    if (isAsked('open_account_purpose_enum_values')) preparePurposes();
    // An earlier choice is kept. The default is a list with one code because the field holds a
    // list even though only one box can be ticked.
    if (!getFormField('expected_deposit_freq_enum_values'))
      saveFormField('expected_deposit_freq_enum_values', [0]);
    if (isAsked('source_wealth_enum_values')) prepareWealthSources();
    if (isAsked('invest_target_enum_values')) prepareObjectives();
  },

  form: step => ({
    title: title(t(isTUVO() ? 'oaAssetInfoTitleQpnz' : 'oaAssetInfoTitle'), {
      narrow: true,
      subtitle: subtitle(),
    }),
    main: askedAmounts().map(amount => {
      // Without a rule the spread adds nothing, so the item gets no validators key at all.
      const rule = bandRule(amount);
      return bandItem(amountBands[amount], {
        padding: FormPadding.cardItem,
        ...(rule && { validators: [rule] }),
      });
    }),
    items: shown(
      [isAsked('open_account_purpose_enum_values'), () => purposeItems(purposeQuestion())],
      [isAsked('source_wealth_enum_values'), wealthSourceItems],
      [isAsked('invest_target_enum_values'), () => objectivesItem({ validators: [fitsMargin] })],
      [isAsked('expected_deposit_freq_enum_values'), depositFrequencyItem],
      // QVTUVO has a page for them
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
  // A failed import becomes null, and the empty object keeps the destructuring from throwing. The
  // function is then undefined and the optional call below does nothing.
  const { showAssetInfoAnimation } = (await inTime(animation, 1000).catch(() => null)) ?? {};
  // Checked only after the wait, because the user may have moved to another step in the meantime.
  if (isOnTop()) showAssetInfoAnimation?.();
}

function subtitle() {
  // The rule for China comes first, so its text wins over the one for QVTUVO.
  if (isQVNZCountryChina()) return t('oaAssetInfoTitleTipsCn');
  return isTUVO() ? t('oaAssetInfoTitleTips') : null;
}

const purposeQuestion = () =>
  t(isTUVO() ? 'oaAssetInfoOpenAccountPurposeTitle' : 'oaAssetInfoOpenAccountPurpose');

const depositFrequencyItem = () =>
  checkBoxes(
    'expected_deposit_freq_enum_values',
    t('oaAssetInfoExpectedDepositFreq'),
    getDepositFrequencies(),
    { isMultiple: false, autoValidate: true },
  );
