import type { Operation } from '../routes.ts';
import { stateOf } from '../session.ts';
import { refusal, success } from './envelope.ts';

/** The user behind the session; a phone is bound, an e-mail address not yet. */
const user = () => ({ email: '', phone: '211234567', tel_code: '64' });

const pictures = (): string[] => [];

/** 0 is still to be done, 1 done. */
const verification = () => ({ phone_status: 0, bank_card_status: 0, face_status: 0 });

/** What the simulated recognition reads on any document. */
const document = {
  real_name: '李雷',
  id_no: '110101199001311234',
  home_state: '北京市',
  home_city: '市辖区',
  home_district: '朝阳区',
  home_detail: '建国路1号',
  home_postal: '100020',
  pinyin_first: 'LI',
  pinyin_last: 'LEI',
  first_name: 'LEI',
  last_name: 'LI',
  birthday: '1990-01-31',
  gender: 0,
  valid_date_end: '2035-01-31',
  id_expire_date: '2035-01-31',
};

const SENT_CODE = '123456';
type Body = Record<string, string>;

export const identity: Record<string, Operation> = {
  'GET /api/v1/user/info': (_, session) => success(stateOf(session, user)),
  'POST /api/v1/verification/email': ({ body }) =>
    success({ valid: /^\S+@\S+\.\S+$/.test((body as Body).email ?? '') }),
  'POST /api/v1/security/set/email': ({ body }, session) => {
    stateOf(session, user).email = (body as Body).email ?? '';
    return success();
  },
  'POST /api/v1/verification/send/phone': ({ body }) =>
    (body as Body).captcha_token ? success() : refusal(13002, 'Please try again later'),
  'POST /api/v1/security/set/phone': ({ body }, session) => {
    const { phone = '', tel_code = '', verify_code } = body as Body;
    if (verify_code !== SENT_CODE)
      return refusal(13003, `The code is wrong; the preview sends ${SENT_CODE}`);
    Object.assign(stateOf(session, user), { phone, tel_code });
    return success();
  },
  'PUT /api/v1/auth/tel_code': () => success(),
  'PUT /api/v1/auth/open_account_tips': () => success(),

  'POST /api/v1/checkinfo': ({ body }) =>
    /^0+$/.test((body as Body).id_no ?? '')
      ? refusal(14003, 'This document already belongs to an account')
      : success(),
  'GET /api/v1/account/name_pinyin_check': () => success({ passed: true }),
  'POST /api/v1/tax_number_check': ({ body }) =>
    success({ passed: ((body as Body).tax_identification_number ?? '').length > 5 }),

  /** The first picture counts as the front, another one as the back, the same one stays what it was. */
  'POST /file/api/v1/ocr/idcard': async ({ body }, session) => {
    const seen = stateOf(session, pictures);
    const picture = Buffer.from(await (body as { file: File }).file.arrayBuffer()).toString(
      'base64',
    );
    if (!seen.includes(picture)) seen.push(picture);
    const side = seen.indexOf(picture) % 2;
    return success(side ? { side, temp_id_card: false } : { side, ...document });
  },
  'GET /file/api/v1/ocr/idcard/result': ({ query }) =>
    success({
      ...document,
      side: 0,
      url: query.url,
      id_type: query.id_type,
      issue_country_code: query.issue_country,
      ocr_validator: { first_name: 1, last_name: 1, id_no: 1, birthday: 1 },
    }),
  'POST /file/api/v1/ocr/bankcard': () => success({ number: '6222020000000000000' }),

  'POST /api/v1/phone/verify': (_, session) => {
    stateOf(session, verification).phone_status = 1;
    return success({ status: 'PASSED' });
  },
  'POST /api/v1/compliance/bank_card/verify': ({ body }, session) => {
    if ((body as Body).card_no?.startsWith('0')) return success({ status: 'REJECTED' });
    stateOf(session, verification).bank_card_status = 1;
    return success({ status: 'PASSED' });
  },
  'GET /api/v1/verification/status': (_, session) =>
    success({ verification_status: 0, ...stateOf(session, verification) }),
  'POST /api/v2/account/singpass/person': () =>
    success({
      country: 'SGP',
      born_country: 'SGP',
      real_name_en: 'TAN AH KOW',
      id_no: 'S1234567D',
      birthday: '1988-08-09',
      home_postal: '018956',
      home_state: 'Singapore',
      home_city: 'Singapore',
      home_detail: '10 MARINA BOULEVARD #12-03',
      id_type: 'national_ids',
      gender: 0,
      email: 'ahkow@example.com',
      pass_expiry_date: null,
    }),
};
