/*
 * Asks the server about the applicant's identity: contact details, typed numbers and names,
 * pictures of documents, and the checks that follow the submission. Each row becomes a callable
 * through `operation`, which builds query and body when the request is made, reads the answer and
 * hands back a result instead of throwing. A phone number takes two steps: `sendPhoneCode` gets a
 * captcha token and has a code sent, then `verifyPhone` returns that code with the number. Most
 * answers go to the caller alone; `getSingPassInfo` and `getLocation` also store theirs in the
 * model.
 */
import { announce } from '../../common/announce.ts';
import { reasonOf } from '../../common/result.ts';
import { getCaptchaToken } from '../../platform/corvan-trade-plugin.ts';
import { bool, int, json, optional, record, text } from '../../platform/record.ts';
import { location } from '../model/loaded/location-model.ts';
import {
  OaLocation,
  OCRUserInfo,
  SingPassUserInfo,
  Verdict,
} from '../model/loaded/server-records.ts';
import { getFormField } from '../model/oa-model.ts';
import { saveMyInfo } from '../model/recognised-identity.ts';
import { operation } from './operation.ts';
import { fileForm } from './upload.ts';

// -- how the user can be reached

export const checkEmail = operation({
  method: 'POST',
  host: 'oauth',
  path: '/api/v1/verification/email',
  tag: '验证邮箱格式',
  // A success only means that the server answered. The verdict is in `valid`, which may be
  // missing, so a caller has to look at both.
  body: (email: string) => ({ email }),
  read: record({ valid: optional(bool()) }),
  bare: true,
});

export const bindEmail = operation({
  method: 'POST',
  host: 'oauth',
  path: '/api/v1/security/set/email',
  tag: '绑定邮箱',
  body: (email: string) => ({ email }),
  read: json,
  bare: true,
});

/**
 * Not exported, because it needs a captcha token: `sendPhoneCode` is the way in.
 */
const sendCode = operation({
  method: 'POST',
  host: 'oauth',
  path: '/api/v1/verification/send/phone',
  tag: '发送手机验证码',
  body: (phone: string, tel_code: string, captcha_token: string) => ({
    process: 'bind_phone',
    phone,
    tel_code,
    captcha_token,
  }),
  read: json,
  bare: true,
});

/** Returns false if no code was sent, after showing a refusal. */
export async function sendPhoneCode(phone: string, telCode: string): Promise<boolean> {
  // Without a token no request is made and nothing is announced here; the caller just gets false.
  const captchaToken = await getCaptchaToken();
  if (!captchaToken) return false;
  const result = await sendCode(phone, telCode, captchaToken);
  announce(reasonOf(result));
  return result.isSuccess;
}

/**
 * Names the same process, "bind_phone", as the request that had the code sent.
 */
export const verifyPhone = operation({
  method: 'POST',
  host: 'oauth',
  path: '/api/v1/security/set/phone',
  tag: '验证手机号',
  body: (phone: string, tel_code: string, verify_code: string) => ({
    process: 'bind_phone',
    phone,
    tel_code,
    verify_code,
  }),
  read: json,
  bare: true,
});

/** Sends why the phone number is from the United States. */
export const usTelReason = operation({
  method: 'PUT',
  host: 'oauth',
  path: '/api/v1/auth/tel_code',
  tag: '选择美国手机好原因',
  body: (content: string) => ({ content }),
  read: json,
  bare: true,
});

// -- checks of what was typed

interface BaseInfo {
  idNo: string | null;
  idType: string | null;
  accountType: string | null;
  email?: string | null;
  process?: string | null;
  idNo2?: string | null;
  idType2?: string | null;
  issueCountry2?: string | null;
}
export const checkBaseInfo = operation({
  method: 'POST',
  host: 'customer',
  path: '/api/v1/checkinfo',
  tag: '检测身份证等信息',
  // The optional fields turn null into undefined, which JSON leaves out, while the number, its
  // type and the account type are sent even as null. So number "1" of type "passport_ids" for
  // account type "bs" gives a body with just `id_no`, `id_type` and `account_type`.
  body: (info: BaseInfo) => ({
    id_no: info.idNo,
    id_type: info.idType,
    email: info.email ?? undefined,
    process: info.process ?? undefined,
    id_no2: info.idNo2 ?? undefined,
    id_type2: info.idType2 ?? undefined,
    issue_country2: info.issueCountry2 ?? undefined,
    account_type: info.accountType,
  }),
  encrypt: true,
  read: json,
  bare: true,
});

