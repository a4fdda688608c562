import { acceptRefusal } from '../../common/result.ts';
import { closeAndRemember, leaveFlow, settleApplication } from '../flow/leave.ts';
import { forgetStepsBefore, type StackEntry } from '../flow/stack.ts';
import { canCorrect, nextPageNameAfterOpen } from '../flow/ways.ts';
import { isFromMyInfo } from '../model/identity-rules.ts';
import { isQVHK, isQVSG } from '../model/license.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { verifiedBy } from '../model/verification.ts';
import { getAccountProcess } from '../service/application-operations.ts';
import { restoreCustomer } from '../submission/restore-customer.ts';
import { startFaceVerify } from './face-verify.ts';

/** Asks what the server still needs, and opens the page that collects it. */
export async function collectWhatIsMissing(step: StackEntry) {
  const customerId = getFormField('customer_id');
  const { data } = await step.load(() => getAccountProcess(customerId), 'retry');
  // tells which document and which address are asked for
  await step.load(() => restoreCustomer().then(acceptRefusal), 'retry');
  handleMissingData(data?.missing ?? null);
  await openNextMissing(step);
}

const endsInFaceCheck = () => isQVSG() && !isFromMyInfo();

/**
 * Opens the page for the next missing item. If nothing is missing, the flow ends; the next launch goes on
 * with the checks that may still be due.
 */
export async function openNextMissing(step: StackEntry, { showsFace = endsInFaceCheck() } = {}) {
  const next = nextPageNameAfterOpen();
  if (isQVHK()) session.isContinueStatus = true;
  if (next && isQVHK() && !canCorrect()) {
    forgetStepsBefore(step);
    return step.replace(next);
  }
  if (next) return step.push(next);
  if (showsFace) return startFaceVerify(() => step.push('OaCompletePage'));
  if (verifiedBy()) return closeAndRemember();
  settleApplication();
  leaveFlow();
}

/** After the signature, which is the last missing item. Some entities check the face before the next page. */
export function openChecks(step: StackEntry) {
  return verifiedBy() === 'face' ? startFaceVerify(() => step.next()) : step.next();
}
