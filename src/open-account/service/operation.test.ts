/*
 * Tests the operations from the call to the stored result, with only the HTTP request and the host
 * replaced. `server` lines up the answers, an operation is called, and `calls` shows which
 * requests went out. Envelope, token renewal, readers and model are the real ones, so a test can
 * also look at the form and the session afterwards. The form and the configuration are set anew
 * before each test.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { updateCommonConfiguration } from '../../common/common-model.ts';
import { type HttpRequest, request } from '../../common/http-client.ts';
import { HttpError } from '../../common/http-error.ts';
import { CommonConfiguration } from '../../platform/host-records.ts';
import { flushLogLines } from '../../platform/log-lines.ts';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { loadTexts, t } from '../../strings/text.ts';
import { isHavePhoneInfo, setUserInfoData } from '../model/loaded/user-info-model.ts';
import { forgetForm, getFormField, saveFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import {
  getAccountProcess,
  getCustomerInfo,
  openAccount,
  uploadPicWithData,
  uploadPicWithPhoto,
} from './application-operations.ts';
import { getCustomerImageWithPath } from './customer-file.ts';
import {
  checkBaseInfo,
  checkEmail,
  getSingPassInfo,
  getVerificationStatus,
} from './identity-operations.ts';
import { getAvailableCertificateTypes } from './reference-operations.ts';
import { getCountryList, getUserInfo } from './start-operations.ts';

// Vitest moves this call above the imports, so the operations get the fake `request` as well.
vi.mock('../../common/http-client.ts', () => ({ request: vi.fn() }));
const sent = vi.mocked(request);
/** What the server says, one answer after the other; the last one again and again. */
function server(...answers: unknown[]) {
  // Also forgets the recorded requests: `calls` counts from the latest `server`, which lets one
  // test play several scenes.
  sent.mockReset();
  sent.mockImplementation(async () => {
    // The last answer is never taken out. With two answers, the first request gets the first one,
    // and the second and all later ones get the second.
    const body = answers.length > 1 ? answers.shift() : answers[0];
    // An Error in the list stands for a request that fails; anything else comes back as the body
    // of a 200.
    if (body instanceof Error) throw body;
    return { status: 200, statusText: 'OK', body };
  });
}
const calls = () => sent.mock.calls.map(([call]) => call as HttpRequest);
const refused = (error_code: number) => ({ is_succ: false, data: { error_code } });
/**
 * The error of a request whose answer had a bad status. It carries the body, in which a refusal
 * may still be found.
 */
const status = (code: number, statusText: string, body: unknown) =>
  new HttpError('status', 'status', { status: code, statusText, body });

const settings = (values: object) =>
  CommonConfiguration({ lang: 'en_US', isTest: true, ...values });
let host: ReturnType<typeof simulatedHost>;

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  forgetForm();
  // Starts from zero for each test, so the first renewed token is "fresh1" and a second would be
  // "fresh2". That makes a renewal visible in the headers.
  let tokens = 0;
  host = simulatedHost({
    getCommonConfiguration: () => JSON.stringify(settings({ tradeToken: `fresh${++tokens}` })),
    getHostNameByKey: (key: string) => `https://${key.toLowerCase()}.test`,
    closeFlutterPage: true,
    postException: null,
  });
  // The license here differs from the "QVHK" that some tests save in the form, so they can tell
  // which of the two was used.
  updateCommonConfiguration(settings({ accessToken: 'old', tradeToken: 'trade', license: 'QVAU' }));
  await loadTexts('common');
});

// no line is written after the tests, when there is no window any more
afterAll(flushLogLines);

