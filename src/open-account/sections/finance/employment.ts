import { t } from '../../../strings/text.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { choice, country, line, otherText, picker, textItem } from '../../form/builders.ts';
import type { FormItem, FormItemIncomeSourceField } from '../../form/items.ts';
import { showCnAddressPickerDialog } from '../../form/pickers/chinese-address.tsx';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { shown } from '../../form/shown.ts';
import { incomeSources } from '../../form/validators.ts';
import { isIbAccount } from '../../model/account-type.ts';
import type { KeyOf } from '../../model/answers.ts';
import { codeOf } from '../../model/country-rules.ts';
import { isQVAU, isQVLX, isQVSG } from '../../model/license.ts';
import { getCareerList, getIndustryList, isReady } from '../../model/loaded/industry-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import {
  hasJob,
  type IncomeSource,
  type IndustryInfo,
  isSelfEmp,
  isStudent,
  noJob,
  OTHER_BUSINESS,
  OTHER_CAREER,
  worksInCompany,
} from '../../model/option-values.ts';
import { getEmpStatusArray, getIncomeSrcArray } from '../../model/options/employment-options.ts';
import { getIndustry } from '../../service/reference-operations.ts';
import { keepOffered } from '../offered.ts';

/** Loads the industries, unless they are there. */
export async function loadIndustries({ load }: Pick<StackEntry, 'load'>) {
  if (!isReady()) await load(getIndustry, 'retry');
}

/**
 * Chooses the first status, unless one that is offered is stored, and keeps the industry and the
 * profession if they are offered. QVSG presumes that the company is in the country of residence.
 */
export function prepareEmployment({
  statuses = getEmpStatusArray(),
  careersOf = getCareerList,
} = {}) {
  keepOffered('employment_business', getIndustryList());
  keepOffered('employment_career', careersOf(getFormField('employment_business')));
  keepOffered('employment_status', statuses);
  if (!getFormField('employment_status')) saveFormField('employment_status', statuses[0]);
  if (
    isQVSG() &&
    worksInCompany(getFormField('employment_status')) &&
    !getFormField('employment_cpy_country')
  )
    saveFormField('employment_cpy_country', getFormField('live_country'));
}

export const statusItem = (padding?: string) =>
  choice('employment_status', t('oaEmploymentStatus'), getEmpStatusArray(), { padding });

interface Employment {
  /** The section in tracking events. */
  section: string;
  padding?: string;
}

/** The questions for each status. QVAU asks neither for the company nor for what a business does. */
export function employmentItems({ section, padding }: Employment): FormItem[] {
  const status = getFormField('employment_status');
  const isIb = isIbAccount();
  if (worksInCompany(status)) {
    const withCareer = hasJob(status) || isIb;
    return [
      ...businessItems({ withCareer, padding, trackKey: withCareer ? section : undefined }),
      ...(isQVAU() ? [] : companyItems()),
    ];
  }
  if (isStudent(status)) return [noIncomeItem(padding)];
  if (isIb) return [];
  if (noJob(status)) return [incomeItem({ hasProportion: !isQVLX(), padding })];
  if (!isSelfEmp(status)) return [];
  return [
    ...businessItems({ withCareer: false, padding }),
    ...(isQVAU() ? [] : [businessDescriptionItem()]),
  ];
}

interface Business {
  withCareer: boolean;
  trackKey?: string | undefined;
  padding?: string | undefined;
}

/** The industry and, if `withCareer`, the profession. "Other" asks for a description. */
function businessItems({ withCareer, trackKey, padding }: Business): FormItem[] {
  const rules = { required: true, genuine: true, padding };
  return [
    picker('employment_business', t('oaEmploymentBusiness'), pickBusiness, { trackKey, padding }),
    ...shown([
      withCareer,
      () => picker('employment_career', t('oaEmploymentCareer'), pickCareer, { padding }),
    ]),
    otherText(
      'employment_business',
      OTHER_BUSINESS,
      'employment_business_other',
      t('oaOtherBusiness'),
      rules,
    ),
    ...shown([
      withCareer,
      () =>
        otherText(
          'employment_career',
          OTHER_CAREER,
          'employment_career_other',
          t('oaOtherCareer'),
          rules,
        ),
    ]),
  ];
}

async function pickBusiness(current: IndustryInfo | null) {
  if (!isReady()) return;
  const title = t('oaPleaseSelect', t('oaEmploymentBusiness'));
  return showSinglePickerDialog(title, getIndustryList(), current);
}

async function pickCareer(current: IndustryInfo | null) {
  const careers = getCareerList(getFormField('employment_business'));
  if (!careers.length) return;
  return showSinglePickerDialog(t('oaPleaseSelect', t('oaEmploymentCareer')), careers, current);
}

/** What the self-employed do. */
export const businessDescriptionItem = () =>
  textItem('employment_business_desc', t('oaSelfEmpDetail'), {
    required: true,
    genuine: t('oaSelfEmpBusinessDetail'),
    hintText: t('oaSelfEmpDetailTips'),
    alwaysShowTitle: true,
  });

function companyItems(): FormItem[] {
  const isIb = isIbAccount();
  const rules = { required: true, genuine: true, alwaysShowTitle: true };
  const named = (key: KeyOf<string>, label: string, hintText: string) =>
    textItem(key, label, { ...rules, hintText });
  return shown(
    [!isQVLX(), () => named('employment_cpy_name', t('oaCompanyName'), t('oaCompanyNameHint'))],
    [
      isIb && codeOf('live_country') === 'CHN',
      () => picker('employment_cpy_address', t('oaCompanyAddress'), showCnAddressPickerDialog),
    ],
    [
      isQVSG(),
      () => country('employment_cpy_country', t('oaCompanyCountry'), { autoValidate: true }),
    ],
    [
      isIb || isQVSG(),
      () =>
        named(
          'employment_cpy_address_detail',
          t('oaCompanyAddressDetail'),
          t('oaCompanyAddressDetailHint'),
        ),
    ],
  );
}

/** Students are told that they have no income. */
export const noIncomeItem = (padding?: string) =>
  line(t('oaIncomeSource'), t('oaHasNo'), { padding });

/** The list starts with an empty row. */
const UNFILLED: readonly IncomeSource[] = [{ name: '', index: null, percent: -1, description: '' }];

interface Income {
  /** Each source has its share in percent. True by default. */
  hasProportion?: boolean;
  kinds?: readonly IncomeSource[];
  padding?: string | undefined;
}

/** The sources of income of those who don't work. */
export const incomeItem = ({
  hasProportion = true,
  kinds = getIncomeSrcArray(),
  padding,
}: Income = {}): FormItemIncomeSourceField => ({
  kind: 'incomeSourceField',
  key: 'employment_income_source',
  value: getFormField('employment_income_source') ?? UNFILLED,
  maxCount: 5,
  hasProportion,
  padding,
  onPick: current =>
    showSinglePickerDialog(
      t('oaPleaseSelect', t('oaIncomeSource')),
      kinds,
      current as IncomeSource,
    ),
  validators: [incomeSources({ hasProportion })],
});
