import { forgetAnswer, getFormField, saveFormField, saveTempDataField } from './oa-model.ts';
import { pictures, type ServerPicture } from './pictures.ts';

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

/** The pictures of a document as they are sent: their addresses, unless another value is given. */
export const pictureFields = (
  document: Document,
  value: (key: PictureAddress) => string | null = getFormField,
) => Object.fromEntries(picturesOf(document).map(([field, row]) => [field, value(row.address)]));

export function dropPictures(document: Document) {
  for (const [, { address }] of picturesOf(document)) forgetAnswer(address);
}

const registrations = () => getFormField('registered_pictures') ?? {};

export function saveRegistration(
  key: PictureAddress,
  field: ServerPicture,
  address: string,
  details: object,
) {
  const registration = { field, address, details: JSON.stringify(details) };
  saveFormField('registered_pictures', { ...registrations(), [key]: registration });
}

/** Whether the submitted application has the picture whose address is stored under the key. */
export function isRegistered(key: PictureAddress, field: ServerPicture, details: object) {
  const registration = registrations()[key];
  return registration && registration.address === getFormField(key)
    ? registration.details === JSON.stringify(details)
    : getFormField(pictures[field].mark) === null;
}

/** Drops the pictures that the server asks for again: only other ones will do. */
export function dropRegistered(mark: string) {
  const kept = Object.entries(registrations()).filter(([key, { field, address }]) => {
    if (pictures[field as ServerPicture].mark !== mark) return true;
    if (getFormField(key as PictureAddress) === address) forgetAnswer(key as PictureAddress);
    return false;
  });
  saveFormField('registered_pictures', Object.fromEntries(kept));
}

/** Takes over the pictures of a submitted application, except those that the server asks for again. */
export function restorePictures(record: Record<string, unknown>) {
  for (const [field, { address: key, mark }] of rows) {
    const address = record[field];
    if (typeof address !== 'string' || !address || getFormField(mark)) continue;
    if (getFormField(key) !== address) saveTempDataField(key, null);
    saveFormField(key, address);
    saveRegistration(key, field, address, {});
  }
}
