import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import type { StackEntry } from '../flow/stack.ts';
import { getFormField } from '../model/oa-model.ts';
import { bindEmail, checkEmail } from '../service/identity-operations.ts';

/**
 * The server judges the e-mail that the applicant typed, then it belongs to the login. False when it was
 * refused, which has been told.
 */
export async function bindTypedEmail({ load }: Pick<StackEntry, 'load'>): Promise<boolean> {
  const email = getFormField('email') ?? '';
  const verdict = await load(() => checkEmail(email), 'toast');
  if (!verdict.isSuccess) return false;
  if (verdict.data?.valid !== true) {
    showToast(t('oaIncorrectEmailTips'));
    return false;
  }
  return (await load(() => bindEmail(email), 'toast')).isSuccess;
}
