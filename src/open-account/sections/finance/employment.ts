import { t } from '../../../strings/text.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { asked, otherText } from '../../form/asked.ts';
import { choice, country, line, picker, textItem } from '../../form/builders.ts';
import type { FormItem, FormItemIncomeSourceField } from '../../form/items.ts';
import { showCnAddressPickerDialog } from '../../form/pickers/chinese-address.tsx';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { shown } from '../../form/shown.ts';
import { incomeSources } from '../../form/validators.ts';
import type { KeyOf } from '../../model/answers.ts';
import { getCareerList, getIndustryList, isReady } from '../../model/loaded/industry-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import {
  asListed,
  type IncomeSource,
  type IndustryInfo,
  isStudent,
} from '../../model/option-values.ts';
import { getEmpStatusArray, getIncomeSrcArray } from '../../model/options/employment-options.ts';
import { asks, isAsked } from '../../model/questions.ts';
import { getIndustry } from '../../service/reference-operations.ts';
import { keepOffered } from '../offered.ts';

/** Loads the industries if they are missing. */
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
  if (isAsked('employment_cpy_country') && !getFormField('employment_cpy_country'))
    saveFormField('employment_cpy_country', getFormField('live_country'));
}

export const statusItem = (padding?: string) =>
  choice('employment_status', t('oaEmploymentStatus'), getEmpStatusArray(), { padding });

interface Employment {
  /** The section in tracking events. */
  section: string;
  padding?: string;
}

/** The questions about somebody's work, or about the income of those who don't work. */
export function employmentItems({ section, padding }: Employment): FormItem[] {
  const status = getFormField('employment_status');
  const rules = { required: true, genuine: true, padding };
  return [
    ...asked(
      picker('employment_business', t('oaEmploymentBusiness'), pickBusiness, {
        padding,
        ...(isAsked('employment_career') && { trackKey: section }),
      }),
      picker('employment_career', t('oaEmploymentCareer'), pickCareer, { padding }),
    ),
    ...shown(
      [
        isAsked('employment_business'),
        () => otherText('employment_business_other', t('oaOtherBusiness'), rules),
      ],
      [
        isAsked('employment_career'),
        () => otherText('employment_career_other', t('oaOtherCareer'), rules),
      ],
    ),
    ...asked(businessDescriptionItem(), ...companyItems(), incomeItem({ padding })),
    ...shown([isStudent(status), () => noIncomeItem(padding)]),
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

/** Asks the self-employed what their business does. */
export const businessDescriptionItem = () =>
  textItem('employment_business_desc', t('oaSelfEmpDetail'), {
    required: true,
    genuine: t('oaSelfEmpBusinessDetail'),
    hintText: t('oaSelfEmpDetailTips'),
    alwaysShowTitle: true,
  });

function companyItems(): FormItem[] {
  const named = (key: KeyOf<string>, label: string, hintText: string) =>
    textItem(key, label, { required: true, genuine: true, alwaysShowTitle: true, hintText });
  return [
    named('employment_cpy_name', t('oaCompanyName'), t('oaCompanyNameHint')),
    picker('employment_cpy_address', t('oaCompanyAddress'), showCnAddressPickerDialog),
    country('employment_cpy_country', t('oaCompanyCountry'), { autoValidate: true }),
    named(
      'employment_cpy_address_detail',
      t('oaCompanyAddressDetail'),
      t('oaCompanyAddressDetailHint'),
    ),
  ];
}

/** Students are told that they have no income. */
export const noIncomeItem = (padding?: string) =>
  line(t('oaIncomeSource'), t('oaHasNo'), { padding });

/** The list starts with an empty row. */
const UNFILLED: readonly IncomeSource[] = [{ name: '', index: null, percent: -1, description: '' }];

interface Income {
  kinds?: readonly IncomeSource[];
  padding?: string | undefined;
}

/** The sources of income of those who don't work. */
export const incomeItem = ({
  kinds = getIncomeSrcArray(),
  padding,
}: Income = {}): FormItemIncomeSourceField => ({
  kind: 'incomeSourceField',
  key: 'employment_income_source',
  value: (getFormField('employment_income_source') ?? UNFILLED).map(source => ({
    ...source,
    // it may have been chosen in another language
    name: asListed(kinds, source)?.name ?? source.name,
  })),
  maxCount: 5,
  hasProportion: asks('shares of income'),
  padding,
  onPick: current =>
    showSinglePickerDialog(t('oaPleaseSelect', t('oaIncomeSource')), kinds, current),
  validators: [incomeSources({ hasProportion: asks('shares of income') })],
});
