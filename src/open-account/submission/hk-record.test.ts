import { beforeEach, expect, test } from 'vitest';
import { hongKong } from '../../../preview/back-end/open-account/held-applications.ts';
import { updateCommonConfiguration } from '../../common/common-model.ts';
import { CommonConfiguration } from '../../platform/host-records.ts';
import { loadTexts } from '../../strings/text.ts';
import { correctedPages } from '../flow/resume.ts';
import type { AnswerKey } from '../model/answers.ts';
import { setCountryList } from '../model/loaded/country-model.ts';
import { customerInfo, setCustomerInfo } from '../model/loaded/customer-info-model.ts';
import { correctionsSent, forgetForm, getFormField, saveFormField } from '../model/oa-model.ts';
import {
  CountryInfo,
  IndustryInfo,
  OverseaIdTypeModel,
  option,
  TradeProduct,
} from '../model/option-values.ts';
import { lastPageKey, restoreForm, saveFormMapToFile } from '../model/saved-application.ts';
import { session } from '../model/session.ts';
import { pictureFields } from '../model/stored-pictures.ts';
import { crsPreview, hkSubmitData } from './hk-submission.ts';
import { saveLocalFormData } from './restore-customer.ts';

const { id_no, id_no2, ...held } = hongKong;
const customer = { ...held, mask_id_no: '******(7)', mask_id_no2: '*****5678' };

/** The page starts anew, and asks the server. */
async function restore(record: Record<string, unknown>) {
  forgetForm();
  await restoreForm();
  updateCommonConfiguration(CommonConfiguration({ lang: 'en_US' }));
  await loadTexts('open-account', 'steps', 'qvhk');
  const items = ['CHN', 'HKG', 'SGP'].map(country_code => CountryInfo({ country_code }));
  setCountryList([{ items }, { items }]);
  setCustomerInfo(record);
  saveLocalFormData();
}

/** What the pages ask again, since the server's record does not fill it. */
function answerTheRest() {
  session.isContinueStatus = true;
  saveFormField('license', 'QVHK');
  session.tradeProducts = [['stk_perm', 'stk_short'], ['opt_perm'], ['fund_perm']].map(
    perm_fields => TradeProduct({ perm_fields }),
  );
  saveFormField('oversea1_id_type_model', OverseaIdTypeModel({ id_type: 'residence_permit_ids' }));
  saveFormField('HK_TRAVEL_DOCUMENT_TYPE', OverseaIdTypeModel({ id_type: 'passport_ids' }));
  saveFormField('travel_document_number', customer.mask_id_no2);
  saveFormField('travel_document_expired_date', option('2031/05/20', '2031-05-20'));
  saveFormField('agreement_ids', held.agreement_ids);
}

beforeEach(() => {
  localStorage.clear();
  return restore(customer);
});

const atWork = { additional_source_income: undefined, source_type_desc_other: undefined };
const company = { company: 'Clay Ltd', work_address: '1 Pedder Street' };

test.each([
  ['Employed (full-time)', { ...atWork, job: 0, business: 4, career: 1002, ...company }],
  [
    'Self-employed with company',
    { ...atWork, job: 1, business: 30, business_other: 'Pottery', ...company },
  ],
  [
    'Self-employed without company',
    { ...atWork, job: 7, business: 4, business_description: 'Vases' },
  ],
  ['Retired', { job: 3 }],
  ['Housewife (husband)', { job: 4 }],
  ['Unemployed', { job: 5 }],
  ['Others', { ...atWork, job: 100, job_other: 'Volunteer' }],
])('an application that the server holds goes back as it came: %s', async (status, work) => {
  await restore({ ...customer, ...work });
  expect(getFormField('employment_status')?.value).toBe(status);
  answerTheRest();
  const sent = JSON.parse(JSON.stringify(hkSubmitData({ isModify: true })));
  // the numbers are unchanged, and the other side sees them masked
  expect(sent).toEqual({ ...held, ...work, stk_short: 1 });
});

