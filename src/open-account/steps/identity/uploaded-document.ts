/*
 * Provides the slots for the front and back of an identity document and turns the stored pictures
 * into form answers. Each accepted picture starts `read`, which either hands the result to
 * `takeOver` or forgets the earlier reading. A type other than the chosen one is left in
 * `mismatch`, and the owner may pass that on to `followPictures`. The document object is changed
 * in place, so `reading` and `mismatch` have to be looked up on it when they are needed.
 */
import { reasonOf } from '../../../common/result.ts';
import type { TextKey } from '../../../strings/text.ts';
import { t } from '../../../strings/text.ts';
import documentFront from '../../../ui/pictures/ic_upload_document_first.svg?raw';
import documentBack from '../../../ui/pictures/ic_upload_document_second.svg?raw';
import cardBack from '../../../ui/pictures/ic_upload_id_card_back.svg?raw';
import cardFront from '../../../ui/pictures/ic_upload_id_card_front.svg?raw';
import passportFront from '../../../ui/pictures/ic_upload_passport_first.svg?raw';
import passportBack from '../../../ui/pictures/ic_upload_passport_second.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { codeOf } from '../../model/country-rules.ts';
import { documentType } from '../../model/identity-rules.ts';
import type { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { type IdType, isPassport, type OverseaIdTypeModel } from '../../model/option-values.ts';
import { isAsked } from '../../model/questions.ts';
import { forgetReading, saveRecognisedDocument } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { readDocument, untilRead } from '../../pictures/read-document.ts';
import {
  dropHidden,
  type PictureOptions,
  type PictureSlot,
  pictureSlot,
} from '../../pictures/slot.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';

/**
 * `title` and `missing` are text keys and are translated only when shown; `hint` is SVG text.
 */
interface Side {
  hint: string;
  title: TextKey;
  missing: TextKey;
}
const front: Side = {
  hint: documentFront,
  title: 'oaUploadPicDocumentFrontText2',
  missing: 'oaUploadPicDocumentFrontText2',
};
const back: Side = {
  hint: documentBack,
  title: 'oaUploadPicDocumentBackText2',
  missing: 'oaUploadPicDocumentBackText2',
};
type Sides = readonly [front: Side, back: Side];
/**
 * The passport's back keeps the general texts and changes only the drawing.
 */
const passport: Sides = [
  {
    hint: passportFront,
    title: 'oaSgUploadDocumentPassportTitle',
    missing: 'oaUploadPicPassportFrontToast',
  },
  { ...back, hint: passportBack },
];
/**
 * `satisfies` rejects a key that is no `IdType`, which `Record<string, Sides>` alone would accept.
 */
const cards: Record<string, Sides> = {
  national_ids: [
    { ...front, missing: 'oaUploadPicNationalIdFrontToast' },
    { ...back, missing: 'oaUploadPicNationalIdBackToast' },
  ],
  domestic_ids: [
    { ...front, hint: cardFront, missing: 'oaUploadPicIdCardFrontToast' },
    { ...back, hint: cardBack, missing: 'oaUploadPicIdCardBackToast' },
  ],
} satisfies { [K in IdType]?: Sides };

/**
 * Looked up anew for each label, so the slots follow a change of type without being rebuilt. With
 * no type chosen, or one without an entry in `cards`, the general front and back are used.
 */
function sidesOfChosen(): Sides {
  const { id_type } = documentType() ?? {};
  return isPassport(id_type) ? passport : (cards[id_type ?? ''] ?? [front, back]);
}

interface UploadedDocument {
  slots: readonly PictureSlot[];
  /** Ends once the form is filled in, or a message has told why not. */
  reading: Promise<void> | null;
  /** Set if the pictures show another type than the chosen one. */
  mismatch: 'not offered' | { read: OCRUserInfo; type: OverseaIdTypeModel } | null;
  /** Drops the pictures. */
  clear(): void;
}

type SlotEvents = Pick<PictureOptions<never>, 'signal' | 'beforePick' | 'onPicked'>;

/** The pictures of the identity document. Once all sides are stored they are read and fill the form. */
export function uploadedDocument(events: SlotEvents): UploadedDocument {
  // `place` picks the side out of `Sides` and has to agree with the key: 0 for URL1, 1 for URL2.
  const side = (key: 'OCR_UPLOAD_DOCUMENT_URL1' | 'OCR_UPLOAD_DOCUMENT_URL2', place: 0 | 1) =>
    pictureSlot({
      ...events,
      key,
      send: picture => uploadPicWithData(picture),
      title: () => t(sidesOfChosen()[place].title),
      hint: () => sidesOfChosen()[place].hint,
      missing: () => t(sidesOfChosen()[place].missing),
      isAsked: () => isAsked(key),
      // Hidden slots are dropped before reading, or the back of an earlier two-sided document
      // would be kept beside the new front. `document` is declared further down, so this may run
      // only after the slots have been created.
      onAccepted() {
        dropHidden(document.slots);
        document.reading = untilRead(read(document));
      },
    });
  const document: UploadedDocument = {
    slots: [side('OCR_UPLOAD_DOCUMENT_URL1', 0), side('OCR_UPLOAD_DOCUMENT_URL2', 1)],
    reading: null,
    mismatch: null,
    clear() {
      document.mismatch = null;
      for (const slot of document.slots) slot.clear();
    },
  };
  return document;
}

const trackReading = (what: string) => trackEvent('证件上传', `OCR证件类型${what}`);

/**
 * Clears the old mismatch first, so that it can't outlive the pictures it was about. Without a
 * reply the form and session stay as they were.
 */
async function read(document: UploadedDocument) {
  document.mismatch = null;
  // Remembered before the request: the result is compared with the type that was sent, even if the
  // choice changes meanwhile.
  const chosen = documentType()?.id_type ?? null;
  const reply = await readDocument({
    slots: document.slots,
    idType: chosen,
    issueCountry: codeOf('oversea1_issue_country'),
  });
  if (!reply) return;
  const type = session.idTypes.find(({ id_type }) => id_type === reply.data?.id_type);
  if (reply.data && type) {
    takeOver(reply.data);
    trackReading(type.id_type === chosen ? '一致' : '不一致');
    // With a passport chosen and a national ID read, the form already holds the ID's data, and
    // `mismatch` keeps the same data for `followPictures`.
    if (type.id_type !== chosen) document.mismatch = { read: reply.data, type };
    return;
  }
  // Three cases get here, and in each the former reading no longer counts. A failed request shows
  // its reason, a success without data is only tracked, and a success with a type outside
  // `session.idTypes` becomes `not offered`.
  forgetReading();
  session.isOCR = false;
  session.ocrValidator = null;
  if (!reply.isSuccess) return showToast(reasonOf(reply));
  trackReading('无效');
  if (reply.data) document.mismatch = 'not offered';
}

/**
 * Form and session change together, so `isOCR` and the validator belong to the reading whose
 * values were saved.
 */
function takeOver(read: OCRUserInfo) {
  saveRecognisedDocument(read);
  session.isOCR = true;
  session.ocrValidator = read.ocr_validator;
}

/** Chooses the type that the pictures show. */
export function followPictures({ read, type }: { read: OCRUserInfo; type: OverseaIdTypeModel }) {
  // `type` is the very object from `session.idTypes`, so the form holds one of the offered
  // options.
  saveFormField('oversea1_id_type_model', type);
  // a change of the type has cleared what was read
  takeOver(read);
}
