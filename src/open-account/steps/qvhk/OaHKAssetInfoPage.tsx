/*
 * Asks for net assets, yearly income, kinds of assets, sources of funds and the countries of tax
 * residence, and leads to the W-8BEN and CRS forms. `prepare` fills in usual answers, `onChange`
 * passes edits on to the tax fields, and `next` checks the two tick lists, which the form itself
 * leaves optional. The income band is judged together with the ticked funds and the employment
 * status, so a change of funds rebuilds the form.
 */
import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { formStep } from '../../flow/form-step.tsx';
import { otherText } from '../../form/asked.ts';
import { checkBoxes, subtitle, title } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import type { Validator } from '../../form/validators.ts';
import { codeOf } from '../../model/country-rules.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display, type FormDataString, isStudent, noJob } from '../../model/option-values.ts';
import {
  annualIncomeList,
  assetItemList,
  netAssetList,
  sourceOfFund,
} from '../../model/options/hk-options.ts';
import { isTaxAnswered } from '../../model/tax-answer.ts';
import { loadHkAreas } from '../../sections/address/hong-kong.ts';
import { type AmountBands, bandItem, prepareBand } from '../../sections/finance/amount-band.ts';
import { showCrsPreview } from '../../sections/tax/crs-preview.ts';
import { followTax, taxFormRow } from '../../sections/tax/tax-number.ts';
import { crsPreview } from '../../submission/hk-submission.ts';
import { prepareTaxResidences, taxResidenceItems, taxResidences } from './tax-residences.tsx';

const netAsset: AmountBands = {
  key: 'net_asset',
  // A function, so the text is looked up when the form asks for it and not when the module loads.
  title: () => t('oaHkAssetInfoTotalNetAsset'),
  bands: netAssetList,
};
const annualIncome: AmountBands = {
  key: 'net_annual_income',
  title: () => t('oaHkAssetInfoAnnualIncome'),
  bands: annualIncomeList,
};

/** Assets and income, and every country where taxes are paid. */
export default formStep({
  section: '资产信息',
  // the tax forms show the address
  loads: loadHkAreas,

  prepare() {
    for (const amount of [netAsset, annualIncome]) prepareBand(amount, { hasUsual: false });
    prepareTaxResidences();
    // Only a missing answer is filled in. An empty list is truthy, so an applicant who unticked
    // everything doesn't get salary and savings back.
    if (!getFormField('HK_SOURCE_OF_FUND') && hasUsualFunds())
      saveFormField('HK_SOURCE_OF_FUND', [SALARY, SAVINGS]);
  },

  form: step => ({
    title: title(t('oaAssetInfoTitle')),
    main: [
      bandItem(netAsset, { padding: FormPadding.cardItem }),
      bandItem(annualIncome, { padding: FormPadding.cardItem, validators: [fitsFunds] }),
    ],
    items: [
      ...assetItems(),
      ...fundItems(),
      subtitle(t(codeOf('tax_country') === 'HKG' ? 'auTax4' : 'auTax3')),
      ...taxResidenceItems(step.state.form),
      subtitle(t('oaTaxInformation')),
      taxFormRow('W-8BEN', isTaxAnswered, () => step.push('OaW8Page'), INCOMPLETE),
      taxFormRow(
        'CRS',
        isAllAnswered,
        () => showCrsPreview(step, 'hk_crs', crsPreview),
        INCOMPLETE,
      ),
    ],
  }),
  refreshOn: ['HK_ASSET_ITEM', 'HK_SOURCE_OF_FUND'],
  onChange: (key, step) => followTax(key, step.state.form),

  next(step) {
    // `?.length` refuses both a missing answer and an emptied list.
    if (!getFormField('HK_ASSET_ITEM')?.length)
      return showToast(t('oaPleaseSelect', t('oaHkAssetInfoAssetItem')));
    if (!funds().length) return showToast(t('oaPleaseSelect', t('oaAssetInfoSourceWealth')));
    return step.next();
  },
});

const INCOMPLETE = 'oaHkAssetInfoFillInTaxInfo';
/**
 * One tax residence without a complete answer is enough to mark the CRS row as incomplete.
 */
const isAllAnswered = () => taxResidences().every(isTaxAnswered);

// Positions in the list of funds
const SALARY = 0;
const SAVINGS = 1;
const MOST_FUNDS = 3;
/**
 * A code of the employment status, unlike the positions above; it is compared with
 * `status()?.server`.
 */
const HOMEMAKER = 4;
/** The code of the first band of income above 600K. */
const ABOVE_600K = 303;

const status = () => getFormField('employment_status');
/**
 * Positions of the ticked funds, empty when unanswered. `fitsFunds` joins them: [0] gives "0", so
 * a salary alone with band 303 and no job is refused, while [0, 1] gives "0,1" and passes.
 */
const funds = () => getFormField('HK_SOURCE_OF_FUND') ?? [];
const hasUsualFunds = () => !isStudent(status()) && status()?.server !== HOMEMAKER;

/** A past salary alone doesn't bring so much income. */
const fitsFunds: Validator<FormDataString | null> = band =>
  funds().join() === `${SALARY}` && noJob(status()) && Number(band?.server) >= ABOVE_600K
    ? t('dependingFundSourceCannotOver600k')
    : null;

const ticked = {
  // "next" checks that one is ticked
  optional: true,
  itemTextStyle: getRegularTextStyle('B1', 14),
};
const described = { required: true, genuine: true };

function assetItems(): FormItem[] {
  const [label, kinds] = [t('oaHkAssetInfoAssetItem'), assetItemList().map(display)];
  return [
    checkBoxes('HK_ASSET_ITEM', label, kinds, ticked),
    otherText('HK_ASSET_ITEM_OTHER', label, described),
  ];
}

function fundItems(): FormItem[] {
  const [label, kinds] = [t('oaAssetInfoSourceWealth'), sourceOfFund().map(display)];
  // The choice at the time the form was built. A change of the funds rebuilds the form, so this is
  // the last accepted choice.
  const before = funds();
  return [
    checkBoxes('HK_SOURCE_OF_FUND', label, kinds, {
      ...ticked,
      // A fourth tick makes the length 4, above `MOST_FUNDS`, so the earlier choice is saved
      // again, as a copy that leaves `before` untouched.
      onChanged(chosen) {
        if (chosen.length <= MOST_FUNDS) return;
        saveFormField('HK_SOURCE_OF_FUND', [...before]);
        showToast(t('nomore3SourcesFunding'));
      },
    }),
    otherText('source_wealth1_other', label, described),
  ];
}
