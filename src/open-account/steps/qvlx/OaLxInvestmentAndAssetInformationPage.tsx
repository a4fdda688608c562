/*
 * Builds the form step for account type, trade products, assets, wealth sources, objectives, tax
 * and agreements. The form items are made anew from the stored answers, so which amounts and tax
 * questions appear depends on what is answered so far. A change of product reloads the agreements
 * before the form is redrawn, and changes of form fields are handed to followTax. When the step is
 * passed, finishApplication takes over.
 */
import { type TextKey, t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { hint, subtitle, title } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { codeOf } from '../../model/country-rules.ts';
import { askedAmounts } from '../../model/questions.ts';
import { isTaxAnswered, isTaxAsked } from '../../model/tax-answer.ts';
import { trackEvent } from '../../model/track.ts';
import { agreementItems, loadAgreements } from '../../sections/agreements.ts';
import { amountBands, bandItem, prepareBand } from '../../sections/finance/amount-band.ts';
import { accountTypeItem } from '../../sections/finance/cash-or-margin.ts';
import {
  loadTradeProducts,
  prepareTradeProducts,
  tradeProductItems,
} from '../../sections/finance/product-items.ts';
import { objectivesItem, prepareObjectives } from '../../sections/finance/purposes.ts';
import { prepareWealthSources, wealthSourceItems } from '../../sections/finance/wealth-sources.ts';
import { showCrsPreview } from '../../sections/tax/crs-preview.ts';
import { followTax, taxAnswerItems, taxFormRow, taxSwitch } from '../../sections/tax/tax-number.ts';
import { finishApplication } from '../../sending/submit.ts';
import { certified } from './certified.ts';

const SECTION = '投资/资产信息页';

/** The account, products, assets, taxes and agreements. "Next" submits the application. */
export default formStep({
  section: SECTION,
  customerService: {
    section: SECTION,
    event: `${SECTION}-`,
    source: 'investment_and_asset_information',
  },

  async loads(step) {
    // The calls are awaited in turn, so the agreements are requested only once the products have
    // loaded.
    await loadTradeProducts(step);
    await loadAgreements(step);
  },

  prepare() {
    prepareTradeProducts();
    // The form draws its bands from the same askedAmounts(), so an amount needs to be prepared
    // here to match what is shown there.
    for (const amount of askedAmounts()) prepareBand(amountBands[amount]);
    prepareWealthSources();
    prepareObjectives();
  },

  form: step => ({
    title: title(t('investmentAssetInformation')),
    items: [
      accountTypeItem(),
      subtitle(t('oaTradeTypes')),
      ...tradeProductItems({ onChanged: () => renewAgreements(step) }),
      subtitle(t('oaAssetInfoTitle')),
      ...askedAmounts().map(amount => bandItem(amountBands[amount])),
      ...wealthSourceItems(),
      objectivesItem(),
      subtitle(t('oaTaxInformation')),
      ...taxItems(step),
      subtitle(t('oaAgreementTitle')),
      ...agreementItems(),
      hint(t('continueAgreeAgreementsDisclosures')),
    ],
  }),
  refreshOn: ['source_wealth_enum_values', 'invest_target_enum_values'],
  // The key is passed on unfiltered; this step doesn't pick out the tax fields itself.
  onChange: (key, step) => followTax(key, step.state.form),

  wrongEvent: '点击下一步验证未通过',
  next: finishApplication,
});

/** Each product has its own agreements. */
async function renewAgreements(step: FormStepEntry) {
  // agreementItems() takes no arguments and reads what was loaded. A refresh before the load has
  // ended would show the agreements of the former products.
  await loadAgreements(step);
  step.state.form.refresh();
}

/**
 * Keyed by the code of the tax country. IDN gives npwpNumbersIdn, while a country not listed here,
 * or none chosen yet, falls back to oaPleaseInputTaxNumber.
 */
const numberLabels: Record<string, TextKey> = {
  IDN: 'npwpNumbersIdn',
  IND: 'panNumbersInd',
};

/**
 * The two form rows stay even when no tax number is asked. isTaxAnswered and certified are passed
 * uncalled, so the rows and the preview can read the answers as they are at that time, not as they
 * were when the list was built.
 */
const taxItems = (step: FormStepEntry): FormItem[] => [
  ...(isTaxAsked() ? taxNumberItems() : []),
  taxFormRow('W-8BEN', isTaxAnswered, () => step.push('OaW8Page')),
  taxFormRow('CRS', isTaxAnswered, () => showCrsPreview(step, 'lx_crs', certified)),
];

const taxNumberItems = () => [
  taxSwitch(t('oaSelectWhetherTax'), {
    textStyle: getRegularTextStyle('B1', 14),
    // The event tells only the position of the switch, not the number typed below it.
    onChanged: isOn => trackEvent(SECTION, `税号开关${isOn ? '打开' : '关闭'}`),
  }),
  ...taxAnswerItems({
    label: t(numberLabels[codeOf('tax_country') ?? ''] ?? 'oaPleaseInputTaxNumber'),
    number: { maxLength: 50, trackKey: SECTION },
  }),
];
