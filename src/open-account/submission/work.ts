import { isIbAccount } from '../model/account-type.ts';
import { isQVLX } from '../model/license.ts';
import {
  type IncomeSource,
  isStudent,
  OTHER_INCOME,
  serverOf,
  shareOf,
  worksInCompany,
} from '../model/option-values.ts';
import { asks, getAnswer, isAsked } from '../model/questions.ts';
import type { ServerRecord } from './rows.ts';

/** The sources of income of those who don't work. */
export function incomeSources(): ServerRecord {
  const sources = getAnswer('employment_income_source') ?? [];
  const text = (source: IncomeSource) =>
    asks('shares of income') ? `${source.index ?? 0}:${shareOf(source)}` : `${source.index}`;
  const other = sources.filter(({ index }) => index === OTHER_INCOME).at(-1);
  return {
    additional_source_income: sources.map(text).join(','),
    ...(other && { source_type_desc_other: other.description.trim() }),
  };
}

/** Where somebody works. Only QVSG and "ib" accounts ask for it; the server expects a text from all others, too. */
function workAddress(): string | null {
  const detail = getAnswer('employment_cpy_address_detail');
  if (!isAsked('employment_cpy_address_detail')) return '';
  if (!isAsked('employment_cpy_address')) return detail;
  const area = serverOf(getAnswer('employment_cpy_address'));
  return area === null ? '' : `${`${area}`.trim()} ${detail ?? ''}`;
}

function income(): ServerRecord {
  if (isAsked('employment_income_source')) return incomeSources();
  if (!asks('work')) return { additional_source_income: '' };
  const hasNone = isStudent(getAnswer('employment_status')) && !isIbAccount();
  return hasNone
    ? { additional_source_income: `${OTHER_INCOME}:100`, source_type_desc_other: '无' }
    : {};
}

/** What the server expects beside the answers about work. */
export const employment = (): ServerRecord => ({
  ...(worksInCompany(getAnswer('employment_status')) && {
    ...(isQVLX() && { company: null }),
    work_address: workAddress(),
  }),
  ...income(),
});
