/*
 * Takes a picture of the proof of address and then starts the face check, which leads to the next
 * step. The state of the step holds the picture slot and a flag that the question about the age of
 * the proof was put. next() passes its gates in a fixed order: that question, the delivery of the
 * picture, the face check.
 */
import { openWeb } from '../../../common/open-web.ts';
import { hongKongSite } from '../../../platform/settings.ts';
import { t } from '../../../strings/text.ts';
import addressDrawing from '../../../ui/pictures/ic_upload_address.svg?raw';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { showActionSheet } from '../../form/action-sheet.tsx';
import { hint, title } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { colorOf, getRegularTextStyle } from '../../form/text-styles.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { pictureItem } from '../../pictures/picture-tile.tsx';
import { deliverPictures, pictureSlot } from '../../pictures/slot.ts';
import { startFaceVerify } from '../../sending/face-verify.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';

function own({ signal: end }: StackEntry) {
  // Kept in a constant because onPicked below refers back to it; by the time a picture is picked
  // it is assigned.
  const state = {
    /** The applicant was asked whether the proof is recent enough. */
    isAgeTold: false,
    proof: pictureSlot({
      key: 'pic_residence',
      signal: end,
      send: uploadPicWithData,
      registerAs: 'pic_residence',
      title: () => t('oaHkResidenceUploadTitle'),
      hint: () => addressDrawing,
      missing: () => t('oaPleaseUpload', t('oaHkResidenceUploadTitle')),
      // Another picture may be of another date, so the question is due again.
      onPicked() {
        state.isAgeTold = false;
      },
    }),
  };
  return state;
}
type Step = FormStepEntry<ReturnType<typeof own>>;

/** The proof of address, then the face check. */
export default formStep({
  section: '地址证明',
  own,

  loads({ state }: Step) {
    state.own.isAgeTold = false;
  },
  form: ({ state }) => ({
    title: title(t('oaHkResidence')),
    main: [pictureItem(state.own.proof, { padding: FormPadding.cardItem })],
    items: [requirements()],
  }),

  async next(step) {
    const { own } = step.state;
    // An empty slot skips the question, as there is no proof to date yet; deliverPictures then
    // decides.
    if (own.proof.state.peek() !== 'empty' && !own.isAgeTold) {
      // Set before the answer is known: who chooses to check the proof first isn't asked again at
      // the next attempt with the same picture.
      own.isAgeTold = true;
      if (!(await confirmAge())) return;
    }
    if (!(await deliverPictures([own.proof]))) return;
    // Reached only after the delivery succeeded; after a failed one the stored key stays as it
    // was.
    saveFormField('upload_pic_address_key', null);
    await startFaceVerify(() => step.next());
  },
});

const requirements = () =>
  hint('hkAddressTips', {
    richTextSpans: [
      {
        text: [
          t('documentIssued3months'),
          t('documentFullNameAddress'),
          t('addressProofPhotoScannedDigital'),
          t('stampTaxStampRental'),
        ].join('\n'),
      },
      { text: `\n${t('noComputerPhotosByPhone')}\n`, style: { color: colorOf('warning') } },
      {
        text: t('oaViewExample'),
        style: getRegularTextStyle('B5', 12),
        onTap: () => openWeb(`${hongKongSite}/help/detail/32708383`),
      },
    ],
  });

/**
 * 92 days is the longest that three months in a row can be, as with July, August and September: 31
 * + 31 + 30.
 */
const THREE_MONTHS_MS = 92 * 86_400_000;

/** Returns false if the applicant wants to check the proof first. */
async function confirmAge(): Promise<boolean> {
  const oldest = new Date(Date.now() - THREE_MONTHS_MS);
  // getMonth() counts from 0, hence the + 1. The parts are in local time and not padded.
  const date = [oldest.getFullYear(), oldest.getMonth() + 1, oldest.getDate()].join('/');
  // Only the button turns this to true, so a sheet closed in any other way counts as a no.
  let goesOn = false;
  const onPressed = () => {
    goesOn = true;
  };
  await showActionSheet([{ text: t('oaContinue'), preferred: true, onPressed }], {
    message: `${t('pofValidtime', date)}\n${t('accountCheck')}`,
  });
  return goesOn;
}