/**
 * Shared by the two checks below. `passed` may be missing, so a successful result is not yet a
 * passed check.
 */
const Passed = record({ passed: optional(bool()) });

export const checkNamePinyin = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/account/name_pinyin_check',
  tag: '检查姓名与拼音是否匹配',
  // All three are plain strings, so the compiler won't notice a wrong order: first name, last
  // name, then the real name they are compared with.
  query: (first_name: string, last_name: string, real_name: string) => ({
    first_name,
    last_name,
    real_name,
  }),
  read: Passed,
  bare: true,
});

export const checkTaxNumber = operation({
  method: 'POST',
  host: 'customer',
  path: '/api/v1/tax_number_check',
  tag: '税号格式检查',
  body: (country: string | null, number: string | null, license: string | null) => ({
    tax_residence_country: country,
    tax_identification_number: number,
    license,
  }),
  read: Passed,
  bare: true,
});

// -- document recognition

/** Reads one side of a mainland identity card. */
export const getOCRBaseInfo = operation({
  method: 'POST',
  host: 'customer',
  path: '/file/api/v1/ocr/idcard',
  // `fileForm` writes each field as text, so `allow_expired: true` arrives as "true". This row
  // isn't `bare`: an answer without an envelope is a failure.
  body: (picture: Uint8Array, fields?: { allow_expired: boolean }) => fileForm(picture, fields),
  read: OCRUserInfo,
});

interface OcrHint {
  idType?: string | null;
  issueCountry?: string | null;
}
/** Reads a document from stored pictures, whose addresses are joined by ",". */
export const getOCRResult = operation({
  method: 'GET',
  host: 'customer',
  path: '/file/api/v1/ocr/idcard/result',
  // The hint may be left out altogether; type and issuer are then undefined.
  query: (url: string, license: string | null, { idType, issueCountry }: OcrHint = {}) => ({
    url,
    id_type: idType,
    issue_country: issueCountry,
    license,
  }),
  read: OCRUserInfo,
});

export const ocrBankCard = operation({
  method: 'POST',
  host: 'customer',
  path: '/file/api/v1/ocr/bankcard',
  tag: '银行卡OCR',
  body: (picture: Uint8Array) => fileForm(picture),
  read: record({ number: optional(text()) }),
  bare: true,
});

// -- verification after the submission

export const verifyCustomerPhone = operation({
  method: 'POST',
  host: 'customer',
  path: '/api/v1/phone/verify',
  tag: '手机号三要素验证（同步）',
  read: Verdict,
  bare: true,
});

export const verifyBankCard = operation({
  method: 'POST',
  host: 'customer',
  path: '/api/v1/compliance/bank_card/verify',
  tag: '银行卡三要素验证（同步）',
  body: (card_no: string) => ({ card_no }),
  read: Verdict,
  bare: true,
});

/**
 * Needs no data: a success may come with null instead of the record, and each status in it may be
 * missing too.
 */
export const getVerificationStatus = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/verification/status',
  tag: '获取用户人脸银行卡状态',
  read: record({
    verification_status: optional(int()),
    phone_status: optional(int()),
    bank_card_status: optional(int()),
    face_status: optional(int()),
  }),
  bare: true,
});

// -- MyInfo and position

export const getSingPassInfo = operation({
  method: 'POST',
  host: 'customer',
  path: '/api/v2/account/singpass/person',
  tag: '获取MyInfo信息',
  // Takes the three values from the form at the time of the request, so they must be saved there
  // before the call.
  body: () => ({
    code: getFormField('my_info_pass_code'),
    code_challenge: getFormField('my_info_code_challenge'),
    redirect_url: getFormField('my_info_redirect_url'),
  }),
  read: SingPassUserInfo,
  needsData: true,
  // `needsData` has already turned an empty answer into a failure; the check is for the type,
  // which allows null. An error thrown while saving makes the whole result a failure.
  keep: person => person && saveMyInfo(person),
});

/** Asks for the country of a position, and stores it in `location`. */
export const getLocation = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/location',
  query: (latitude: string, longitude: string) => ({ latitude, longitude }),
  read: OaLocation,
  // Runs for a success without data too, and then clears both fields, so that the country of an
  // earlier position doesn't linger. After a failure it doesn't run, and `location` stays as it
  // was.
  keep: place => {
    location.country = place?.country ?? null;
    location.code = place?.country_code ?? null;
  },
});
