import { getAge } from './birthday.ts';
import { isQVAU, isQVHK, isQVSG, isTUVO } from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';
import { isIb, isStudent } from './option-values.ts';
import { session } from './session.ts';

/** The applicant chooses between a "bs" and an "ib" account. */
export const hasAccountChoice = () =>
  session.openAccountTypes.length > 1 && session.openAccountTypes.some(isIb);

/** "ib" accounts have more questions than the usual "bs" accounts. */
export const isIbAccount = () => getFormField('open_account_type') === 'ib';

/** Whether the applicant may have a margin account. */
export function isOpenMarginable(): boolean {
  if (isStudent(getFormField('employment_status')) || isQVAU()) return false;
  if (isQVHK()) return getAge() >= 21 && getAge() <= 65;
  return !isQVSG() || getAge() >= 21;
}

/** On the general steps, where "ib" accounts have no choice. */
export const initAccountCapability = () =>
  isIbAccount() ? saveFormField('account_capability', ibCapability()) : presumeCapability();

/** Margin where it is allowed, unless the applicant has chosen. */
export function presumeCapability() {
  if (!isOpenMarginable()) saveFormField('account_capability', 'CASH');
  else if (!getFormField('account_capability'))
    saveFormField('account_capability', isTUVO() ? 'CASH' : 'MARGIN');
}

function ibCapability() {
  const age = getAge();
  const isCash = (age >= 18 && age <= 21) || (age >= 65 && age <= 74);
  return isCash || isStudent(getFormField('employment_status')) ? 'CASH' : 'MARGIN';
}

/** QVTUVO offers options to applicants with this many years of experience. */
export const mayTradeOptions = () =>
  [11, 12].includes(Number(getFormField('stk_trade_year')?.server));
