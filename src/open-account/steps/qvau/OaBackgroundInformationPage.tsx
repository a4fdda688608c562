/*
 * Puts the questions on work, money, purposes and taxes on one page, mostly from shared finance
 * and tax sections. `loads` fetches the industries, `prepare` brings the stored answers into
 * order, and `form` then builds its items from them. A change to one of the `refreshOn` keys
 * rebuilds the form, because items and warnings depend on those answers. The rule that one kind of
 * funds excludes the others is kept here, by `funds`, `prepareFunds` and `fundsItem` together.
 */
import { t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { checkBoxes, confirm, hint, subtitle, title, warning } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getRegularTextStyle, subtitleTextStyle } from '../../form/text-styles.ts';
import { required } from '../../form/validators.ts';
import { codeOf } from '../../model/country-rules.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { getFundTradeList } from '../../model/options/purpose-options.ts';
import { isTaxAsked } from '../../model/tax-answer.ts';
import { trackWhatsAppShow } from '../../model/track.ts';
import {
  type AmountBands,
  amountBands,
  bandItem,
  prepareBand,
} from '../../sections/finance/amount-band.ts';
import {
  employmentItems,
  loadIndustries,
  prepareEmployment,
  statusItem,
} from '../../sections/finance/employment.ts';
import { preparePurposes, purposeItems } from '../../sections/finance/purposes.ts';
import {
  followTax,
  taxAnswerItems,
  taxPageRow,
  taxQuestion,
  withAustralianCheck,
} from '../../sections/tax/tax-number.ts';

const SECTION = '背景信息';
const { net_annual_income: income, expected_deposit: deposit } = amountBands;

/** Work, money and taxes of QVAU's applicants. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: `${SECTION}--` },

  // The promise is returned so that the caller can wait for the industries, which the employment
  // questions need.
  loads(step) {
    trackWhatsAppShow(SECTION);
    return loadIndustries(step);
  },

  // These steps write to the form, so they belong here and not in `form`, which only reads the
  // answers.
  prepare() {
    prepareEmployment();
    prepareBand(income);
    prepareBand(deposit);
    preparePurposes();
    prepareFunds();
  },

  // The warning compares strictly with 0, the first income band's number: an unanswered question
  // gives undefined and shows no warning.
  form: step => ({
    title: title(t('oaBackgroundInformationTitle'), { narrow: true }),
    main: [
      subtitle(t('oaBackgroundInfoEmploymentStatusTitle'), { padding: FormPadding.cardItem }),
      statusItem(FormPadding.cardItem),
      ...employmentItems({ section: SECTION, padding: FormPadding.cardItem }),
    ],
    items: [
      ...amountItems(t('oaBackgroundInfoAnnualIncomeTitle'), income),
      ...shown([
        getFormField('net_annual_income')?.server === 0,
        () => warning(t('oaExpTradeKnowledgeLimitedTips')),
      ]),
      ...amountItems(t('oaBackgroundInfoExpectedDepositTitle'), deposit),
      ...purposeItems(t('oaBackgroundInfoPurposeTitle'), { titleStyle: subtitleTextStyle }),
      fundsItem(),
      ...taxItems(step),
    ],
  }),
  refreshOn: [
    'employment_status',
    'employment_business',
    'employment_career',
    'net_annual_income',
    'open_account_purpose_enum_values',
    'open_account_fund_trade_indexes',
  ],
  // Gets each changed key; `followTax` itself decides which of them concern the tax answers.
  onChange: (key, step) => followTax(key, step.state.form),

  next: step => step.next(),
});

/**
 * The question stands in a subtitle of its own, so the band hides its title. Leaving out the
 * padding between the two keeps them together.
 */
const amountItems = (question: string, amount: AmountBands): FormItem[] => [
  subtitle(question, { padding: FormPadding.noBottom }),
  bandItem(amount, { hidesTitle: true, padding: FormPadding.noTop }),
];

/** The first kind of funds means all of them and excludes the others. */
const ALL_FUNDS = 0;
/**
 * The default applies only to a missing answer. An empty list stays empty, so a user who unticks
 * everything doesn't get 1 back.
 */
const funds = () => getFormField('open_account_fund_trade_indexes') ?? [1];

/**
 * Turns `[1, 0]` into `[0]` and writes the default `[1]` on the first visit. A second run changes
 * nothing, so it may be repeated freely.
 */
const prepareFunds = () =>
  saveFormField(
    'open_account_fund_trade_indexes',
    funds().includes(ALL_FUNDS) ? [ALL_FUNDS] : funds(),
  );

/**
 * While `ALL_FUNDS` is ticked the other four are disabled, and unticking it frees them again.
 * Their numbers are written out, so a change to the list of funds has to be made here too.
 */
const fundsItem = () =>
  checkBoxes(
    'open_account_fund_trade_indexes',
    t('oaBackgroundInfoFundTitle'),
    getFundTradeList().map(display),
    {
      titleStyle: subtitleTextStyle,
      disableValue: funds().includes(ALL_FUNDS) ? [1, 2, 3, 4] : [],
      optional: true,
      validators: [required(t('oaPleaseSelect', t('oaAssetInfoFundTradeTitle')))],
    },
  );

/**
 * The tax number depends on `isTaxAsked`, while the W-8BEN and CRS rows are there in any case. The
 * confirmation counts as ticked until it is answered; a stored false stays false.
 */
const taxItems = (step: FormStepEntry): FormItem[] => [
  ...(isTaxAsked() ? taxNumberItems(step) : []),
  taxPageRow('W-8BEN', step, SECTION),
  explanation(t('oaAssetInfoW8Tips')),
  taxPageRow('CRS', step, SECTION),
  explanation(t('oaAssetInfoCrsTips')),
  confirm('oa_asset_info_checkbox_tips', t('oaAssetInfoCheckboxTips'), {
    value: getFormField('oa_asset_info_checkbox_tips') ?? true,
    message: t('oaAgreementConfirmTips'),
  }),
];

/**
 * An Australian tax country gets a label of its own, all others the general one.
 */
const taxNumberItems = ({ state }: FormStepEntry) => [
  ...taxQuestion(state.form, t('oaBackgroundInfoTaxTitle'), { titleStyle: subtitleTextStyle }),
  ...taxAnswerItems({
    label: t(codeOf('tax_country') === 'AUS' ? 'auTax5' : 'oaPleaseInputTaxNumber'),
    ...withAustralianCheck(SECTION),
  }),
];

/**
 * Declared below its use in `taxItems`, which works because that runs only when the form is built,
 * after the module has loaded.
 */
const explanation = (text: string) =>
  hint(text, { titleStyle: getRegularTextStyle('B3', 13), padding: FormPadding.noTopAndBottom });
