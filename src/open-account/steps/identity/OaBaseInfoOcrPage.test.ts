/*
 * Opens the page with the answers of a Singapore applicant whose passport was read, and checks
 * which rows are locked, which are asked for and what a change of document does to them. The
 * helper open merges a test's own answers over those of person and fills the offered document
 * types. texts then reads the values shown in the rows.
 */
import { expect, test, vi } from 'vitest';
import { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { OverseaIdTypeModel } from '../../model/option-values.ts';
import { saveRecognisedDocument } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { openStep } from '../../testing/open-step.ts';
import OaBaseInfoOcrPage from './OaBaseInfoOcrPage.tsx';

// Vitest hoists this call above the imports, so the page already gets the mocked module.
vi.mock('../../model/track.ts');

const type = (id_type: string) => OverseaIdTypeModel({ id_type, name: id_type });
const [card, passport] = [type('national_ids'), type('passport_ids')];
const country = (country_code: string) => ({ country_code, country: country_code });
const person = {
  ...{ open_account_type: 'bs', oversea1_issue_country: country('SGP') },
  ...{ country: country('SGP'), live_country: country('SGP'), tax_country: country('SGP') },
  ...{ oversea1_id_type_model: passport, oversea1_id_number: 'P1', oversea1_first_name: 'AH KOW' },
  ...{ oversea1_last_name: 'TAN', oversea1_gender: { server: 1 } },
  oversea1_birthday: { value: '1990/01/31', server: '1990-01-31' },
  oversea1_id_valid_date: { value: '2035/01/31', server: '2035-01-31' },
};
const open = (answers: object) =>
  openStep(OaBaseInfoOcrPage, { license: 'QVSG', ...person, ...answers }, () => {
    session.idTypes = [passport, card];
  });
type Opened = Awaited<ReturnType<typeof open>>;
/**
 * Gives undefined for a row that is not there, but null for a row without an answer.
 */
const texts = (step: Opened, ...keys: string[]) => keys.map(key => step.item(key)?.value);

test('shows what was read, to be mended after "Edit"', async () => {
  const step = await open({});
  expect(
    texts(
      ...[step, 'oversea1_first_name', 'oversea1_last_name', 'oversea1_gender'],
      ...['oversea1_birthday', 'oversea1_id_number', 'oversea1_id_valid_date'],
    ),
  ).toEqual(['AH KOW', 'TAN', 'Female', '1990/01/31', 'P1', '2035/01/31']);
  expect(step.item('oversea1_id_number')).toMatchObject({ enabled: false });
  // The cast is needed because the general item type does not offer onClickDesc.
  (step.item('ocrEdit') as unknown as { onClickDesc(): void }).onClickDesc();
  // The row is fetched again after the click, and enabled may be absent from it as well as true.
  expect(step.item('oversea1_id_number')).not.toMatchObject({ enabled: false });
});

test('a passport that was read without its expiry date has it asked for', async () => {
  // The mark for lasting validity is set too, and still the passport's date must be asked for.
  const step = await open({ oversea1_id_valid_date: null, oversea1_id_long_time_valid: true });
  expect(step.item('oversea1_id_valid_date')).toMatchObject({ onPick: expect.any(Function) });
  expect(step.complaint('oversea1_id_valid_date')).toContain('Please select');
});

test('a Chinese sees all three names, and has to have them', async () => {
  const step = await open({
    country: country('CHN'),
    chinese_name: '李雷',
    chinese_last_name: 'LEI',
  });
  // The null shows that the row is there and empty.
  expect(texts(step, 'chinese_name', 'chinese_first_name', 'chinese_last_name')).toEqual([
    '李雷',
    null,
    'LEI',
  ]);
  // The key chinese_first_name holds the surname, as the complaint shows.
  expect(step.complaint('chinese_first_name')).toContain('Surname');
});

test('another type of document has another number, and the photographed one its own again', async () => {
  const step = await open({});
  // Stores a reading that the page can recall when the passport is chosen again.
  saveRecognisedDocument(
    OCRUserInfo({ id_type: 'passport_ids', id_no: 'P1', valid_date_end: '2035-01-31' }),
  );
  const number = () => texts(step, 'oversea1_id_number', 'oversea1_id_valid_date');
  step.answer('oversea1_id_type_model', card);
  expect(number()).toEqual([null, null]);
  expect(step.item('oversea1_id_number')).not.toMatchObject({ enabled: false });
  step.answer('oversea1_id_number', 'S1');
  step.answer('oversea1_id_type_model', passport);
  // S1 is gone and the reading is back. The date is an object here, while the locked row of the
  // first test shows plain text.
  expect(number()).toMatchObject(['P1', { value: '2035/01/31' }]);
});
