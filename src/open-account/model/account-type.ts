import { getFormField } from './oa-model.ts';
import { isIb } from './option-values.ts';
import { session } from './session.ts';

/** The applicant chooses between a "bs" and an "ib" account. */
export const hasAccountChoice = () =>
  session.openAccountTypes.length > 1 && session.openAccountTypes.some(isIb);

/** "ib" accounts have more questions than the usual "bs" accounts. */
export const isIbAccount = () => getFormField('open_account_type') === 'ib';

/** QVTUVO offers options after two years of experience. */
export const mayTradeOptions = () =>
  [11, 12].includes(Number(getFormField('stk_trade_year')?.server));
