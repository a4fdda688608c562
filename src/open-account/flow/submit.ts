/*
 * Sends the application once and then leads the applicant to whatever comes next.
 * `submitApplication` calls `send` only while the shared `submitted` state holds no customer
 * number, so "next" after a success goes straight to `followUp`. That branches by entity: QVTUVO
 * polls for a decision, QVAU opens the last page, QVSG with a MyInfo address leaves the flow, and
 * the others go on to `collectWhatIsMissing`. `send` has to come first, because `waitForReview`
 * reads the customer number that it stores.
 */
import { configuration } from '../../common/common-model.ts';
import * as plugin from '../../platform/corvan-trade-plugin.ts';
import { isAndroid } from '../../platform/device.ts';
import { t } from '../../strings/text.ts';
import { dismissToast, showCountdown, showToast } from '../../ui/toast.ts';
import { customerInfo } from '../model/customer-info-model.ts';
import { isQVAU, isQVNZ, isQVSG, isTUVO } from '../model/license.ts';
import { getFormField, getTempDataField, saveFormField } from '../model/oa-model.ts';
import { sharedState } from '../model/shared-state.ts';
import { addTrack } from '../model/track.ts';
import {
  getAccountProcess,
  getCustomerInfo,
  openAccount,
  updatePicUrlToServer,
  uploadPicWithPhoto,
} from '../service/application-operations.ts';
import type { AuthResponse } from '../service/auth-response.ts';
import { applicationBody, hasMyInfoAddress } from '../submission/application-body.ts';
import { collectWhatIsMissing } from './after-submission.ts';
import { leaveFlow } from './leave.ts';
import type { StackEntry } from './stack.ts';

/** The customer that this run's submission made: an application is sent once only. */
const submitted = sharedState(() => ({ customerId: null as string | null }));

/** The server will never take this application. */
const REFUSED_FOR_GOOD = 14062;
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** The last step's "next": sends the application, then whatever the server still wants. */
export async function submitApplication(step: StackEntry) {
  if (!submitted.customerId && !(await send(step))) return;
  await followUp(step);
}

async function send(step: StackEntry): Promise<boolean> {
  // Building the body can throw; the error's message then becomes the toast, and no request is
  // made.
  let body: Record<string, unknown>;
  try {
    body = applicationBody();
  } catch (error) {
    showToast((error as Error).message);
    return false;
  }
  const reply = await step.load(() => openAccount(body), 'toast');
  if (!reply.isSuccess) {
    if (reply.errorData.errorCode === REFUSED_FOR_GOOD) {
      // Only this refusal closes the page, two seconds after the reply. After any other error the
      // applicant stays on the step and can press "next" again.
      await wait(2000);
      const license = getFormField<string>('license');
      plugin.closeFlutterPage({ license }).catch(plugin.reportError);
    }
    return false;
  }
  const customerId = reply.data?.customer_id ?? '';
  // Stored before any follow-up runs, so that a failure there can be tried again without a second
  // application.
  submitted.customerId = customerId;
  saveFormField('customer_id', customerId);
  plugin.updateAccountInfo();
  if (isAndroid())
    plugin
      .updateAccountProcess(customerId, getFormField<string>('license') ?? '')
      .catch(plugin.reportError);
  return true;
}

async function followUp(step: StackEntry) {
  const license = getFormField('license');
  const cards = ['front', 'back'].map(side =>
    getTempDataField<Uint8Array>(`upload_pic_id_card_${side}`),
  );
  // Both sides must have been kept. With one absent the upload is skipped, and QVNZ's applicant
  // still reaches `collectWhatIsMissing` below.
  if (isQVNZ(license) && cards.every(card => card)) await uploadIdCard(step, cards as Uint8Array[]);
  else if (isTUVO(license)) return waitForReview(step);
  else if (isQVAU(license)) {
    await step.load(getCustomerInfo, 'silent');
    return step.push('OaCompletePage');
  } else if (isQVSG(license) && hasMyInfoAddress()) {
    // The work given to `load` is a two-second wait that ends in success; no request is sent
    // before the flow closes.
    await step.load(async () => {
      await wait(2000);
      return { isSuccess: true, data: null, tag: '' };
    }, 'silent');
    return leaveFlow();
  }
  await collectWhatIsMissing(step);
}

/** The pictures of the mainland identity card were held until there was a customer to file them under. */
async function uploadIdCard(step: StackEntry, cards: Uint8Array[]) {
  // The index pairs each key with its picture: 0 files the front as `pic_id_card`, 1 the back as
  // `pic_id_other`. The order of `cards` therefore matters.
  for (const [index, key] of ['pic_id_card', 'pic_id_other'].entries())
    await step.load(async (): Promise<AuthResponse<unknown>> => {
      const uploaded = await uploadPicWithPhoto(cards[index]!);
      // A failed upload is handed back as it is, so the server gets no address for a picture that
      // it doesn't have.
      return uploaded.isSuccess ? updatePicUrlToServer(key, uploaded.data?.url ?? null) : uploaded;
    }, 'retry and toast');
  customerInfo.idType = 'domestic_ids';
}

/** The server decides within seconds; when it does not, the applicant goes on without its word. */
async function waitForReview(step: StackEntry) {
  const customerId = submitted.customerId;
  // Shared by the countdown's callback and the loop below, which run side by side: the end of the
  // countdown also ends the polling.
  let isWaiting = true;
  const complete = () => {
    isWaiting = false;
    step.push('OaCompletePage');
  };
  const seconds = configuration.peek()?.isTest ? 150 : 20;
  showCountdown(t('oaWaitForReviewToast'), seconds, complete);
  addTrack('开户-协议与披露', '协议与披露-loading曝光');
  while (isWaiting) {
    const reply = await getAccountProcess(customerId);
    // The countdown may have run out during the request. Without this second look, a late reply
    // could open the last page twice or close the flow behind it.
    if (!isWaiting) return;
    if (!reply.isSuccess) {
      // a line that is down answers at once
      await wait(1000);
      continue;
    }
    // INVALID counts only with a link. A reply that has a `status` but decides nothing leads to
    // another request; one without a `status` ends the polling and leaves the rest to the
    // countdown.
    const { status, cdd_passed } = reply.data ?? {};
    if (status?.status === 'INVALID' && status.link) {
      isWaiting = false;
      dismissToast();
      const license = getFormField<string>('license');
      plugin
        .closeFlutterPage({ customerId, license, jumpUrl: status.link })
        .catch(plugin.reportError);
    } else if (cdd_passed) {
      dismissToast();
      complete();
    } else if (!status) return;
  }
}
