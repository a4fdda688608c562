import { configuration } from '../../common/common-model.ts';
import { t } from '../../strings/text.ts';
import { endCountdown, showCountdown } from '../../ui/toast.ts';
import { leaveRefused } from '../flow/leave.ts';
import type { StackEntry } from '../flow/stack.ts';
import { whyRefused } from '../model/loaded/server-records.ts';
import { getFormField } from '../model/oa-model.ts';
import { trackEvent } from '../model/track.ts';
import { getAccountProcess } from '../service/application-operations.ts';

const wait = (ms: number) => new Promise<null>(resolve => setTimeout(resolve, ms, null));

/** Waits for the server's decision, which takes some seconds. Without one the applicant goes on. */
export async function waitForReview(step: StackEntry) {
  const seconds = configuration.peek()?.isTest ? 150 : 20;
  showCountdown(t('oaWaitForReviewToast'), seconds);
  trackEvent('协议与披露', 'loading曝光');
  const end = Date.now() + seconds * 1000;
  const jumpUrl = await Promise.race([decision(end), wait(seconds * 1000)]);
  endCountdown();
  if (jumpUrl) return leaveRefused(jumpUrl);
  // the phone has slept, and the server may have decided meanwhile
  if (Date.now() > end + 1000) return waitForReview(step);
  return step.push('OaCompletePage');
}

/** The page that tells a refused applicant what to do. Null for an accepted one. */
async function decision(end: number): Promise<string | null> {
  const customerId = getFormField('customer_id');
  while (Date.now() < end) {
    const { isSuccess, data } = await getAccountProcess(customerId);
    const jumpUrl = data && whyRefused(data);
    if (jumpUrl) return jumpUrl;
    if (data?.cdd_passed) return null;
    if (isSuccess && !data?.status) break;
    // without a connection a request fails at once
    if (!isSuccess) await wait(1000);
  }
  return wait(end - Date.now());
}
