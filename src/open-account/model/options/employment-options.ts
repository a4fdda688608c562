import { isQVAU, isQVLX, isQVSG } from '../license.ts';
import type { EmploymentStatus, IncomeSource } from '../option-values.ts';
import { arrayOf } from './array-resource.ts';

/** Code 5, unemployed, is offered by QVLX and QVHK only. */
const CODES = [0, 1, 2, 3, 4, 6, 7];
const AUSTRALIAN = [0, 3, 6, 7];

const withCodes = (labels: string[], codes: number[]): EmploymentStatus[] =>
  labels.map((value, index) => ({ value, server: codes[index] ?? null }));

/** The employment statuses that the entity offers. */
export function getEmpStatusArray(): EmploymentStatus[] {
  if (isQVLX()) return withCodes(arrayOf('oa_emp_status_lx'), [0, 7, 5]);
  if (isQVSG()) return withCodes(arrayOf('oa_emp_status_sgp'), CODES);
  const all = withCodes(arrayOf('oa_emp_status'), CODES);
  return isQVAU() ? all.filter(({ server }) => AUSTRALIAN.includes(server ?? -1)) : all;
}

/** The sources of income of those who don't work. */
export const getIncomeSrcArray = (): IncomeSource[] =>
  arrayOf('oa_source_income').map((name, index) => ({ name, index, percent: 0, description: '' }));
