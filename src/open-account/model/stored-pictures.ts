import { getFormField, saveFormField, saveTempDataField } from './oa-model.ts';

/** The picture fields of a submitted application, each with the mark that the server lacks it. */
const missingMarks = {
  pic_id_card: 'MISSING_PICTURE_ID',
  pic_id_other: 'MISSING_PICTURE_ID',
  pic_id_card2: 'MISSING_PICTURE_ID2',
  pic_id_other2: 'MISSING_PICTURE_ID2',
  pic_residence: 'upload_pic_address_key',
  pic_residence_other: 'upload_pic_address_key',
  pic_exemption: 'missing_entry_exit',
} as const;
export type ServerPicture = keyof typeof missingMarks;

/** The answers that hold the address of a stored picture. */
export type PictureAddress =
  | 'OCR_UPLOAD_DOCUMENT_URL1'
  | 'OCR_UPLOAD_DOCUMENT_URL2'
  | 'OCR_UPLOAD_TRAVEL_DOCUMENT_URL1'
  | 'OCR_UPLOAD_TRAVEL_DOCUMENT_URL2'
  | 'HK_COMPLIANCE_DISCLOSURE2_CONSENT_LETTER_URL'
  | 'regulatory_car_d1_score_img'
  | 'regulatory_car_e_image'
  | ServerPicture;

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
    : getFormField(missingMarks[field]) === null;
}

export function dropPicture(key: PictureAddress) {
  saveFormField(key, null);
  saveTempDataField(key, null);
  saveTempDataField(`${key}_tmp`, null);
}

/** Drops the pictures that the server asks for again: only other ones will do. */
export function dropRegistered(mark: string) {
  const kept = Object.entries(registrations()).filter(([key, { field, address }]) => {
    if (missingMarks[field as ServerPicture] !== mark) return true;
    if (getFormField(key as PictureAddress) === address) dropPicture(key as PictureAddress);
    return false;
  });
  saveFormField('registered_pictures', Object.fromEntries(kept));
}

/** The picture fields of the Hong Kong steps. */
const hkPictures = {
  OCR_UPLOAD_DOCUMENT_URL1: 'pic_id_card',
  OCR_UPLOAD_DOCUMENT_URL2: 'pic_id_other',
  OCR_UPLOAD_TRAVEL_DOCUMENT_URL1: 'pic_id_card2',
  OCR_UPLOAD_TRAVEL_DOCUMENT_URL2: 'pic_id_other2',
  pic_residence: 'pic_residence',
} as const satisfies { [K in PictureAddress]?: ServerPicture };

/** Takes over the pictures of a submitted application, except those that the server asks for again. */
export function restorePictures(record: Record<string, unknown>) {
  for (const [name, field] of Object.entries(hkPictures)) {
    const key = name as keyof typeof hkPictures;
    const address = record[field];
    if (typeof address !== 'string' || !address || getFormField(missingMarks[field])) continue;
    if (getFormField(key) !== address) saveTempDataField(key, null);
    saveFormField(key, address);
    saveRegistration(key, field, address, {});
  }
}
