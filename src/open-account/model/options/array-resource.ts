import { type NumberedTexts, numberedText } from '../../../strings/text.ts';
import { type FormDataString, option } from '../option-values.ts';

/** Option lists: the texts whose keys are `prefix` and a number, `count` of them from `first` on. */
const lists = {
  oa_emp_status: ['oaEmpStatus', 7],
  oa_emp_status_sgp: ['oaEmpStatusSgp', 7],
  oa_emp_status_qvnz: ['oaEmpStatusQvnz', 4],
  oa_emp_status_hk: ['oaEmpStatusHk', 8],
  oa_emp_status_lx: ['oaEmpStatusLx', 3],
  oa_career_employed_hk: ['oaCareerEmployedHk', 5],
  oa_career_self_employed_hk: ['oaCareerSelfEmployedHk', 3],
  oa_source_income: ['oaSourceIncome', 13],
  oa_source_income_sgp: ['oaSourceIncomeSgp', 14],
  oa_source_income_qpnz: ['oaSourceIncomeQpnz', 14],
  oa_source_income_tuvo: ['oaSourceIncomeTuvo', 14],
  oa_relationship_acc_holder: ['oaRelationshipAccHolder', 28],
  oa_years_trade: ['oaYearsTrade', 7],
  oa_total_trades: ['oaTotalTrades', 5],
  oa_knowledge_lv: ['oaKnowledgeLv', 3],
  oa_annual_income: ['oaAnnualIncome', 4, 1],
  oa_net_worth: ['oaNetWorth', 4, 1],
  oa_liquid_net_worth: ['oaLiquidNetWorth', 4, 1],
  oa_invest_exp: ['oaInvestExp', 3],
  oa_invest_obj: ['oaInvestObj', 3],
  oa_gender: ['oaGender', 2],
  oa_marital_status: ['oaMaritalStatus', 4],
  oa_family_member: ['oaFamilyMember', 6],
} as const satisfies Record<
  string,
  readonly [prefix: NumberedTexts, count: number, first?: number]
>;

export type ArrayKey = keyof typeof lists;

/** The display texts of an option list. */
export function arrayOf(key: ArrayKey): string[] {
  const [prefix, count, first = 0] = lists[key];
  return Array.from({ length: count }, (_, index) => numberedText(prefix, first + index));
}

/**
 * Options whose texts are `prefix` and a number. Their codes count up from `code`, by default from
 * `first`.
 */
export const numbered = (
  prefix: NumberedTexts,
  first: number,
  last: number,
  code = first,
): FormDataString[] =>
  Array.from({ length: last - first + 1 }, (_, index) =>
    option(numberedText(prefix, first + index), code + index),
  );

/** Filler words that are no answer. Only exact matches count. */
export const refusedWords: readonly string[] = [
  ...['无', '没有', '暂无', '保密', '其他', '無', '沒有', '暫無', '保密'],
  ...['null', 'none', 'other', 'no', 'uncertain'],
];
