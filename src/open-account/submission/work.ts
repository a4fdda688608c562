import { isQVAU, isQVLX, isQVSG, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import {
  hasJob,
  type IncomeSource,
  isOtherBusiness,
  isOtherCareers,
  isSelfEmp,
  isStudent,
  noJob,
  OTHER_INCOME,
  worksInCompany,
} from '../model/option-values.ts';
import { getFundTradeList } from '../model/options/purpose-options.ts';
import { type Applicant, server, when } from './applicant.ts';

/** Income and wealth of those who earn no salary, and of all applicants of QVTUVO. */
function incomeSources({ isIb }: Applicant) {
  const status = getFormField('employment_status');
  if (!isTUVO() && (isIb || isStudent(status)))
    return when(isStudent(status) && !isIb, () => ({
      additional_source_income: `${OTHER_INCOME}:100`,
      source_type_desc_other: '无',
    }));
  if (!isTUVO() && !noJob(status)) return {};
  const sources = getFormField('employment_income_source') ?? [];
  const text = ({ index, percent }: IncomeSource) =>
    isQVLX() ? `${index}` : `${index}:${Math.max(percent, 0)}`;
  const other = sources.filter(({ index }) => index === OTHER_INCOME).at(-1);
  return {
    additional_source_income: sources.map(text).join(','),
    ...when(other, () => ({ source_type_desc_other: other?.description })),
  };
}

const ascending = (values: number[]) => values.sort((a, b) => a - b).join(',');

function wealthSource({ isIb }: Applicant) {
  if (isIb)
    return {
      wealth_source: ascending([...new Set(getFormField('employment_wealth_source') ?? [])]),
    };
  if (!isQVAU()) return {};
  const funds = getFundTradeList();
  const chosen = getFormField('open_account_fund_trade_indexes') ?? [];
  return { wealth_source: ascending(chosen.map(index => Number(funds[index]?.server))) };
}

/** Only QVSG and "ib" accounts ask for the company's address. */
function getWorkAddress({ isIb, livesInChina }: Applicant): string | null {
  const detail = getFormField('employment_cpy_address_detail');
  if (!isIb) return isQVSG() ? detail : '';
  if (!livesInChina) return detail;
  const area = server('employment_cpy_address');
  return area === null ? '' : `${area} ${detail ?? ''}`;
}

/** Only what the entity asks for: answers that were given to another one stay in the store. */
export function work(applicant: Applicant) {
  const { isIb } = applicant;
  const income = { ...incomeSources(applicant), ...wealthSource(applicant) };
  if (isTUVO()) return income;
  const status = getFormField('employment_status');
  const works = worksInCompany(status);
  const business = getFormField('employment_business');
  const career = getFormField('employment_career');
  return {
    ...when(status && status.server !== -1, () => ({ job: status?.server ?? null })),
    ...when(works || (!isIb && isSelfEmp(status)), () => ({
      business: server('employment_business'),
      ...when(isOtherBusiness(business), () => ({
        business_other: getFormField('employment_business_other'),
      })),
    })),
    ...when(!isIb && !isQVAU() && isSelfEmp(status), () => ({
      business_description: getFormField('employment_business_desc'),
    })),
    ...when(hasJob(status), () => ({
      career: server('employment_career'),
      ...when(isOtherCareers(career), () => ({
        career_other: getFormField('employment_career_other'),
      })),
    })),
    ...when(works, () => ({
      ...when(!isQVAU(), () => ({
        company: isQVLX() ? null : getFormField('employment_cpy_name'),
      })),
      work_address: getWorkAddress(applicant),
      ...when(isQVSG(), () => ({
        work_country: getFormField('employment_cpy_country')?.country_code ?? null,
      })),
    })),
    ...income,
  };
}
