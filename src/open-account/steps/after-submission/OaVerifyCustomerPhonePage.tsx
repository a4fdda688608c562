import { defineStep } from '../../flow/step.ts';
import { hasPassed } from '../../model/loaded/server-records.ts';
import { startFaceVerify } from '../../sending/face-verify.ts';
import { getVerificationStatus, verifyCustomerPhone } from '../../service/identity-operations.ts';

/** Checks with another status are done, or not needed. */
const isToDo = (status: number | null | undefined) => status === 0 || status === 3;

/** Checks the phone number, then opens the next check that is still to be done. Draws nothing itself. */
export default defineStep({
  canPop: () => false,
  async enter(step) {
    const { data } = await step.load(getVerificationStatus, 'retry');
    let needsCard = isToDo(data?.bank_card_status);
    if (isToDo(data?.phone_status)) {
      const phone = await step.load(verifyCustomerPhone, 'retry');
      // the bank card is for applicants whom the phone number doesn't identify
      if (hasPassed(phone.data)) needsCard = false;
    }
    if (needsCard) return void step.push('OaVerifyBankCardPage');
    const complete = () => step.next();
    if (isToDo(data?.face_status)) startFaceVerify(complete);
    else complete();
  },
  View: () => null,
});
