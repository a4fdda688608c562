/*
 * Checks how photographs of an identity document end up as form answers, with toasts, tracking,
 * uploads and recognition replaced by mocks. Typically a test queues a recognition reply with
 * `read`, and `photograph` then fills the form, hands over the front and waits for the reading.
 * After that the form fields, `session` and `mismatch` are compared. The reply has to be queued
 * before the last needed side is taken, because accepting that side starts the reading. Form and
 * session are shared by the tests, so they are set up anew before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { failure } from '../../../common/result.ts';
import { loadTexts } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { forgetForm, getFormField, saveFormField } from '../../model/oa-model.ts';
import { OverseaIdTypeModel } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { getOCRResult } from '../../service/identity-operations.ts';
import { type Answers, fillForm } from '../../testing/fill-form.ts';
import { followPictures, uploadedDocument } from './uploaded-document.ts';

// `vi.mock` is hoisted above the imports, so `uploaded-document.ts` gets the mocks too. The
// functions of these three modules return undefined until a test queues an answer.
vi.mock('../../../ui/toast.ts');
vi.mock('../../model/track.ts');
vi.mock('../../service/identity-operations.ts');
// The fake upload makes the URL from the fourth byte: `picture(2)` is stored as `/2`, which shows
// later which picture went where. It is a plain function and no `vi.fn`, so `vi.resetAllMocks`
// leaves it working.
vi.mock('../../service/application-operations.ts', () => ({
  uploadPicWithData: async ([, , , name]: Uint8Array) => ({
    isSuccess: true,
    data: { url: `/${name}` },
  }),
}));

/**
 * `sides` decides when reading starts: the passport with one side is read after the first picture,
 * the card with two waits for its back.
 */
const type = (id_type: string, sides = 1) => OverseaIdTypeModel({ id_type, name: id_type, sides });
const passport = type('passport_ids');
const card = type('national_ids', 2);
/**
 * The reply's type equals the passport that `photograph` chooses, so no mismatch arises unless a
 * test overrides `id_type`.
 */
const person = {
  ...{ id_type: 'passport_ids', issue_country_code: 'SGP', id_no: 'P1', gender: 1 },
  ...{ birthday: '1990-01-31', valid_date_end: '2035-01-31' },
  ...{ first_name: 'AH KOW', last_name: 'TAN', home_detail: '1 Raffles Place' },
};
/**
 * Answers one call only. A test that reads twice has to queue twice.
 */
const read = (more: object = {}) =>
  vi
    .mocked(getOCRResult)
    .mockResolvedValueOnce({ isSuccess: true, data: OCRUserInfo({ ...person, ...more }) });
/**
 * Only the last byte differs between pictures, and the fake upload turns it into the URL.
 */
const picture = (name: number) => new Uint8Array([0xff, 0xd8, 0xff, name]);

/**
 * `answers` are spread last and so override the Singaporean with a passport. If a two-sided card
 * is chosen and no back is stored, this returns without anything having been recognised.
 */
async function photograph(answers: Answers = {}) {
  fillForm({
    ...{ license: 'QVSG', country: { country_code: 'SGP' }, live_country: { country_code: 'SGP' } },
    ...{ oversea1_issue_country: { country_code: 'SGP' }, oversea1_id_type_model: passport },
    ...answers,
  });
  const document = uploadedDocument({ signal: new AbortController().signal });
  await document.slots[0]!.take(picture(1));
  // `reading` is null until a picture is accepted, so it can be awaited only after `take`.
  await document.reading;
  return document;
}

// Resetting the mocks also drops queued replies, so one that a test left over can't answer the
// next. `session.idTypes` is the list of offered types against which a reading is matched.
beforeEach(async () => {
  forgetForm();
  vi.resetAllMocks();
  await loadTexts('common', 'open-account', 'steps');
  session.idTypes = [passport, card];
});

// Each row gives the reply's changes, the answers before and the fields expected afterwards. An
// end date clears the tick for unlimited validity, while `-1` sets the tick and clears the date.
// The Chinese row expects the surname LI in `chinese_first_name`. In the last row the applicant
// lives in NZL with a document from SGP, and the address stays empty.
test.each<[who: string, reading: object, before: Answers, filled: Answers]>([
  [
    'a Singaporean',
    {},
    { oversea1_id_long_time_valid: true },
    {
      ...{ oversea1_id_number: 'P1', oversea1_first_name: 'AH KOW', oversea1_last_name: 'TAN' },
      ...{ oversea1_birthday: { value: '1990/01/31', server: '1990-01-31' } },
      ...{ oversea1_id_valid_date: { value: '2035/01/31', server: '2035-01-31' } },
      ...{
        oversea1_id_long_time_valid: null,
        oversea1_gender: expect.objectContaining({ server: 1 }),
      },
      oversea2_address_detail: '1 Raffles Place',
    },
  ],
  [
    'a Chinese, whose surname is kept as the first',
    { real_name: '李雷', first_name: 'LEI', last_name: 'LI' },
    { country: { country_code: 'CHN' } },
    {
      ...{ chinese_name: '李雷', chinese_first_name: 'LI', chinese_last_name: 'LEI' },
      oversea1_first_name: null,
    },
  ],
  [
    'who lives elsewhere, with a document that never ends',
    { valid_date_end: '-1' },
    { live_country: { country_code: 'NZL' }, oversea1_id_valid_date: { value: '2030/01/01' } },
    {
      ...{ oversea1_id_valid_date: null, oversea1_id_long_time_valid: true },
      oversea2_address_detail: null,
    },
  ],
])('fills in %s', async (_, reading, before, filled) => {
  read(reading);
  const document = await photograph(before);
  // The key is compared along with the value so that a failure names the field.
  for (const [key, value] of Object.entries(filled))
    expect([key, getFormField(key as never)]).toEqual([key, value]);
  expect([session.isOCR, document.mismatch]).toEqual([true, null]);
});

