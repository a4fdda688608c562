import { getBirthday } from '../model/birthday.ts';
import { codeOf, isQVNZCountryChina } from '../model/country-rules.ts';
import { hasIdExpiredDate, isFromMyInfo, isMainlandCard } from '../model/identity-rules.ts';
import { isTUVO } from '../model/license.ts';
import { readMainlandNumber } from '../model/mainland-number.ts';
import { serverOf } from '../model/option-values.ts';
import { getAnswer, isAsked } from '../model/questions.ts';
import type { ServerRecord } from './rows.ts';

/** How the name was asked for: in Chinese and Latin letters, in one piece, or in parts. */
export function nameType(): 'CHN' | 'SIMPLE' | 'COMMON' {
  if (isAsked('chinese_first_name')) return 'CHN';
  return isAsked('oversea1_first_name') ? 'COMMON' : 'SIMPLE';
}

/** Holders of a mainland identity card aren't asked for their gender. */
const genderInNumber = () =>
  isMainlandCard() ? readMainlandNumber(getAnswer('oversea1_id_number'))?.gender : null;

function gender(): unknown {
  if (isQVNZCountryChina()) return undefined;
  const chosen = serverOf(getAnswer('oversea1_gender'));
  if (isTUVO()) return chosen ?? undefined;
  return getAnswer('my_info_gender') ?? chosen ?? genderInNumber() ?? '0';
}

export const idNumber = () =>
  getAnswer('my_info_id_card') ?? getAnswer('id_number') ?? getAnswer('oversea1_id_number');

/** MyInfo tells the type of most documents. */
export function idType(): string {
  if (isQVNZCountryChina()) return 'domestic_ids';
  const told = getAnswer('my_info_id_type');
  return told || getAnswer('oversea1_id_type_model')?.id_type || 'national_ids';
}

/** Who issued the identity document. */
export function issuer(): string | null {
  if (isQVNZCountryChina()) return 'CHN';
  const chosen = getAnswer('my_info_id_type') ? null : codeOf('oversea1_issue_country');
  return chosen ?? (isFromMyInfo() ? 'SGP' : null);
}

/** "-1" means that the document never expires. */
const expiryDate = () =>
  serverOf(getAnswer('my_info_expiry_date') ?? getAnswer('oversea1_id_valid_date')) || '-1';

/** The server's fields of the identity document, whether its data were typed, read or told by MyInfo. */
export const identityDocument = (): ServerRecord => ({
  name_type: nameType(),
  id_type: idType(),
  id_no: idNumber(),
  issue_country: issuer(),
  birthday: isQVNZCountryChina() ? undefined : getBirthday(),
  gender: gender(),
  id_expire_date: hasIdExpiredDate() || isFromMyInfo() ? expiryDate() : undefined,
  use_singpass: isFromMyInfo(),
});
