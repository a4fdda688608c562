/*
 * Lets the applicant sign after the submission and sends the signature. On entering, the signature
 * already stored is loaded into `picture`, and that signal steers the rest: while it holds an
 * image, "Finish" goes straight on to the checks; once it is null, the drawn signature is uploaded
 * and registered first.
 */
import { type Signal, signal } from '@preact/signals';
import { success } from '../../../common/result.ts';
import { t } from '../../../strings/text.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { trackWithTime } from '../../flow/track-with-time.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import {
  createSignature,
  type Signature,
  toPngBytes,
} from '../../sections/hand-signature/signature.ts';
import { SignatureSheet } from '../../sections/hand-signature/signature-sheet.tsx';
import { openChecks } from '../../sending/after-submission.ts';
import { updatePicUrlToServer, uploadPicWithPhoto } from '../../service/application-operations.ts';
import { getCustomerImageWithPath } from '../../service/customer-file.ts';

const SECTION = '签名';

interface State {
  signature: Signature;
  /** The signature that the submitted application has. */
  picture: Signal<Uint8Array | null>;
  /** "Finish" is still running: another tap does nothing. */
  isGoingOn: boolean;
}
type Step = StackEntry<State>;

/** The signature. Coming back shows the one that was sent. */
export default defineStep({
  section: SECTION,
  belowBar: true,
  canPop: () => session.isContinueStatus,
  customerService: { section: SECTION, event: `${SECTION}--` },
  state: (): State => ({ signature: createSignature(), picture: signal(null), isGoingOn: false }),

  async enter({ load, state: { picture } }: Step) {
    const path = getFormField('signature');
    // Nothing to load without a stored address, while an upload key is set, or if the picture is
    // already here.
    if (!path || getFormField('upload_pic_signature_key') || picture.peek()) return;
    await load(async () => {
      // Counts as a success even if no image came; `picture` is then null and the applicant signs
      // anew.
      picture.value = await getCustomerImageWithPath(path);
      return success();
    }, 'silent');
  },

  View: ({ step }: { step: Step }) => (
    <SignatureSheet
      heading={t('oaSignatureAgreement')}
      signature={step.state.signature}
      picture={step.state.picture.value}
      onUnreadable={() => {
        // Forgetting the image also makes `finish` send the newly drawn signature instead of
        // skipping the upload.
        step.state.picture.value = null;
      }}
      onRewrite={() => {
        trackEvent(SECTION, '重写');
        step.state.picture.value = null;
      }}
      onFinish={() => finish(step)}
    />
  ),
});

async function finish(step: Step) {
  const { state } = step;
  if (step.cover.peek() || state.isGoingOn) return;
  // Set before the first `await`, so a second tap finds it.
  state.isGoingOn = true;
  // A failed delivery opens no checks; the flag is cleared below, and the applicant can try again.
  if (state.picture.peek() || (await deliver(step))) await openChecks(step);
  state.isGoingOn = false;
}

async function deliver({ load, state }: Step) {
  trackWithTime(SECTION, '完成');
  const { isSuccess } = await load(() => upload(state.signature), 'toast');
  return isSuccess;
}

/** Uploads the signature and registers it with the submitted application. */
async function upload(signature: Signature) {
  const stored = await uploadPicWithPhoto(await toPngBytes(signature));
  if (!stored.isSuccess) return stored;
  const url = stored.data?.url ?? null;
  // Registering needs the address from the upload, so the order is fixed.
  const registered = await updatePicUrlToServer('signature', url);
  if (!registered.isSuccess) return registered;
  // The form changes only after both requests succeeded; a failure leaves the earlier address in
  // place.
  saveFormField('signature', url);
  // With the key gone, `enter` loads the picture when the applicant comes back.
  saveFormField('upload_pic_signature_key', null);
  return registered;
}
