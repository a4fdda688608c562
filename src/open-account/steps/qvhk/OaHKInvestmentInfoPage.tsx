/*
 * Asks for the kind of account, the products with the years of experience in each, the horizon,
 * the objectives and the experience with derivatives. Years are presumed in prepare and checked
 * against the age by the validator of their item. The form is built from the stored answers, and
 * refreshOn names those that change its items or details. Objectives and derivatives are optional
 * for the form itself, so next() has to check them before it lets the applicant go on.
 */
import { openWeb } from '../../../common/open-web.ts';
import { defaultHost } from '../../../platform/settings.ts';
import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { formStep } from '../../flow/form-step.tsx';
import { otherText } from '../../form/asked.ts';
import { checkBoxes, choice, sentence, subtitle, title } from '../../form/builders.ts';
import { type FormItem, type FormItemCheckBox, FormPadding } from '../../form/items.ts';
import { getRegularTextStyle, subtitleTextStyle } from '../../form/text-styles.ts';
import { RichText } from '../../form/titles/rich-text.tsx';
import { genuineText, type Validator } from '../../form/validators.ts';
import { getAge } from '../../model/birthday.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display, type FormDataString, sameOption } from '../../model/option-values.ts';
import { horizonList, investTargetList, tradeYears } from '../../model/options/hk-options.ts';
import { productExperience } from '../../model/options/product-experience.ts';
import { session } from '../../model/session.ts';
import { offeredGroups, type ProductGroup } from '../../model/trade-products.ts';
import { accountTypeItem } from '../../sections/finance/cash-or-margin.ts';
import {
  followAccountType,
  loadTradeProducts,
  prepareTradeProducts,
  tradeProductItems,
} from '../../sections/finance/product-items.ts';
import { keepOffered } from '../../sections/offered.ts';

/** The kind of account, the products and the experience with them, and the objectives. */
export default formStep({
  section: '投资信息',
  loads: loadTradeProducts,

  prepare() {
    prepareTradeProducts();
    prepareYears();
  },

  // The derivatives answer is among the keys of refreshOn because derivativesItem picks the detail
  // under the ticked box while the form is being built.
  form: () => ({
    title: title(t('oaInvestInfo')),
    main: [accountTypeItem(FormPadding.cardItem)],
    items: [
      subtitle(t('oaTradeTypes')),
      ...tradeProductItems({ more: yearsItems }),
      subtitle(t('oaHkInvestmentInfoHorizon')),
      choice('HK_INVEST_HORIZON', t('oaHkInvestmentInfoHorizon'), horizonList(), {
        hidesTitle: true,
        autoValidate: true,
      }),
      ...objectiveItems(),
      derivativesItem(),
    ],
  }),
  refreshOn: [
    'stk_perm',
    'opt_perm',
    'fut_perm',
    'treasury_perm',
    'HK_INVEST_TARGET',
    'HK_DERIVATIVES_EXPERIENCE',
  ],
  onChange: followAccountType,

  next(step) {
    // Looks at the length and not at the value: [0] is a given answer, while null and an empty
    // list are not.
    const isEmpty = (key: 'HK_INVEST_TARGET' | 'HK_DERIVATIVES_EXPERIENCE') =>
      !getFormField(key)?.length;
    // The checks follow the order on the page, and the first gap ends the method, so one toast is
    // shown at a time.
    if (isEmpty('HK_INVEST_TARGET'))
      return showToast(t('oaPleaseSelect', t('oaHkInvestmentInfoObjective')));
    if (isEmpty('HK_DERIVATIVES_EXPERIENCE')) return showToast(t('oaHkInvestmentInfoDerivatives'));
    return step.next();
  },
});

/**
 * Undefined for a product without a question about years; prepareYears and yearsItems both skip
 * such a group.
 */
const yearsOf = ({ perm }: ProductGroup) => productExperience[perm]?.years;