// The first reading fills in the name and number, then the surname is edited. When the second
// picture can't be read, the number and given name of the first are emptied, but TAN-LIM stays.
test('two documents never mix; what was edited stays', async () => {
  read();
  const { slots, ...document } = await photograph();
  saveFormField('oversea1_last_name', 'TAN-LIM');
  vi.mocked(getOCRResult).mockResolvedValueOnce(failure('too dark'));
  await slots[0]!.take(picture(2));
  // The toast comes after the old reading is forgotten and `isOCR` is reset, so once it has been
  // shown the form can be checked.
  await vi.waitFor(() => expect(showToast).toHaveBeenCalledWith('too dark'));
  expect(document.mismatch).toBeNull();
  expect(
    (['oversea1_id_number', 'oversea1_first_name', 'oversea1_last_name'] as const).map(
      getFormField,
    ),
  ).toEqual([null, null, 'TAN-LIM']);
  expect(session.isOCR).toBe(false);
});

// A passport is chosen but a national ID is read. Changing the type clears what was read, so S1 is
// there afterwards only because `followPictures` writes it again. The stored front `/1` must
// survive the change.
test('another document than was chosen: the form may follow it, and still knows its number', async () => {
  read({ id_type: 'national_ids', id_no: 'S1' });
  const { mismatch } = await photograph();
  expect(mismatch).toMatchObject({ type: card });
  followPictures(mismatch as Parameters<typeof followPictures>[0]);
  expect(getFormField('oversea1_id_type_model')).toBe(card);
  expect(getFormField('oversea1_id_number')).toBe('S1');
  expect([getFormField('OCR_UPLOAD_DOCUMENT_URL1'), session.isOCR]).toEqual(['/1', true]);
});

// Card chosen and `/back` stored, but a passport is read: following it hides the back without
// deleting it. The next front drops the hidden back, so when that front proves to be a card again,
// the second slot is empty and must be photographed anew.
test('a new front never goes out with the back of the document before', async () => {
  const follow = ({ mismatch }: ReturnType<typeof uploadedDocument>) =>
    followPictures(mismatch as Parameters<typeof followPictures>[0]);
  read();
  const document = await photograph({
    oversea1_id_type_model: card,
    OCR_UPLOAD_DOCUMENT_URL2: '/back',
  });
  follow(document);
  expect(getFormField('OCR_UPLOAD_DOCUMENT_URL2')).toBe('/back');
  read({ id_type: 'national_ids' });
  await document.slots[0]!.take(picture(2));
  await document.reading;
  follow(document);
  expect(document.slots.map(({ state }) => state.value)).toEqual(['delivered', 'empty']);
});

// `driving_license_ids` is missing from `session.idTypes`, so the reading is refused although
// recognition succeeded.
test('a document that is not offered fills in nothing', async () => {
  read({ id_type: 'driving_license_ids' });
  expect((await photograph()).mismatch).toBe('not offered');
  expect([getFormField('oversea1_id_number'), session.isOCR]).toEqual([null, false]);
});

// The reply is queued after the first side because nothing may be requested before the second.
// Both URLs go out in one request, front first, joined by a comma.
test('a card is read once both of its sides are there', async () => {
  const { slots } = await photograph({ oversea1_id_type_model: card });
  expect(getOCRResult).not.toHaveBeenCalled();
  read({ id_type: 'national_ids' });
  await slots[1]!.take(picture(2));
  await vi.waitFor(() => expect(getFormField('oversea1_id_number')).toBe('P1'));
  expect(vi.mocked(getOCRResult).mock.calls[0]![0]).toBe('/1,/2');
});

// The recognition promise never settles, so only the time limit can end `reading`. Fake timers
// must be on before `photograph` starts, and its promise is awaited only after the clock has
// moved, or the test would hang.
test('a slow reading keeps nobody waiting for longer than the count-down', async () => {
  vi.useFakeTimers();
  vi.mocked(getOCRResult).mockReturnValueOnce(new Promise(() => {}));
  const photographed = photograph();
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  expect((await photographed).mismatch).toBeNull();
});
