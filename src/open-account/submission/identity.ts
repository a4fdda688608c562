import { getBirthday } from '../model/birthday.ts';
import { codeOf } from '../model/country-rules.ts';
import { isMainlandCard } from '../model/identity-rules.ts';
import { isQVHK, isQVLX, isQVSG, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { type Applicant, flag, server, when } from './applicant.ts';

/** How the name was asked for: in Chinese and Latin letters, in one piece, or in parts. */
export function nameType({ isMyInfo, isChinese }: Applicant): 'CHN' | 'SIMPLE' | 'COMMON' | '' {
  if (isMyInfo) return 'SIMPLE';
  if (isChinese || isQVHK()) return 'CHN';
  const chosen = server('name_type');
  if (chosen === null) return '';
  return chosen === 0 ? 'COMMON' : 'SIMPLE';
}

/** The surname is kept under "chinese_first_name". */
export function names(applicant: Applicant) {
  const type = nameType(applicant);
  const full = getFormField(applicant.isMyInfo ? 'my_info_name' : 'chinese_name');
  const middle = getFormField('oversea1_middle_name');
  return {
    name_type: type,
    ...when(type === 'CHN' || type === 'SIMPLE', () => ({ real_name: full })),
    ...when(applicant.isMyInfo, () => ({ real_name_en: full })),
    ...when(type === 'CHN', () => ({
      last_name: getFormField('chinese_first_name'),
      first_name: getFormField('chinese_last_name'),
    })),
    ...when(type === 'COMMON', () => ({
      first_name: getFormField('oversea1_first_name'),
      last_name: getFormField('oversea1_last_name'),
      ...when(middle, () => ({ middle_initial: middle })),
    })),
  };
}

/** Holders of a mainland identity card aren't asked for it: the second last digit of the number is odd for men. */
function genderInNumber(): number | null {
  const number = isMainlandCard() ? getFormField('oversea1_id_number') : null;
  const digit = number?.match(/^\d{16}(\d)[\dX]$/i)?.[1];
  return digit === undefined ? null : 1 - (Number(digit) % 2);
}

function genderOf({ isMainland, isMyInfo }: Applicant): unknown {
  if (isMainland) return null;
  const chosen = server('oversea1_gender');
  if (isMyInfo) return getFormField('my_info_gender') ?? chosen ?? '0';
  return isTUVO() ? chosen : (chosen ?? genderInNumber() ?? '0');
}

const idNumber = ({ isMyInfo, isMainland }: Applicant) =>
  getFormField(isMyInfo ? 'my_info_id_card' : isMainland ? 'id_number' : 'oversea1_id_number');

/** "-1" means that the document never expires. */
const expiryDate = ({ isMyInfo, documentExpires }: Applicant) =>
  (isMyInfo
    ? server('my_info_expiry_date')
    : documentExpires && server('oversea1_id_valid_date')) || '-1';

export function identityDocument(applicant: Applicant) {
  const { idType, isMainland, isMyInfo, documentExpires } = applicant;
  const issuer = codeOf('oversea1_issue_country');
  const isDriving = idType.includes('driving');
  const gender = genderOf(applicant);
  return {
    id_type: idType,
    id_no: idNumber(applicant),
    ...when(!isMainland, () => ({ birthday: getBirthday() })),
    ...when(documentExpires || isMyInfo, () => ({ id_expire_date: expiryDate(applicant) })),
    ...when(isDriving && issuer && issuer !== 'AUS', () => ({
      id_version: getFormField('oversea1_id_version'),
    })),
    ...when(isDriving && issuer === 'AUS', () => ({
      id_state: server('oversea1_id_issue_state'),
      ...when(session.showsDrivingNumber, () => ({
        driving_number: getFormField('oversea1_id_driving_number'),
      })),
    })),
    ...when(gender !== null, () => ({ gender })),
  };
}

/** Whether the home address is the one on the document. */
export function sameAddress({ isFourCountryChina, idType, isMyInfo }: Applicant) {
  const isSame = getFormField('oversea2_sg_address_same_as_id_card');
  const isElsewhere = getFormField('chinese_home_address_no_same_id_card') === true;
  return {
    ...when(isFourCountryChina, () => ({
      same_residence_addr: flag(idType === 'domestic_ids' && !isElsewhere),
    })),
    ...when(((isQVSG() && !isMyInfo) || isQVLX()) && isSame !== null, () => ({
      same_residence_addr: flag(isSame),
    })),
  };
}