/** Presumed for new applications only. In a submitted one missing years are asked for. */
function prepareYears() {
  // At 18 the first band is presumed, at any other age the second. At 19 the second is still
  // refused by fitsAge, so the applicant has to choose.
  const usual = tradeYears()[getAge() === 18 ? 0 : 1];
  for (const key of offeredGroups().flatMap(group => yearsOf(group) ?? [])) {
    // Comes before the presumption, so that an answer cleared here is replaced in the same pass.
    keepOffered(key, tradeYears());
    if (!getFormField(key) && !session.isContinueStatus) saveFormField(key, usual);
  }
}

/**
 * Adds the question about years to a product. The same question can stand there for several
 * products, so the subject names the one that is meant.
 */
function yearsItems(group: ProductGroup): FormItem[] {
  const key = yearsOf(group);
  if (!key) return [];
  return [
    choice(key, t('oaInvestExp'), tradeYears(), {
      subject: group.name ?? '',
      autoValidate: true,
      validators: [fitsAge],
    }),
  ];
}

/** The least years of each band. */
const LEAST_YEARS = [0, 1, 3, 5, 10];

/** Nobody has traded before the age of 18. */
const fitsAge: Validator<FormDataString | null> = answer => {
  // LEAST_YEARS runs parallel to tradeYears(): a band added or moved there needs the same change
  // here. An answer that matches no band has index -1, counts as 0 years and brings no complaint.
  const years = LEAST_YEARS[tradeYears().findIndex(band => sameOption(band, answer))] ?? 0;
  // Reaching the years since 18 is already too much. With the second band, 1 year at least, 19 is
  // refused as 1 >= 1, and 20 passes as 1 < 2. Zero years pass at every age.
  return years && years >= getAge() - 18 ? t('investmentExperienceNotCorrespondAge') : null;
};

const ticked: Pick<FormItemCheckBox, 'titleStyle' | 'itemTextStyle'> & { optional: true } = {
  // "next" asks for it
  optional: true,
  titleStyle: subtitleTextStyle,
  itemTextStyle: getRegularTextStyle('B1', 14, { height: 1.4 }),
};

function objectiveItems(): FormItem[] {
  const objectives = investTargetList().map(display);
  const other = t('oaPleaseInput', t('oaHkInvestmentInfoObjective'));
  return [
    checkBoxes('HK_INVEST_TARGET', t('oaHkInvestmentInfoObjective'), objectives, ticked),
    otherText('HK_INVEST_TARGET_OTHER', other, {
      validators: [genuineText(other)],
    }),
  ];
}

function derivativesItem(): FormItem {
  // The answers are stored as positions in this list, and the details below compare with 0 and 1,
  // so the order must stay no, yes.
  const answers = [
    t('oaHkInvestmentInfoDerivativesExpNo'),
    t('oaHkInvestmentInfoDerivativesExpYes'),
  ];
  // Without an answer this is undefined, which equals neither position, so no detail is shown.
  const [answer] = getFormField('HK_DERIVATIVES_EXPERIENCE') ?? [];
  return checkBoxes('HK_DERIVATIVES_EXPERIENCE', t('oaHkInvestmentInfoDerivatives'), answers, {
    ...ticked,
    isMultiple: false,
    itemDetails: [
      answer === 0 && <RichText spans={riskStatement()} />,
      answer === 1 && t('oaHkInvestmentInfoDerivativesExpYesDetail'),
    ],
  });
}

/**
 * Split into three spans so that only the middle one, the underlined link, reacts to a tap.
 */
const riskStatement = () =>
  sentence(
    { text: t('oaHkInvestmentInfoDerivativesExpNoDetailPrefix') },
    {
      text: t('oaHkInvestmentInfoDerivativesExpNoDetailLink'),
      style: { textDecoration: 'underline' },
      // the same document in every environment
      onTap: () =>
        openWeb(`${defaultHost('ONLINE', 'WEB_SITE')}/agreement/QVHK-IND-DERIV-RISK-DIS`),
    },
    { text: t('oaHkInvestmentInfoDerivativesExpNoDetailSuffix') },
  );
