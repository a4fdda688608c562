import type { AnswerKey } from './answers.ts';
import { forgetAnswer, getFormField, saveFormField, saveTempDataField } from './oa-model.ts';
import { pictures, type ServerPicture } from './pictures.ts';
import { getAnswer } from './questions.ts';

/** The answers that hold the address of a stored picture. */
export type PictureAddress =
  | (typeof pictures)[ServerPicture]['address']
  // after the submission
  | ServerPicture
  // sent with the answers that they prove
  | 'HK_COMPLIANCE_DISCLOSURE2_CONSENT_LETTER_URL'
  | 'regulatory_car_d1_score_img'
  | 'regulatory_car_e_image';

const rows = Object.entries(pictures) as [ServerPicture, (typeof pictures)[ServerPicture]][];

type Document = (typeof pictures)[ServerPicture]['document'];
const picturesOf = (document: Document) => rows.filter(([, row]) => row.document === document);

/** The pictures of a document as they are sent: the addresses of its sides, unless another value is given. */
export const pictureFields = (
  document: Document,
  value: (key: PictureAddress) => string | null = getAnswer,
) => Object.fromEntries(picturesOf(document).map(([field, row]) => [field, value(row.address)]));

export function dropPictures(document: Document) {
  for (const [, { address }] of picturesOf(document)) forgetAnswer(address);
}

const registrations = () => getFormField('registered_pictures') ?? {};

export function saveRegistration(
  key: PictureAddress,
  field: ServerPicture,
  address: string,
  { details = {}, hasBack = false } = {},
) {
  const registration = { field, address, details: JSON.stringify(details), hasBack };
  saveFormField('registered_pictures', { ...registrations(), [key]: registration });
}

/** Whether the submitted application has the picture whose address is stored under the key. */
export function isRegistered(key: PictureAddress, field: ServerPicture, details: object) {
  const registration = registrations()[key];
  return registration && registration.address === getFormField(key)
    ? registration.details === JSON.stringify(details)
    : getFormField(pictures[field].mark) === null;
}

/**
 * Drops the pictures of a document that the server asks for although it has them all: it has refused them. A
 * single side of two stays.
 */
export function dropRefused(mark: AnswerKey) {
  const all = Object.entries(registrations());
  const own = all.filter(([, { field }]) => pictures[field as ServerPicture].mark === mark);
  const asked = own.some(([, { hasBack }]) => hasBack) ? 2 : 1;
  if (own.length < asked) return;
  for (const [key, { address }] of own)
    if (getFormField(key as PictureAddress) === address) forgetAnswer(key as PictureAddress);
  saveFormField('registered_pictures', Object.fromEntries(all.filter(each => !own.includes(each))));
}

/** Takes over the pictures of a submitted application, except those that the server asks for again. */
export function restorePictures(record: Record<string, unknown>) {
  for (const [field, { address: key, mark }] of rows) {
    const address = record[field];
    if (typeof address !== 'string' || !address || getFormField(mark)) continue;
    if (getFormField(key) !== address) saveTempDataField(key, null);
    saveFormField(key, address);
    saveRegistration(key, field, address);
  }
}
