import { type Signal, signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { trackWithTime } from '../../flow/track-with-time.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { addTrack } from '../../model/track.ts';
import {
  createSignature,
  type Signature,
  sendSignature,
} from '../../sections/hand-signature/signature.ts';
import { SignatureSheet } from '../../sections/hand-signature/signature-sheet.tsx';
import { openChecks } from '../../sending/after-submission.ts';
import { updatePicUrlToServer, uploadPicWithPhoto } from '../../service/application-operations.ts';
import { success } from '../../service/auth-response.ts';
import { getCustomerImageWithPath } from '../../service/customer-file.ts';

const SECTION = '签名';

interface State {
  signature: Signature;
  /** The signature that the submitted application has. */
  picture: Signal<Uint8Array | null>;
}
type Step = StackEntry<State>;

/** The signature. Coming back shows the one that was sent. */
export default defineStep({
  section: SECTION,
  belowBar: true,
  canPop: () => session.isContinueStatus,
  customerService: { section: SECTION, event: `${SECTION}--` },
  state: (): State => ({ signature: createSignature(), picture: signal(null) }),

  async enter({ load, state: { picture } }: Step) {
    const path = getFormField('signature');
    if (!path || getFormField('upload_pic_signature_key') || picture.peek()) return;
    await load(async () => {
      picture.value = await getCustomerImageWithPath(path);
      return success();
    }, 'silent');
  },

  View: ({ step }: { step: Step }) => (
    <SignatureSheet
      heading={t('oaSignatureAgreement')}
      signature={step.state.signature}
      picture={step.state.picture.value}
      onRewrite={() => {
        addTrack(`开户-${SECTION}`, `${SECTION}-重写`);
        step.state.picture.value = null;
      }}
      onFinish={() => finish(step)}
    />
  ),
});

async function finish(step: Step) {
  if (step.cover.peek()) return;
  if (!step.state.picture.peek()) {
    trackWithTime(SECTION, '完成');
    const { isSuccess } = await step.load(() => deliver(step.state.signature), 'toast');
    if (!isSuccess) return;
  }
  await openChecks(step);
}

/** Uploads the signature and registers it with the submitted application. */
async function deliver(signature: Signature) {
  const stored = await sendSignature(signature, uploadPicWithPhoto);
  if (!stored.isSuccess) return stored;
  const registered = await updatePicUrlToServer('signature', stored.data);
  if (!registered.isSuccess) return registered;
  saveFormField('signature', stored.data);
  saveFormField('upload_pic_signature_key', null);
  return stored;
}