test('a correction takes back what was given up, since the server keeps what it is not told', () => {
  answerTheRest();
  saveFormField('stk_perm', false);
  saveFormField('opt_perm', true);
  saveFormField('opt_trade_year', option('', 22));
  saveFormField('tax_country', CountryInfo({ country_code: 'CHN' }));
  saveFormField('tax_number_switch', false);
  saveFormField('no_tax_reason', option('', 'other'));
  saveFormField('no_tax_reason_description', 'Lost');
  saveFormField('employment_status', { value: 'Student', server: 2 });
  saveFormField('HK_INVEST_TARGET_OTHER', null);
  expect(hkSubmitData({ isModify: true })).toMatchObject({
    ...{ stk_perm: 0, stk_short: 0, opt_perm: 1, opt_trade_year: 22 },
    ...{ tax_identification_number: '', tax_identification_reason: 'other' },
    tax_identification_description: 'Lost',
    ...{ additional_source_income: '', source_type_desc_other: '', invest_target_other: '' },
  });
  session.isContinueStatus = false;
  expect(hkSubmitData()).not.toHaveProperty('tax_identification_number');
});

test('a number that was cleared with its document, and not typed again, stays with the server', () => {
  answerTheRest();
  saveFormField('oversea1_id_type_model', null);
  expect(hkSubmitData({ isModify: true }).id_no).toBeUndefined();
});

test('without a record no masked number replaces the real one, and no picture is erased', () => {
  answerTheRest();
  Object.assign(customerInfo, { data: {}, idType: null });
  const changes = hkSubmitData({ isModify: true });
  expect([changes.id_no2, changes.pic_id_card]).toEqual([undefined, undefined]);
});

test('a cash account gives up the products that only margin offers', () => {
  answerTheRest();
  saveFormField('account_capability', 'CASH');
  session.tradeProducts = [TradeProduct({ perm_fields: ['opt_perm'] })];
  expect(hkSubmitData({ isModify: true })).toMatchObject({ stk_perm: 0 });
});

test('corrections outlast the end of the page until they are sent', async () => {
  answerTheRest();
  saveFormField('customer_id', '700001');
  saveFormField('home_flat', '9');
  saveFormField('employment_business', IndustryInfo({ code: 3 }));
  saveFormField('tax_country', CountryInfo({ country_code: 'CHN' }));
  saveFormField(lastPageKey(), 'OaHKAddressInfoPage');
  await saveFormMapToFile();
  await restore(customer);
  expect(correctedPages()).toEqual(['OaHKBasicInfoPage', 'OaHKAddressInfoPage']);
  const answers = () =>
    (['home_flat', 'home_floor', 'tax_number'] as const).map(key => getFormField(key));
  expect(answers()).toEqual(['9', '12', null]);
  expect(getFormField('tax_country')?.country_code).toBe('CHN');
  correctionsSent();
  saveLocalFormData();
  expect(answers()).toEqual(['3', '12', 'A123456(7)']);
  expect(correctedPages()).toEqual([]);
});

test('what the form shows of it', () => {
  const form = {
    ...{ chinese_name: '陳大文', chinese_first_name: 'CHAN', chinese_last_name: 'TAI MAN' },
    employment_income_source: [
      { index: 14, percent: 60, name: 'Savings', description: '' },
      { index: 10, percent: 40, name: 'Other', description: 'Rent' },
    ],
    HK_INVEST_TARGET: [0, 4],
    ...{ HK_ASSET_ITEM_OTHER: 'A boat', source_wealth1_other: 'A prize' },
    tax_number: 'A123456(7)',
    HK_COMPLIANCE_DISCLOSURE1_NAME: 'Chan Siu Ming',
    HK_COMPLIANCE_DISCLOSURE2_NAME: 'Chan Ka Yan',
    HK_COMPLIANCE_DISCLOSURE2_COMPANY_NAME: 'Harbour Bank',
    HK_COMPLIANCE_DISCLOSURE2_POSITION: 'Teller',
    HK_COMPLIANCE_DISCLOSURE2_RELATIONSHIP: 'Daughter',
    HK_COMPLIANCE_DISCLOSURE8_ACCOUNT_NAME: 'Lee Mei',
  };
  const shown = Object.keys(form).map(key => [key, getFormField(key as AnswerKey)]);
  expect(Object.fromEntries(shown)).toMatchObject(form);
});

