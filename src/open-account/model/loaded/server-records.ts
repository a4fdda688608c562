import {
  bool,
  int,
  json,
  list,
  object,
  optional,
  type Read,
  type Reader,
  RecordError,
  record,
  text,
} from '../../../platform/record.ts';
import { CountryInfo } from '../option-values.ts';
import { DocumentNumber } from '../without-blanks.ts';

/** What was read from a document. Every field may be missing. */
export const OCRUserInfo = record({
  /** 0 is the side with the number. */
  side: optional(int()),
  home_city: optional(text()),
  real_name: optional(text()),
  id_no: optional(DocumentNumber),
  home_state: optional(text()),
  home_district: optional(text()),
  home_detail: optional(text()),
  home_postal: optional(text()),
  pinyin_first: optional(text()),
  pinyin_last: optional(text()),
  /** Of the stored picture. */
  url: optional(text()),
  temp_id_card: optional(bool()),
  /** "-1" is valid without limit. */
  id_expire_date: optional(text()),
  issue_country_code: optional(text()),
  valid_date_end: optional(text()),
  birthday: optional(text()),
  first_name: optional(text()),
  last_name: optional(text()),
  middle_initial: optional(text()),
  /** The number 0 male, 1 female; some vendors send other things. */
  gender: json,
  id_version: optional(text()),
  document_type: optional(text()),
  vendor: optional(text()),
  id_type: optional(text()),
  ocr_validator: optional(object()),
});

/** An empty text of MyInfo's tells nothing. */
const told =
  (reader = text()): Reader<string | null> =>
  (value, where) =>
    optional(reader)(value, where) || null;

/** The applicant's MyInfo data. */
export const SingPassUserInfo = record({
  country: told(),
  born_country: told(),
  real_name_en: told(),
  /** Starts with "F", "G" or "M" for holders of a foreign pass. */
  id_no: told(DocumentNumber),
  birthday: told(),
  home_postal: told(),
  home_state: told(),
  home_city: told(),
  home_detail: told(),
  id_type: told(),
  gender: optional(int()),
  email: told(),
  pass_expiry_date: told(),
});

const OpenStatus = record({ status: optional(text()), link: optional(text()) });

/** The progress of a submitted application. */
export const AccountProcess = record({
  status: optional(OpenStatus),
  cdd_passed: optional(bool()),
  /** What the server still needs, each with its "type". */
  missing: optional(list(object())),
});

/** The page that tells a refused applicant what to do; null for anybody else. */
export const whyRefused = ({ status }: Read<typeof AccountProcess>) =>
  (status?.status === 'INVALID' && status.link) || null;

/** The result of a check: "PASSED", "REJECTED", or a state in between. */
export const Verdict = record({ status: optional(text()) });
export const hasPassed = (verdict: Read<typeof Verdict> | null | undefined) =>
  !!verdict?.status && verdict.status !== 'REJECTED';

export const CountryGroup = record({ items: list(CountryInfo, []) });

export const OaSupplement = record({
  id: optional(int()),
  link_code: optional(text()),
  title: optional(text()),
});

/** Without an address an upload has failed. */
const address: Reader<string> = (value, where) => {
  if (value === '') throw new RecordError('address', where);
  return text()(value, where);
};
export const UploadPicModel = record({ url: address });

export const AccountOpenConfig = record({ driving_number: optional(bool()) });
export const OaLocation = record({ country: optional(text()), country_code: optional(text()) });

export type OCRUserInfo = Read<typeof OCRUserInfo>;
export type SingPassUserInfo = Read<typeof SingPassUserInfo>;
export type AccountProcess = Read<typeof AccountProcess>;
export type CountryGroup = Read<typeof CountryGroup>;
export type OaSupplement = Read<typeof OaSupplement>;
export type AccountOpenConfig = Read<typeof AccountOpenConfig>;
export type UploadPicModel = Read<typeof UploadPicModel>;
export type OaLocation = Read<typeof OaLocation>;
