import type { KeyOf } from '../model/answers.ts';
import { codeOf, isFourCountryChina, isQVNZCountryChina } from '../model/country-rules.ts';
import { hasIdExpiredDate, isFromMyInfo } from '../model/identity-rules.ts';
import { getFormField } from '../model/oa-model.ts';
import { type Option, serverOf } from '../model/option-values.ts';

type Codes = Exclude<Option, { tradeYears: unknown }>;

/** The server code of a chosen option. */
export const server = (key: KeyOf<Codes>) => serverOf(getFormField(key));
export const flag = (value: unknown) => (value ? 1 : 0);
export const joined = (key: KeyOf<number[]>) => (getFormField(key) ?? []).join(',');
/** A part of the body that is sent only if `applies`. */
export const when = <T extends object>(applies: unknown, part: () => T): T | object =>
  applies ? part() : {};

/** Facts about the applicant that several parts of the body depend on. */
export function readApplicant() {
  const isMyInfo = isFromMyInfo();
  const type = getFormField('open_account_type');
  return {
    isMyInfo,
    isBs: type === 'bs',
    isIb: type === 'ib',
    isChinese: codeOf('country') === 'CHN',
    livesInChina: codeOf('live_country') === 'CHN',
    livesInNewZealand: codeOf('live_country') === 'NZL',
    isFourCountryChina: isFourCountryChina(),
    isMainland: isQVNZCountryChina(),
    addressType: getFormField('home_address_type'),
    documentExpires: hasIdExpiredDate(),
    idType: idTypeOf(isMyInfo),
    issueCountry: issuerOf(isMyInfo),
  };
}
export type Applicant = ReturnType<typeof readApplicant>;

/** Applicants with MyInfo choose the issuer only if MyInfo left out the type of the document. */
function issuerOf(isMyInfo: boolean): string | null {
  const chosen = codeOf('oversea1_issue_country');
  if (!isMyInfo) return chosen;
  return (getFormField('my_info_id_type') ? null : chosen) ?? 'SGP';
}

function idTypeOf(isMyInfo: boolean): string {
  const chosen = getFormField('oversea1_id_type_model')?.id_type ?? 'national_ids';
  if (isMyInfo) return getFormField('my_info_id_type') ?? chosen;
  return isQVNZCountryChina() ? 'domestic_ids' : chosen;
}