test('what its tax self-certification says', () => {
  const [china, singapore] = held.crs_items;
  expect(crsPreview()).toEqual({
    ...{ real_name: '陳大文', first_name: 'TAI MAN', last_name: 'CHAN', birthday: '1990-01-31' },
    id_no: customer.mask_id_no,
    home_detail: 'Flat 3 Floor 12 Block A Harbour House 1 Hennessy Road',
    ...{ tax_residence_country: 'HKG', tax_identification_number: 'A123456(7)' },
    crs_items: [china, { ...singapore, tax_identification_number: '' }],
  });
});

test.each([
  [1, '1 Pedder Street'],
  [2, null],
])('the address of the company is restored for job %i: %s', async (job, expected) => {
  await restore({ ...customer, job, work_address: '1 Pedder Street' });
  expect(getFormField('work_detail')).toBe(expected);
});

test('a new application brings its pictures unless they were put off', () => {
  answerTheRest();
  session.isContinueStatus = false;
  saveFormField('HK_OTHER_TAX_COUNTRY_COUNT', 0);
  saveFormField('OCR_UPLOAD_DOCUMENT_URL1', '/1');
  saveFormField('OCR_UPLOAD_TRAVEL_DOCUMENT_URL1', '/2');
  saveFormField('oversea1_id_number', 'A1234567');
  saveFormField('account_capability', 'CASH');
  const first = hkSubmitData();
  expect(first).toMatchObject({ pic_id_card: '/1', pic_id_card2: '/2', id_no: 'A1234567' });
  expect(first).toMatchObject({ id_no2: '*****5678', id_expire_date2: '2031-05-20' });
  expect(first).toMatchObject({ pic_id_other: null, pic_id_other2: null });
  expect(first).not.toHaveProperty('crs_items');
  expect(Object.keys(first.regulatory_questionnaire as object).join('')).toBe('ABCDEFG');
  const own = ['pic_id_card', 'pic_id_card2', 'id_type2', 'id_no2', 'id_expire_date2'];
  const sent = () => own.filter(key => Object.hasOwn(hkSubmitData(), key));
  saveFormField('HK_SKIP_UPLOAD_TRAVEL_DOCUMENT', true);
  expect(sent()).toEqual(['pic_id_card', 'id_type2']);
  saveFormField('HK_SKIP_UPLOAD_TRAVEL_DOCUMENT', null);
  saveFormField('HK_SKIP_UPLOAD_ID_DOCUMENT', true);
  expect(sent()).toEqual([]);
  saveFormField('HK_SKIP_UPLOAD_ID_DOCUMENT', null);
  saveFormField('oversea1_id_type_model', OverseaIdTypeModel({ id_type: 'national_ids' }));
  expect(sent()).toEqual(['pic_id_card']);
});

test.each([
  [1, null],
  [2, '/2'],
])('the back of a document with %i sides: %s', (sides, pic_id_other) => {
  saveFormField('oversea1_id_type_model', OverseaIdTypeModel({ id_type: 'national_ids', sides }));
  saveFormField('OCR_UPLOAD_DOCUMENT_URL2', '/2');
  expect(pictureFields('identity')).toMatchObject({ pic_id_other });
});

test('what was not asked is not sent', () => {
  answerTheRest();
  saveFormField('HK_DERIVATIVES_EXPERIENCE', null);
  saveFormField('employment_status', { value: 'Student', server: 2 });
  saveFormField('employment_cpy_name', 'left over');
  const sent = JSON.parse(JSON.stringify(hkSubmitData()));
  for (const key of [
    ...['company', 'work_address', 'career', 'business', 'additional_source_income'],
    'derivatives_experience',
  ])
    expect(sent).not.toHaveProperty(key);
});

test('a missing answer ends the submission with words for the applicant', () => {
  answerTheRest();
  saveFormField('net_asset', null);
  expect(() => hkSubmitData()).toThrow('Please select Total Net Asset (in HKD)');
});

test('a broken record leaves its fields unset and stops nothing', async () => {
  const broken = Object.fromEntries(Object.keys(customer).map(key => [key, { broken: true }]));
  await restore({ ...broken, license: 'QVHK', legal_residence_country: 'HKG', job: 2 });
  expect(getFormField('employment_status')?.server).toBe(2);
  const fields = [
    'oversea1_birthday',
    'HK_ASSET_ITEM',
    'home_street',
    'account_capability',
  ] as const;
  expect(fields.map(field => getFormField(field))).toEqual([null, null, null, null]);
});
