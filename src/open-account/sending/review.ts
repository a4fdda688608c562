import { configuration } from '../../common/common-model.ts';
import { closeFlutterPage, reportError } from '../../platform/corvan-trade-plugin.ts';
import { t } from '../../strings/text.ts';
import { endCountdown, showCountdown } from '../../ui/toast.ts';
import { settleApplication } from '../flow/leave.ts';
import type { StackEntry } from '../flow/stack.ts';
import { getFormField } from '../model/oa-model.ts';
import { trackEvent } from '../model/track.ts';
import { getAccountProcess } from '../service/application-operations.ts';

const wait = (ms: number) => new Promise<null>(resolve => setTimeout(resolve, ms, null));

/** Waits for the server's decision, which takes some seconds. Without one the applicant goes on. */
export async function waitForReview(step: StackEntry) {
  const seconds = configuration.peek()?.isTest ? 150 : 20;
  showCountdown(t('oaWaitForReviewToast'), seconds);
  trackEvent('协议与披露', 'loading曝光');
  const customerId = getFormField('customer_id');
  const end = Date.now() + seconds * 1000;
  const jumpUrl = await Promise.race([whyRefused(customerId, end), wait(seconds * 1000)]);
  endCountdown();
  if (!jumpUrl) return step.push('OaCompletePage');
  settleApplication();
  const license = getFormField('license');
  closeFlutterPage({ customerId, license, jumpUrl }).catch(reportError);
}

/** The page that tells a refused applicant what to do. Null for an accepted one. */
async function whyRefused(customerId: string | null, end: number): Promise<string | null> {
  while (Date.now() < end) {
    const reply = await getAccountProcess(customerId);
    const { status, cdd_passed } = reply.data ?? {};
    if (status?.status === 'INVALID' && status.link) return status.link;
    if (cdd_passed) return null;
    if (reply.isSuccess && !status) break;
    // without a connection a request fails at once
    if (!reply.isSuccess) await wait(1000);
  }
  return wait(end - Date.now());
}
