import { t } from '../../strings/text.ts';
import type { AnswerKey } from './answers.ts';
import { codeOf, isQVNZCountryChina } from './country-rules.ts';
import { isQVSG } from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';
import {
  display,
  hasExpireDate,
  isIdType,
  isPassport,
  type OverseaIdTypeModel,
  option,
} from './option-values.ts';
import { session } from './session.ts';

/** MyInfo tells who the applicant is. */
export const isFromMyInfo = () => getFormField('use_my_info') === 0 && isQVSG();

export const documentType = () => getFormField('oversea1_id_type_model');

/** The document is a mainland identity card, whose number contains birthday and gender. */
export const isMainlandCard = () =>
  !isFromMyInfo() &&
  codeOf('oversea1_issue_country') === 'CHN' &&
  isIdType(documentType()?.id_type, 'domestic_ids', 'national_ids');

/** Filled in by the last reading of the identity document, perhaps corrected since. */
const isRead = (key: AnswerKey) =>
  key in (getFormField('document_readings')?.identity ?? {}) && !!getFormField(key);

/** What was read from a mainland card is locked until its holder asks to correct it. */
export const isLocked = (key: AnswerKey) =>
  isQVNZCountryChina() && !session.enableModified && isRead(key);

export const isHkOCRMode = () =>
  (
    [
      'chinese_name',
      'oversea1_gender',
      'oversea1_birthday',
      'oversea1_id_number',
      'chinese_first_name',
      'chinese_last_name',
    ] as const
  ).every(isRead);

/** 0: separate names, 1: the full name. The texts name the kind that a tap switches to. */
export const nameTypes = () => [option(t('oaNameType1'), 0), option(t('oaNameType2'), 1)] as const;

export const genders = () => [option(t('oaUserGenderMale'), 0), option(t('oaUserGenderFemale'), 1)];

/**
 * Whether a name was read. If it was only in Chinese or only in Latin letters, this also sets
 * "name_type".
 */
function hasRecognisedName(): boolean {
  const chinese = isRead('chinese_name');
  const english = isRead('oversea1_first_name') && isRead('oversea1_last_name');
  if (chinese !== english) saveFormField('name_type', nameTypes()[english ? 0 : 1]);
  return chinese || english;
}

/** Whether name, gender, birthday and number were all read. May set "name_type", as above. */
export const isOCRMode = () =>
  hasRecognisedName() &&
  (['oversea1_gender', 'oversea1_birthday', 'oversea1_id_number'] as const).every(isRead);

/** Passports always expire, whatever was said or read. */
export const neverExpires = (type: OverseaIdTypeModel | null) =>
  getFormField('oversea1_id_long_time_valid') === true && !isPassport(type?.id_type);
export const hasIdExpiredDate = () => {
  const type = documentType();
  return !!type && hasExpireDate(type);
};
/** Whether the identity document's expiry date is known, or that it never expires. */
export const checkExpireDateOcr = () =>
  hasIdExpiredDate() &&
  (neverExpires(documentType()) || display(getFormField('oversea1_id_valid_date')) !== '');
