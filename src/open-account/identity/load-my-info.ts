import { success } from '../../common/result.ts';
import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import type { StackEntry } from '../flow/stack.ts';
import { codeOf } from '../model/country-rules.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { getSingPassInfo } from '../service/identity-operations.ts';

const PASS_EXPIRED = 14081;

/**
 * Fetches the applicant's MyInfo data once. If they don't match the chosen countries, closes the steps
 * that led here and returns false.
 */
export async function loadMyInfo(step: Pick<StackEntry, 'load' | 'pop'>): Promise<boolean> {
  if (session.isSingPass) return true;
  let isExpired = false;
  const { data } = await step.load(async () => {
    const reply = await getSingPassInfo();
    isExpired = reply.code === PASS_EXPIRED;
    // no retry view: the pass stays expired
    return isExpired ? success() : reply;
  }, 'retry');
  session.isSingPass =
    !!data &&
    data.country === codeOf('country') &&
    data.born_country === getFormField('born_country')?.country_code;
  if (session.isSingPass) return true;
  showToast(t(isExpired ? 'oaPassExpiryDateWrong' : 'oaMyInfoCountryWrong'));
  step.pop(isExpired ? 1 : 2);
  return false;
}
