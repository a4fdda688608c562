import { showToast } from '../../ui/toast.ts';
import type { StackEntry } from '../flow/stack.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { correctionsSent, getFormField } from '../model/oa-model.ts';
import { getAccountProcess, modifyProfile } from '../service/application-operations.ts';
import { hkSubmitData } from '../submission/hk-submission.ts';
import { restoreCustomer } from '../submission/restore-customer.ts';

/** Sends the corrections of a submitted application, then goes on to what it lacks. */
export async function correctApplication(step: StackEntry): Promise<void> {
  let changes: ReturnType<typeof hkSubmitData>;
  try {
    changes = hkSubmitData({ isModify: true });
  } catch (error) {
    return showToast((error as Error).message);
  }
  if (!(await step.load(() => modifyProfile(changes), 'toast')).isSuccess) return;
  correctionsSent();
  const { data } = await step.load(async () => {
    await restoreCustomer();
    return getAccountProcess(getFormField('customer_id'));
  }, 'silent');
  // another type of document erases its pictures; the line may fail before the server says so
  if (changes.pic_id_card === '') handleMissingData([{ type: 'PICTURE_ID' }]);
  handleMissingData(data?.missing ?? null);
  return step.next();
}
