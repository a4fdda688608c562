/*
 * Answers the operations that check who the applicant is. E-mail address and phone live in a user
 * object kept by session, while the results of the phone, bank card and face checks are set to 1
 * on the customer record. The verification status operation then reads those checks back, so its
 * answer depends on which checks ran before.
 */
import type { Operation } from '../routes.ts';
import { stateOf } from '../session.ts';
import { currentCustomer, customerWith, wasSubmitted } from './customers.ts';
import { refusal, success } from './envelope.ts';

/** The user behind the session; a phone is bound, an e-mail address not yet. */
const user = () => ({ email: '', phone: '211234567', tel_code: '64' });

/**
 * Nothing is really sent, so the refusal text tells this code to whoever tests the form.
 */
const SENT_CODE = '123456';
type Body = Record<string, string>;

/**
 * Certain inputs bring out the refusals: an id_no of zeros only counts as taken, and a tax number
 * of zeros only fails, as does a missing one, which defaults to '0'.
 */
export const identity: Record<string, Operation> = {
  'GET /api/v1/user/info': (_, session) => success(stateOf(session, user)),
  'POST /api/v1/verification/email': ({ body }) =>
    success({ valid: /^\S+@\S+\.\S+$/.test((body as Body).email ?? '') }),
  'POST /api/v1/security/set/email': ({ body }, session) => {
    // Changes the kept object in place, so that the next user info answer shows the address.
    stateOf(session, user).email = (body as Body).email ?? '';
    return success();
  },
  'POST /api/v1/verification/send/phone': ({ body }) =>
    (body as Body).captcha_token ? success() : refusal(13002, 'Please try again later'),
  'POST /api/v1/security/set/phone': ({ body }, session) => {
    const { phone = '', tel_code = '', verify_code } = body as Body;
    // Must come before the assignment, or a wrong code would still replace the bound phone.
    if (verify_code !== SENT_CODE)
      return refusal(13003, `The code is wrong; the preview sends ${SENT_CODE}`);
    Object.assign(stateOf(session, user), { phone, tel_code });
    return success();
  },
  'PUT /api/v1/auth/tel_code': () => success(),
  'PUT /api/v1/auth/open_account_tips': () => success(),

  'POST /api/v1/checkinfo': ({ body }, session) =>
    /^0+$/.test((body as Body).id_no ?? '') || wasSubmitted(session, (body as Body).id_no)
      ? refusal(14003, 'This document already belongs to an account')
      : success(),
  'GET /api/v1/account/name_pinyin_check': () => success({ passed: true }),
  'POST /api/v1/tax_number_check': ({ body }) =>
    success({ passed: !/^0+$/.test((body as Body).tax_identification_number ?? '0') }),

  'POST /api/v1/phone/verify': (_, session) => {
    const customer = currentCustomer(session);
    if (!customer) return success();
    // The application may carry its own phone_check; any status but PASSED is returned without
    // touching the customer's checks.
    const { phone_check: status = 'PASSED' } = customer.application;
    if (status === 'PASSED') customer.checks.phone_status = 1;
    return success({ status });
  },
  'POST /api/v1/compliance/bank_card/verify': ({ body }, session) => {
    // A card number starting with 0 is turned down before the customer is looked up, so
    // bank_card_status keeps its earlier value.
    if ((body as Body).card_no?.startsWith('0')) return success({ status: 'REJECTED' });
    const customer = currentCustomer(session);
    if (customer) customer.checks.bank_card_status = 1;
    return success({ status: 'PASSED' });
  },
  'GET /api/v1/verification/status': (_, session) =>
    success({ verification_status: 0, ...currentCustomer(session)?.checks }),
  /** From the preview itself: the applicant has shown the face. */
  'POST /face': ({ body }, session) => {
    const customer = customerWith(session, body);
    if (customer) customer.checks.face_status = 1;
    return success();
  },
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
