import { defineStep } from '../../flow/step.ts';
import { startFaceVerify } from '../../sending/face-verify.ts';
import {
  getVerificationStatus,
  hasPassed,
  verifyCustomerPhone,
} from '../../service/identity-operations.ts';

/** A check without a status is none of this customer's. */
const isToDo = (status: number | null | undefined) => status === 0 || status === 3;

/** Leads to the check that is still to be done; that of the phone is done here, and shows nothing. */
export default defineStep({
  canPop: () => false,
  async enter(step) {
    const { data } = await step.load(getVerificationStatus, 'retry');
    let needsCard = isToDo(data?.bank_card_status);
    if (isToDo(data?.phone_status)) {
      const phone = await step.load(verifyCustomerPhone, 'retry');
      // the card is for those whom their phone doesn't tell
      if (hasPassed(phone.data)) needsCard = false;
    }
    if (needsCard) return void step.push('OaVerifyBankCardPage');
    const complete = () => step.push('OaCompletePage');
    if (isToDo(data?.face_status)) startFaceVerify(complete);
    else complete();
  },
  View: () => null,
});
