import { t } from '../../strings/text.ts';
import { choice, picker, textItem } from '../form/builders.ts';
import type { FormItem, FormItemIncomeSourceField } from '../form/items.ts';
import { showSinglePickerDialog } from '../form/pickers/single-choice.tsx';
import { incomeSources } from '../form/validators.ts';
import { getIncomeSrcArray } from '../model/employment-options.ts';
import { getCareerList, getIndustryList, isReady } from '../model/industry-model.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import {
  type EmploymentStatus,
  type IncomeSource,
  type IndustryInfo,
  isOtherBusiness,
  isOtherCareers,
} from '../model/option-values.ts';

/** Everybody has a status: the first one until another is chosen. */
export function prepareStatus(statuses: readonly EmploymentStatus[]) {
  if (!getFormField('employment_status')) saveFormField('employment_status', statuses[0]);
}

export const statusItem = (statuses: readonly EmploymentStatus[], padding?: string) =>
  choice('employment_status', t('oaEmploymentStatus'), statuses, { padding });

interface Business {
  withCareer: boolean;
  /** Names the section in the event that a choice of industry sends. */
  trackKey?: string;
  padding?: string;
}

/** The industry and perhaps the profession; who finds neither in the lists describes them. */
export function businessItems({ withCareer, trackKey, padding }: Business): FormItem[] {
  const items: FormItem[] = [
    picker('employment_business', t('oaEmploymentBusiness'), pickBusiness, { trackKey, padding }),
  ];
  if (withCareer)
    items.push(picker('employment_career', t('oaEmploymentCareer'), pickCareer, { padding }));

  const rules = { required: true, genuine: true, padding };
  if (isOtherBusiness(getFormField('employment_business')))
    items.push(textItem('employment_business_other', t('oaOtherBusiness'), rules));
  if (withCareer && isOtherCareers(getFormField('employment_career')))
    items.push(textItem('employment_career_other', t('oaOtherCareer'), rules));
  return items;
}

/** Another industry has other professions. */
async function pickBusiness(current: IndustryInfo | null) {
  if (!isReady()) return;
  const title = t('oaPleaseSelect', t('oaEmploymentBusiness'));
  const chosen = await showSinglePickerDialog(title, getIndustryList(), current);
  if (chosen && chosen.code !== current?.code) saveFormField('employment_career', null);
  return chosen;
}

async function pickCareer(current: IndustryInfo | null) {
  const careers = getCareerList(getFormField('employment_business')?.name ?? null);
  if (!careers.length) return;
  return showSinglePickerDialog(t('oaPleaseSelect', t('oaEmploymentCareer')), careers, current);
}

/** Students are told that they have no income. */
export const studentIncomeItem = (padding?: string): FormItem => ({
  kind: 'textField',
  name: t('oaIncomeSource'),
  label: t('oaIncomeSource'),
  value: t('oaHasNo'),
  enable: false,
  padding,
});

/** The list begins with a line to fill in. */
const UNFILLED: readonly IncomeSource[] = [{ name: '', index: null, percent: -1, description: '' }];

interface Income {
  /** Each source has its share in percent. */
  hasProportion?: boolean;
  kinds?: readonly IncomeSource[];
  padding?: string;
}

/** What those live on who do not work. */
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
