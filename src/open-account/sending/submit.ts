import * as plugin from '../../platform/corvan-trade-plugin.ts';
import { isAndroid } from '../../platform/device.ts';
import { showToast } from '../../ui/toast.ts';
import { leaveFlow } from '../flow/leave.ts';
import { forgetStepsBefore, type StackEntry, topStep } from '../flow/stack.ts';
import { customerInfo } from '../model/customer-info-model.ts';
import { isQVAU, isQVNZ, isQVSG, isTUVO } from '../model/license.ts';
import { getFormField, getTempDataField, saveFormField } from '../model/oa-model.ts';
import { sharedState } from '../model/shared-state.ts';
import { isHavePhoneInfo } from '../model/user-info-model.ts';
import {
  openAccount,
  updatePicUrlToServer,
  uploadPicWithPhoto,
} from '../service/application-operations.ts';
import { type AuthResponse, success } from '../service/auth-response.ts';
import { applicationBody, hasMyInfoAddress } from '../submission/application-body.ts';
import { restoreCustomer } from '../submission/restore-customer.ts';
import { collectWhatIsMissing } from './after-submission.ts';
import { waitForReview } from './review.ts';

/** An application is sent once only, whatever fails after it. */
const submission = sharedState(() => ({ isUnderWay: false, isSent: false }));

/** The server will never take this application. */
const REFUSED_FOR_GOOD = 14062;
const twoSeconds = () => new Promise(resolve => setTimeout(resolve, 2000));

/** The data are complete: whoever can be reached by phone submits, others give a number first. */
export const finishApplication = (step: StackEntry) =>
  isHavePhoneInfo() ? submitApplication(step) : step.push('OaVerifyPhonePage');

/** Sends the application, then whatever the server still wants. */
export async function submitApplication(step: StackEntry) {
  if (submission.isUnderWay) return;
  submission.isUnderWay = true;
  try {
    submission.isSent ||= await send(step);
  } finally {
    submission.isUnderWay = false;
  }
  // the applicant may have gone back meanwhile
  const here = topStep();
  if (submission.isSent && here) await followUp(here);
}

/** What the server says counts, also when the step that asked has been left. */
const answerTo = <T>(step: StackEntry, call: () => Promise<AuthResponse<T>>) =>
  new Promise<AuthResponse<T>>(resolve => {
    step.load(async () => {
      const reply = await call();
      resolve(reply);
      return reply;
    }, 'toast');
  });

async function send(step: StackEntry): Promise<boolean> {
  let body: Record<string, unknown>;
  try {
    body = applicationBody();
  } catch (error) {
    showToast((error as Error).message);
    return false;
  }
  const license = getFormField('license');
  const reply = await answerTo(step, () => openAccount(body));
  if (!reply.isSuccess) {
    if (reply.errorData.errorCode === REFUSED_FOR_GOOD) {
      await twoSeconds();
      plugin.closeFlutterPage({ license }).catch(plugin.reportError);
    }
    return false;
  }
  const customerId = reply.data?.customer_id ?? '';
  saveFormField('customer_id', customerId);
  forgetStepsBefore(topStep() ?? step);
  plugin.updateAccountInfo();
  if (isAndroid()) plugin.updateAccountProcess(customerId, license ?? '').catch(plugin.reportError);
  return true;
}

async function followUp(step: StackEntry) {
  if (isTUVO()) return waitForReview(step);
  if (isQVAU()) {
    await step.load(restoreCustomer, 'silent');
    return step.push('OaCompletePage');
  }
  if (isQVSG() && hasMyInfoAddress()) {
    await step.load(() => twoSeconds().then(success), 'silent');
    return leaveFlow();
  }
  if (isQVNZ()) await uploadIdCard(step);
  return collectWhatIsMissing(step);
}

/** The pictures of a mainland identity card are held until there is a customer to file them under. */
async function uploadIdCard({ load }: StackEntry) {
  const [front, back] = ['front', 'back'].map(side =>
    getTempDataField<Uint8Array>(`upload_pic_id_card_${side}`),
  );
  if (!front || !back) return;
  for (const [key, picture] of [
    ['pic_id_card', front],
    ['pic_id_other', back],
  ] as const) {
    const { data } = await load(() => uploadPicWithPhoto(picture), 'retry and toast');
    const url = data?.url ?? null;
    await load(() => updatePicUrlToServer(key, url), 'retry and toast');
  }
  customerInfo.idType = 'domestic_ids';
}
