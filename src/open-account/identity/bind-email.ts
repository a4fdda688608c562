import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import type { StackEntry } from '../flow/stack.ts';
import { getFormField } from '../model/oa-model.ts';
import { bindEmail, checkEmail } from '../service/identity-operations.ts';

/**
 * Has the server check the typed e-mail address, then binds it to the login. Returns false after showing
 * why it was refused.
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
