import { correctedPages } from '../../flow/resume.ts';
import { topStep } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { nextPageNameAfterOpen, reopenedPages } from '../../flow/ways.ts';
import { isQVHK } from '../../model/license.ts';
import { isCountryListReady } from '../../model/loaded/country-model.ts';
import { session } from '../../model/session.ts';
import { startFaceVerify } from '../../sending/face-verify.ts';
import { getCountryList } from '../../service/start-operations.ts';
import { restoreCustomer } from '../../submission/restore-customer.ts';

/**
 * Reopens a submitted application where it was being corrected, else at what it still lacks. Draws nothing
 * itself.
 */
export default defineStep({
  canPop: () => false,
  async enter(step) {
    session.mayResume = true;
    if (!isCountryListReady()) await step.load(getCountryList, 'retry');
    await step.load(restoreCustomer, 'retry');
    if (isQVHK()) {
      session.isContinueStatus = true;
      session.isFirstTimeEntry = false;
    }
    session.mayResume = false;
    const corrected = correctedPages();
    if (corrected.length) return void step.replace(...corrected);
    const opening = step.replace(...reopenedPages());
    if (nextPageNameAfterOpen() !== 'OaHKCompletePage') return;
    startFaceVerify(async () => {
      await opening;
      topStep()?.push('OaHKCompletePage');
    });
  },
  View: () => null,
});
