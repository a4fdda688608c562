import { type Entity, ofEntity } from '../license.ts';
import type { EmploymentStatus, IncomeSource } from '../option-values.ts';
import { type ArrayKey, arrayOf } from './array-resource.ts';

const listed = (key: ArrayKey, codes: readonly number[]) => (): EmploymentStatus[] =>
  arrayOf(key).map((value, index) => ({ value, server: codes[index] ?? null }));

/** Code 5, unemployed, is offered by QVLX and QVHK only. */
const CODES = [0, 1, 2, 3, 4, 6, 7];
const usual = listed('oa_emp_status', CODES);
const AUSTRALIAN = [0, 3, 6, 7];

const statuses: Record<Entity, () => EmploymentStatus[]> = {
  QVNZ: usual,
  QVTUVO: usual,
  QVAU: () => usual().filter(({ server }) => AUSTRALIAN.includes(server ?? -1)),
  QVSG: listed('oa_emp_status_sgp', CODES),
  QVLX: listed('oa_emp_status_lx', [0, 7, 5]),
  // for those who live abroad; Hong Kong's own steps have another list
  QVHK: usual,
};

/** The employment statuses that the entity offers. */
export const getEmpStatusArray = () => ofEntity(statuses)();

/** The sources of income of those who don't work. */
export const getIncomeSrcArray = (): IncomeSource[] =>
  arrayOf('oa_source_income').map((name, index) => ({ name, index, percent: 0, description: '' }));
