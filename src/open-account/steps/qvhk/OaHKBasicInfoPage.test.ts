/*
 * Checks which fields the Hong Kong identity step shows, which identity numbers it accepts, and
 * what follows when a submitted application is corrected. `open` starts the step with enough
 * shared state to need no loading, and the tests add their own answers or session state to it.
 * `correct` goes further and moves on from the step, with a mocked identity check, to see what
 * becomes of the tax residence and the tax number.
 */
import { expect, test, vi } from 'vitest';
import { success } from '../../../common/result.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { countries } from '../../model/loaded/country-model.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { userInfo } from '../../model/loaded/user-info-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { OverseaIdTypeModel } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { taxAnswer } from '../../model/tax-answer.ts';
import { checkBaseInfo } from '../../service/identity-operations.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaHKBasicInfoPage from './OaHKBasicInfoPage.tsx';

// Replaces the operations with empty mocks, so `correct` must give `checkBaseInfo` a successful
// result before it calls `next`.
vi.mock('../../service/identity-operations.ts');

const permit = { id_type: 'residence_permit_ids', name: 'Permit' };
/**
 * The given answers win over the defaults, so a test can replace the permit with another document.
 */
const open = (answers: Answers = {}, prepare = () => {}) =>
  openStep(
    OaHKBasicInfoPage,
    { license: 'QVHK', oversea1_id_type_model: permit, ...answers },
    () => {
      // With the user information marked as requested and document types present, `loads` has
      // nothing to fetch.
      userInfo.isRequest = true;
      session.idTypes = [
        OverseaIdTypeModel({ id_type: 'national_ids' }),
        OverseaIdTypeModel(permit),
      ];
      // Runs last, so that a test can override the state set above.
      prepare();
    },
  );

const travel = ['travel_document_number', 'travel_document_expired_date'];
test.each<[who: string, answers: Answers, isAsked: boolean]>([
  ['has delivered it', {}, true],
  ['puts it off', { HK_SKIP_UPLOAD_TRAVEL_DOCUMENT: true }, false],
  ['shows an identity card', { oversea1_id_type_model: { id_type: 'national_ids' } }, false],
])('who %s is asked for the travel document: %s', async (_, answers, isAsked) => {
  const step = await open({ OCR_UPLOAD_TRAVEL_DOCUMENT_URL1: '/1', ...answers });
  expect(travel.map(key => step.keys().includes(key))).toEqual([isAsked, isAsked]);
});

test('a passport expires, whatever was ticked for the document before', async () => {
  const step = await open({
    OCR_UPLOAD_TRAVEL_DOCUMENT_URL1: '/1',
    HK_TRAVEL_DOCUMENT_TYPE: { id_type: 'passport_ids' },
    oversea1_id_long_time_valid: true,
  });
  expect(step.keys()).toContain('travel_document_expired_date');
  expect(getFormField('oversea1_id_long_time_valid')).toBe(null);
});

test('an identity number has its brackets, unless it is the masked one of a submitted application', async () => {
  const refusal = 'Please enter the correct ID number.eg: X123456(A)';
  const step = await open({}, () => {
    session.isContinueStatus = true;
    customerInfo.data = { mask_id_no: '******(7)' };
  });
  const complaint = (number: string | null) => step.complaint('oversea1_id_number', number);
  // One or two letters, six digits, and a digit or letter in plain or full-width brackets. The
  // last one is the mask itself.
  for (const good of ['A123456(7)', 'AB987654(A)', 'Z654321（9）', '******(7)'])
    expect(complaint(good)).toBe('');
  // In turn: no brackets, no letter, three letters, an empty text, and a mask with one star too
  // few.
  for (const bad of ['A1234567', '123456(7)', 'ABC123456(7)', '', '*****(7)'])
    expect(complaint(bad)).toBe(refusal);
  // Null stands for a field without an answer and gets the request to enter a number, while the
  // empty string above gets the refusal of its form.
  expect(complaint(null)).toMatch(/^Please/);
});

test('a document of another type has a number of any form', async () => {
  const step = await open({ oversea1_id_type_model: { id_type: 'other_ids', name: 'Card' } });
  expect(step.complaint('oversea1_id_number', 'C-12/345')).toBe('');
  expect(step.complaint('oversea1_id_number', '')).toContain('Please input Card');
});

/** Corrects the identity number of a submitted application. */
async function correct(answers: Answers) {
  vi.mocked(checkBaseInfo).mockResolvedValue(success());
  const person = {
    ...{ chinese_name: 'A', chinese_first_name: 'B', chinese_last_name: 'C' },
    ...{ oversea1_gender: { server: 0 }, oversea1_birthday: { server: '1990-01-31' } },
    oversea1_id_number: 'A123465(7)',
  };
  const step = await open({ ...person, ...answers }, () => {
    session.isContinueStatus = true;
    customerInfo.data = { mask_id_no: '******(7)' };
    countries.list = [{ country_code: 'HKG', country: 'Hong Kong' } as never];
  });
  await step.next();
}

test('who corrects a permit to an identity card corrects the tax residence, too', async () => {
  const card = OverseaIdTypeModel({ id_type: 'national_ids' });
  await correct({ oversea1_id_type_model: card, tax_country: { country_code: 'JPN' } });
  await expect.poll(() => getFormField('tax_country')?.country_code).toBe('HKG');
  expect(getFormField('unsent_corrections')).toContain('tax_country');
});

// The old tax number fits the mask ******(7) and is replaced by the corrected identity number.
// BR12345 doesn't fit it, so it isn't taken for the old identity number and stays.
test.each([
  ['A123456(7)', 'A123465(7)'],
  ['BR12345', 'BR12345'],
])(
  'with a corrected identity number the tax number %s becomes %s',
  async (tax_number, expected) => {
    await correct({ tax_country: { country_code: 'HKG' }, tax_number });
    await expect.poll(() => taxAnswer().number, { timeout: 30_000 }).toBe(expected);
  },
);

// A mark in `MISSING_PICTURE_ID` lets the change of type clear the pictures at once. Without it
// the address stays, as `typeChanged` returns early for a submitted application.
test.each([
  ['lacks', {}, null],
  ['has', null, '/1'],
])('another type drops pictures that the server %s', async (_, mark, address) => {
  const answers = { MISSING_PICTURE_ID: mark, OCR_UPLOAD_DOCUMENT_URL1: '/1' };
  const step = await open(answers, () => {
    session.isContinueStatus = true;
  });
  const picker = step.item('oversea1_id_type_model') as FormItemPicker;
  picker.onChanged?.(session.idTypes[0]!);
  expect(getFormField('OCR_UPLOAD_DOCUMENT_URL1')).toBe(address);
});