test('a request carries the trade token and the license of the application', async () => {
  // The form wins over the "QVAU" of the configuration, in the host name as well as in the query.
  saveFormField('license', 'QVHK');
  server({ is_succ: true });
  await checkBaseInfo({ idNo: '1', idType: 'passport_ids', accountType: 'bs' });
  expect(calls()).toMatchObject([
    {
      url: 'https://customer.qvhk.test/api/v1/checkinfo',
      query: { edition: '', region: '', license: 'QVHK', lang: 'en_US' },
      headers: { TradeToken: 'trade' },
      encrypt: true,
    },
  ]);
  // Compared as text, because the optional fields must be absent from the JSON and not sent as
  // null.
  expect(JSON.stringify(calls()[0]!.body)).toBe(
    '{"id_no":"1","id_type":"passport_ids","account_type":"bs"}',
  );
});

/**
 * A function, because the table below is built when the module loads, while the texts only come
 * with `beforeEach`. The expected results are functions for the same reason, and because `failed`
 * is declared further down.
 */
const network = () => t('networkErrorPleaseCheck');
// Each row holds a name, what the server does and the expected part of the result. A refusal keeps
// its own code and words, even with a bad status. A bad status without an envelope gives its
// status text, here "Bad Gateway". An answer that can't be read gives the network message, and a
// body that claims success doesn't rescue a status of 500.
test.each<[string, unknown, () => object]>([
  ['data', { is_succ: true, data: { valid: true } }, () => ({ data: { valid: true } })],
  ['no envelope', { valid: true }, () => ({ data: { valid: true } })],
  ['JSON that calls itself text', '{"is_succ": true, "data": null}', () => ({ data: null })],
  [
    'refusal',
    { is_succ: false, data: { error_code: 20001, error_description: 'x' } },
    () => failed('x', 20001),
  ],
  ['refusal without a word', { is_succ: false }, () => failed('')],
  ['refusal with a status', status(400, 'Bad', refused(7)), () => failed('', 7)],
  [
    'success with a bad status',
    status(500, '', { is_succ: true, data: {} }),
    () => failed(network()),
  ],
  ['gateway', status(502, 'Bad Gateway', '<html>'), () => failed('Bad Gateway')],
  ['dead line', new HttpError('network', 'x'), () => failed(network())],
  ['nonsense', 'OK', () => failed(network())],
  ['wrong type', { is_succ: true, data: { valid: 'maybe' } }, () => failed(network())],
  ['wrong shape', { is_succ: true, data: 7 }, () => failed(network())],
])('every answer ends in a result: %s', async (_, answer, result) => {
  server(answer);
  expect(await checkEmail('a@b.c')).toMatchObject(result());
});
/**
 * The code is -1 unless the server named one, as in `refusal`, which falls back to -1 for a code
 * that is no integer.
 */
const failed = (message: string, code = -1) => ({ isSuccess: false, code, message, detail: '' });

test('a refused token is renewed and the request made again, but not forever', async () => {
  // The first answer refuses the token, the second accepts the renewed one. The numeric
  // `customer_id` is read as text, hence '7'.
  server(refused(10502), { is_succ: true, data: { customer_id: 7 } });
  expect(await openAccount({})).toMatchObject({ data: { customer_id: '7' } });
  expect(calls().map(({ headers }) => headers?.TradeToken)).toEqual(['trade', 'fresh1']);

  // A 401 for every request: one repeat with a new token, then the failure is returned, so two
  // requests in all.
  server(status(401, 'Unauthorized', null));
  expect((await openAccount({})).isSuccess).toBe(false);
  expect(calls()).toHaveLength(2);

  // With this code the user is logged out. A new token wouldn't help, so there is no repeat, and
  // the page is closed.
  server(status(401, 'Unauthorized', refused(10504)));
  expect((await openAccount({})).isSuccess).toBe(false);
  expect(calls()).toHaveLength(1);
  // Polled, because the operation returns its result without waiting for the page to close, which
  // comes after the pending save.
  await expect.poll(() => host.sent('closeFlutterPage')).toHaveLength(1);
});

