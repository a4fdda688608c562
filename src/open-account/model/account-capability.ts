import { isIbAccount } from './account-type.ts';
import { getAge } from './birthday.ts';
import { isHkResident } from './country-rules.ts';
import { type Entity, isTUVO, ofEntity } from './license.ts';
import { getFormField } from './oa-model.ts';
import { isStudent } from './option-values.ts';
import { getAnswer } from './questions.ts';

export type Capability = 'CASH' | 'MARGIN';

interface Accounts {
  /** In the order in which they are shown. A single one is no choice. */
  offered: readonly Capability[];
  usual: Capability;
  /** The ages at which somebody may have a margin account. */
  marginAges: readonly [least: number, most: number];
}
const ANY_AGE = [0, Number.POSITIVE_INFINITY] as const;

const accounts: Record<Entity, Accounts> = {
  QVNZ: { offered: ['MARGIN', 'CASH'], usual: 'MARGIN', marginAges: ANY_AGE },
  QVTUVO: { offered: ['CASH', 'MARGIN'], usual: 'CASH', marginAges: ANY_AGE },
  QVAU: { offered: ['CASH'], usual: 'CASH', marginAges: ANY_AGE },
  QVSG: { offered: ['MARGIN', 'CASH'], usual: 'MARGIN', marginAges: [21, ANY_AGE[1]] },
  QVLX: { offered: ['MARGIN'], usual: 'MARGIN', marginAges: ANY_AGE },
  QVHK: { offered: ['MARGIN', 'CASH'], usual: 'MARGIN', marginAges: [21, 65] },
};
export const offeredAccounts = () => ofEntity(accounts).offered;

const studies = () => isStudent(getAnswer('employment_status'));

/** Whether the applicant may have a margin account. */
export function isOpenMarginable(): boolean {
  const { offered, marginAges } = ofEntity(accounts);
  const [least, most] = marginAges;
  return offered.includes('MARGIN') && !studies() && getAge() >= least && getAge() <= most;
}

/** Most "ib" accounts leave no choice. At QVTUVO the applicant's experience decides for both kinds. */
const isGivenToIb = () => isIbAccount() && !isHkResident() && !isTUVO();

function capabilityOfIb(): Capability {
  const age = getAge();
  const isCash = (age >= 18 && age <= 21) || (age >= 65 && age <= 74);
  return isCash || studies() ? 'CASH' : 'MARGIN';
}

/**
 * Cash or margin. Only the applicant's own choice is stored; what entity, age or job demand is worked out each
 * time.
 */
export function accountCapability(): Capability {
  const { offered, usual } = ofEntity(accounts);
  if (offered.length === 1) return usual;
  if (isGivenToIb()) return capabilityOfIb();
  if (!isOpenMarginable()) return 'CASH';
  return (getFormField('account_capability') as Capability | null) ?? usual;
}
export const isMargin = () => accountCapability() === 'MARGIN';