test('a picture of the customer comes with the new token', async () => {
  const picture = new Uint8Array([1, 2]);
  server(status(401, 'Unauthorized', null), picture);
  // `toBe` asks for the very same array: the bytes pass through without being copied or parsed.
  expect(await getCustomerImageWithPath('/1')).toBe(picture);
  expect(calls()).toHaveLength(2);
});

test('an upload carries its file, after the submission with its customer', async () => {
  const picture = new Uint8Array([1, 2]);
  server({ is_succ: true, data: { url: '/1' } });
  // Stands for a submitted application; the upload sends this number along as `compose_id`.
  saveFormField('customer_id', '7');
  await uploadPicWithData(picture, { isPdf: true });
  await uploadPicWithPhoto(picture);
  const [first, second] = calls().map(({ body }) => body as FormData);
  const file = first!.get('file') as File;
  expect([file.name, file.type, file.size]).toEqual(['file.pdf', 'application/pdf', 2]);
  expect(second!.get('compose_id')).toBe('7');
});

// An empty address counts as a missing one, though the server reported success.
test.each([{}, { url: '' }])('an upload without an address has failed: %j', async data => {
  server({ is_succ: true, data });
  expect((await uploadPicWithPhoto(new Uint8Array())).isSuccess).toBe(false);
});

test('MyInfo data fill the form and tell what is missing', async () => {
  // An empty `home_detail` and a postal code that isn't there both count as missing; the expiry
  // date is given, so its flag stays false.
  server({ is_succ: true, data: { id_no: 'M1', home_detail: '', pass_expiry_date: '2030-01-31' } });
  await getSingPassInfo();
  // The form keeps two spellings of the date: one with slashes as the value, and the server's own.
  expect(getFormField('my_info_expiry_date')).toEqual({
    value: '2030/01/31',
    server: '2030-01-31',
  });
  const { isEpMyInfo, isNullMyInfoAddress, isNullMyInfoPostal, isNullMyInfoExpiryDate } = session;
  expect([isEpMyInfo, isNullMyInfoAddress, isNullMyInfoPostal, isNullMyInfoExpiryDate]).toEqual([
    true,
    true,
    true,
    false,
  ]);
});

test('a success without the data that the caller needs is a failure', async () => {
  server({ is_succ: true });
  expect(await getCountryList()).toMatchObject(failed(t('noData')));
  // A list with nothing but null counts as no data. Under the first license that is accepted;
  // after the switch to "QVHK" the same answer is a failure.
  const noTypes = { is_succ: true, data: [null] };
  server(noTypes, noTypes);
  expect((await getAvailableCertificateTypes()).isSuccess).toBe(true);
  saveFormField('license', 'QVHK');
  expect(await getAvailableCertificateTypes()).toMatchObject(failed(t('noData')));
});

test('a server that has nothing to tell holds nobody up, and what is known stays', async () => {
  // The null answer below must not wipe out this phone number.
  setUserInfoData({ phone: '21123456', tel_code: '64', email: null });
  server({ is_succ: true, data: null });
  const operations = [getVerificationStatus, getUserInfo, getCustomerInfo];
  for (const ask of [() => getAccountProcess('7'), ...operations])
    expect((await ask()).isSuccess).toBe(true);
  expect(isHavePhoneInfo()).toBe(true);
});

test('the types of a second document do not touch those of the first', async () => {
  // The first answer has one usable type beside a null, the second has none.
  server({ is_succ: true, data: [null, { id_type: 'passport_ids' }] }, { is_succ: true, data: [] });
  await getAvailableCertificateTypes({ isSecondID: true, issueCountry: 'NZL' });
  expect(calls()[0]!.query).toMatchObject({ issue_country: 'NZL', category: 'id_type2' });
  // One type in the second list, none in the first: the null was dropped and `isSecondID` chose
  // the list.
  expect([session.idTypes, session.secondIdTypes.length]).toEqual([[], 1]);
  // An empty answer replaces the earlier types instead of leaving them.
  await getAvailableCertificateTypes({ isSecondID: true });
  expect(session.secondIdTypes).toEqual([]);
});
