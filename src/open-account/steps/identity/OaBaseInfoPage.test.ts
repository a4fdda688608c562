/*
 * Opens the identity page for applicants of several entities and nationalities and checks which
 * rows it asks for, what it stores by itself and which input it refuses. The services are mocked;
 * the offered documents and the rule for licences come from two variables that some tests change
 * and have to put back, because later tests share them. openStep takes the stored answers and a
 * callback that adjusts the session. The tests then read the rows through step and the stored
 * answers through getFormField.
 */
import { expect, test, vi } from 'vitest';
import { failure, type Result } from '../../../common/result.ts';
import { message } from '../../../ui/toast.ts';
import { topStep } from '../../flow/stack.ts';
import type { FormItemTextField } from '../../form/items.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import {
  CountryInfo,
  OpenAccountType,
  OverseaIdTypeModel,
  option,
} from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import type { getAvailableCertificateTypes } from '../../service/reference-operations.ts';
import { openStep } from '../../testing/open-step.ts';
import OaBaseInfoPage from './OaBaseInfoPage.tsx';

/**
 * The plainest successful reply; mocks that need data spread it and put their own data over the
 * null.
 */
const done = { isSuccess: true, data: null } as const;
/**
 * Only national_ids has no expiry date, so cases with the card expect no date rows.
 */
const type = (id_type: string) =>
  OverseaIdTypeModel({
    id_type,
    name: id_type,
    has_expire_date: id_type === 'national_ids' ? 0 : 1,
  });
const licence = type('driving_license_ids');
const passport = type('passport_ids');
const card = type('national_ids');

/**
 * Two of the cards share the id national_ids and differ in name only, which makes the page tell
 * them apart by name.
 */
const all = [card, { ...card, name: 'other card' }, licence, passport];
/**
 * The mock reads this on each call, so a test can change it before it opens the page.
 */
let offered = all;
const hasCardNumber = { ...done, data: { driving_number: true } };
/**
 * Also read on each call, so that a retry can get another reply than the first attempt.
 */
let licenceRule: Result<object> = hasCardNumber;

vi.mock('../../model/track.ts');
// The names never pass the pinyin check here, and the MyInfo data holds nothing but two countries.
vi.mock('../../service/identity-operations.ts', () => ({
  checkNamePinyin: async () => ({ ...done, data: { passed: false } }),
  getSingPassInfo: async () => ({ ...done, data: { country: 'SGP', born_country: 'SGP' } }),
}));
vi.mock('../../service/start-operations.ts', () => ({
  async getUserInfo() {
    // in this test every page name opens the same page, which would replace itself for ever
    session.isOCR = false;
    return done;
  },
}));
vi.mock('../../service/reference-operations.ts', () => ({
  getAccountOpenConfig: async () => licenceRule,
  getAusStatesList: async () => done,
  getAvailableCertificateTypes: async ({
    isSecondID,
  }: Parameters<typeof getAvailableCertificateTypes>[0] = {}) => {
    // The offered types reach the page through the session, as the reply itself carries no data. A
    // second document can only be a passport.
    session[isSecondID ? 'secondIdTypes' : 'idTypes'] = isSecondID ? [passport] : offered;
    return done;
  },
}));

const country = (country_code: string) => CountryInfo({ country_code, country: country_code });
/**
 * Residence and birth follow the nationality unless given: from('IND', 'NZL') is an Indian born in
 * India who lives and pays tax in New Zealand.
 */
const from = (nationality: string, lives = nationality, born = nationality) => ({
  country: country(nationality),
  born_country: country(born),
  live_country: country(lives),
  tax_country: country(lives),
  open_account_type: 'bs',
});

const NAMES = ['FormItemNameTypeField', 'oversea1_middle_name', 'oversea1_last_name'];
const CHINESE_NAMES = ['chinese_name', 'chinese_first_name', 'chinese_last_name'];
/**
 * The cases for QVLX expect these two in reverse, gender before birthday.
 */
const PERSON = ['oversea1_birthday', 'oversea1_gender'];
const DATES = ['oversea1_id_valid_date', 'oversea1_id_long_time_valid'];
const ISSUER = 'oversea1_issue_country';
const TYPES = 'oversea1_id_type_model';
const uploaded = { oversea1_id_type_model: card, SG_SKIP_UPLOAD_DOCUMENT: false };

const person = {
  ...{ oversea1_first_name: 'Asha', oversea1_last_name: 'Rao', oversea1_id_number: '1' },
  ...{ oversea1_birthday: option('1990/01/31'), oversea1_gender: option('', 1) },
};
/**
 * Takes its keys from person, so that the reading covers the same fields as the answers.
 */
const identity = Object.fromEntries(Object.keys(person).map(key => [key, '']));
const read = { ...person, document_readings: { identity } };

/** Of the texts between them, which have no key but their words, only those that applicants agree to. */
const questions = (keys: readonly (string | undefined)[]) =>
  keys
    .map(key => (/^I (consent|agree) /.test(key ?? '') ? 'consent' : key))
    .filter(key => !key?.includes(' '));

// Each row gives a description, the stored answers, the expected keys and, if needed, changes to
// the session. The keys are compared as a whole, so a missing row, an additional one or another
// order fails the case.
test.each<[who: string, answers: object, keys: string[], flow?: Partial<typeof session>]>([
  ['who has not said which document', { license: 'QVNZ', ...from('NZL') }, [TYPES]],
  [
    'a New Zealander with a licence',
    { license: 'QVNZ', ...from('NZL'), oversea1_id_type_model: licence },
    [
      ...[TYPES, ...NAMES, 'oversea1_id_number', 'oversea1_id_version', ...DATES, ...PERSON],
      ...['email', 'consent'],
    ],
  ],
  [
    'an Indian with QVTUVO',
    {
      license: 'QVTUVO',
      ...from('IND', 'NZL'),
      [ISSUER]: country('IND'),
      oversea1_id_type_model: passport,
    },
    [
      ...['country', ISSUER, TYPES, 'oversea1_id_number', 'oversea1_id_valid_date'],
      ...['oa_form_file_no', ...NAMES, ...PERSON, 'email'],
    ],
    { noSelectCountryPage: true },
  ],
  [
    'a Chinese there, who shows two documents',
    { license: 'QVTUVO', ...from('CHN', 'NZL'), [ISSUER]: country('CHN') },
    [ISSUER, 'oversea1_id_number', 'oversea1_id_number2', ...CHINESE_NAMES, 'email'],
  ],
  [
    'an Australian, whose licence has a card number',
    {
      license: 'QVAU',
      ...from('AUS'),
      oversea1_id_type_model: licence,
      oversea1_id_issue_state: { name: 'Victoria', abbr: 'VIC' },
    },
    [
      ...[TYPES, ...NAMES, ...PERSON, 'oversea1_id_number'],
      ...['oversea1_id_issue_state', 'oversea1_id_driving_number', ...DATES, 'email'],
    ],
  ],
  [
    'an Indian at home, whose document was uploaded',
    { license: 'QVLX', ...from('IND'), ...uploaded },
    ['qvlxIdType', ...NAMES, ...[...PERSON].reverse(), 'oversea1_id_number', 'email'],
  ],
  [
    'one who skipped that: the type can still be chosen',
    { license: 'QVLX', ...from('IND'), oversea1_id_type_model: card },
    [TYPES, ...NAMES, ...[...PERSON].reverse(), 'oversea1_id_number', 'email'],
  ],
  [
    'one who has the choice between two accounts since, which needs no upload',
    { license: 'QVLX', ...from('IND'), ...uploaded, oversea1_id_type_model: licence, ...read },
    [
      ...[TYPES, ...NAMES, ...[...PERSON].reverse(), 'oversea1_id_number'],
      ...['oversea1_id_version', ...DATES, 'email'],
    ],
    { isOCR: true, openAccountTypes: ['bs', 'ib'].map(value => OpenAccountType({ value })) },
  ],
  [
    'a Singaporean known to MyInfo',
    { license: 'QVSG', ...from('SGP'), use_my_info: 0, my_info_id_type: 'national_ids' },
    [
      ...['my_info_name', 'my_info_id_card', 'my_info_detail'],
      ...['FormItemTwinsField5', 'my_info_zip_code', 'email'],
    ],
  ],
  [
    'one whose MyInfo does not say which document it is',
    { license: 'QVSG', ...from('SGP'), use_my_info: 0, oversea1_id_type_model: card },
    [
      ...['my_info_name', 'my_info_id_card', 'my_info_detail'],
      ...['FormItemTwinsField4', 'FormItemTwinsField5', 'my_info_zip_code', 'email'],
    ],
  ],
  [
    'a Chinese at home, whose card was read',
    { license: 'QVNZ', ...from('CHN') },
    [
      ...[...CHINESE_NAMES, 'id_number', 'chinese_home_address', 'chinese_home_address_detail'],
      ...['email', 'consent'],
    ],
  ],
  [
    'a Chinese who has moved',
    { license: 'QVNZ', ...from('CHN'), chinese_home_address_no_same_id_card: true },
    [
      ...[...CHINESE_NAMES, 'id_number', 'chinese_home_address_no_same_id_card'],
      ...['chinese_home_address1', 'chinese_home_address_detail1', 'email', 'consent'],
    ],
    { enableModified: true },
  ],
  [
    'a Chinese in Canada with the larger account',
    { license: 'QVNZ', ...from('CHN', 'CAN'), open_account_type: 'ib' },
    [
      ...[...CHINESE_NAMES, 'id_number', 'oversea1_id_number2', 'oversea2_address_detail'],
      ...['oversea2_city', 'oversea2_state', 'oversea2_zip_code'],
      ...['email', 'marital_status', 'family_member'],
    ],
    { enableModified: true },
  ],
])('asks %s', async (_, answers, keys, flow = {}) => {
  // The changes to the session go in through the callback, as the rows depend on flags such as
  // noSelectCountryPage.
  const step = await openStep(OaBaseInfoPage, answers as Record<string, unknown>, () =>
    Object.assign(session, flow),
  );
  expect(questions(step.keys())).toEqual(keys);
});

// The columns are the description, the entity, the person, the issuing country stored before and
// the one expected after opening.
test.each([
  ['the tax residence comes first', 'QVNZ', from('SGP', 'NZL'), null, 'NZL'],
  ['the entity has a preference', 'QVTUVO', from('SGP', 'NZL'), null, 'NZL'],
  ['a fitting answer stays', 'QVTUVO', from('SGP', 'NZL'), 'SGP', 'SGP'],
  ['another country cannot have issued it', 'QVAU', from('SGP', 'AUS'), 'IND', 'AUS'],
  ['a Chinese in Canada shows the Chinese card', 'QVNZ', from('CHN', 'CAN'), 'CAN', 'CHN'],
])('who issued the document: %s', async (_, license, person, stored, issuer) => {
  // With null as the stored country the spread adds nothing, and the page has to find the issuer
  // alone.
  await openStep(OaBaseInfoPage, {
    license,
    ...person,
    ...(stored && { [ISSUER]: country(stored), oversea1_id_type_model: passport }),
  });
  expect(getFormField(ISSUER)?.country_code).toBe(issuer);
  // A Chinese issuer brings the card along even though the stored document was a passport.
  const other = issuer === 'CHN' ? card : null;
  // The stored passport survives only together with its country: IND gives way to AUS, and the
  // document type becomes null.
  expect(getFormField('oversea1_id_type_model')).toEqual(stored === issuer ? passport : other);
});

// The columns are the description, the stored document and the one expected. In the first row the
// id is the same and the name differs, and the offered passport takes its place; in the second the
// name picks between two cards with one id.
test.each([
  ['as it is called here now', { ...passport, name: '护照' }, passport],
  ['by its name among equals', { ...card, name: 'other card' }, { ...card, name: 'other card' }],
  ['not when it is not offered', type('visa_ids'), null],
])('the ticked document is the stored one: %s', async (_, stored, expected) => {
  const step = await openStep(OaBaseInfoPage, {
    ...{ license: 'QVNZ', ...from('NZL'), oversea1_issue_country: country('NZL') },
    oversea1_id_type_model: stored,
  });
  // The model and the row must agree, or the page would show one document and send another.
  expect([getFormField(TYPES), step.item(TYPES)?.value]).toEqual([expected, expected]);
});

test('where no document is offered there are words in place of an empty list, and no way past them', async () => {
  offered = [];
  const step = await openStep(OaBaseInfoPage, { license: 'QVNZ', ...from('NZL') });
  // Put back as soon as the page is open, before an expectation can fail and leave the empty list
  // to later tests.
  offered = all;
  expect(step.keys()).toEqual([expect.stringContaining('No identity document')]);
  // Tried twice, so that a second press does not get past the words either.
  await step.next();
  await step.next();
  expect(message.value?.text).toContain('No identity document');
});

// The failure without a code leads to a retry, while the one with code 14001 counts as an answer
// and lets the page open.
test.each([
  ['waits for a retry', failure('no connection'), true],
  ['goes on after a refusal', failure('no such entity', 14001), false],
])(
  'without the rule for card numbers an Australian keeps the one typed before, and %s',
  async (_, reply, waits) => {
    licenceRule = reply;
    // Not awaited yet: in the first case the page cannot finish opening until the retry below has
    // succeeded.
    const opened = openStep(OaBaseInfoPage, {
      ...{ license: 'QVAU', ...from('AUS'), oversea1_id_type_model: licence },
      ...{ oversea1_id_issue_state: { abbr: 'VIC' }, oversea1_id_driving_number: '123' },
    });
    if (waits) {
      // The retry cover appears only after the failed reply has been handled, hence the polling.
      await expect.poll(() => topStep()?.cover.value).toBe('retry');
      // The good reply has to be in place before the retry asks for it.
      licenceRule = hasCardNumber;
      topStep()?.retry();
    }
    const step = await opened;
    // The refusal case has not gone through the branch above, so the shared rule is put back here
    // for both.
    licenceRule = hasCardNumber;
    // The row for the card number is there only when the rule arrived in the end.
    expect(step.keys().includes('oversea1_id_driving_number')).toBe(waits);
    // The number stays stored in both cases, even where its row is not shown.
    expect(getFormField('oversea1_id_driving_number')).toBe('123');
  },
);

test('writes what is not asked', async () => {
  await openStep(OaBaseInfoPage, {
    ...{ license: 'QVNZ', ...from('NZL'), open_account_type: 'ib' },
    oversea1_id_type_model: licence,
    oversea1_id_long_time_valid: true,
    oversea1_id_valid_date: { value: '2030/01/01', server: '2030-01-01' },
  });
  // toBe is strict about types: name_type has the number 0, while the two below have the text '0'.
  expect(getFormField('name_type')?.server).toBe(0);
  expect(getFormField('marital_status')?.server).toBe('0');
  expect(getFormField('family_member')?.server).toBe('0');
  // The licence is marked as valid for a long time, so the stored date of 2030 is dropped.
  expect(getFormField('oversea1_id_valid_date')).toBeNull();
});

test('a passport always expires, whatever was said of the document before', async () => {
  const step = await openStep(OaBaseInfoPage, {
    ...{ license: 'QVNZ', ...from('NZL'), oversea1_id_type_model: passport },
    oversea1_id_long_time_valid: true,
  });
  expect(step.complaint('oversea1_id_valid_date')).toContain('Please select');
  // The mark left over from another document is cleared; otherwise it could stand in for the
  // missing date.
  expect(getFormField('oversea1_id_long_time_valid')).toBeNull();
});

test('the name goes with the applicant to another nationality', async () => {
  // The session flag puts the country row on this page, which choose needs below.
  const step = await openStep(
    OaBaseInfoPage,
    {
      ...{ license: 'QVAU', ...from('AUS'), oversea1_id_type_model: licence },
      ...{ oversea1_first_name: 'San', oversea1_last_name: 'Zhang' },
    },
    () => Object.assign(session, { noSelectCountryPage: true }),
  );
  // Does both halves of a choice: stores the country, then calls the handler of the row as it is
  // at that moment.
  const choose = (code: string) => {
    saveFormField('country', country(code));
    (step.item('country')!.onChanged as (chosen: CountryInfo) => void)(country(code));
  };
  choose('CHN');
  // The rows change some time after the handler is called, so the test waits. The surname arrives
  // in chinese_first_name, in capitals.
  await vi.waitFor(() => expect(step.item('chinese_first_name')?.value).toBe('ZHANG'));
  expect(step.item('chinese_last_name')?.value).toBe('SAN');

  // Changed before going back, to show that the edited surname is carried over and not the one
  // from the start.
  saveFormField('chinese_first_name', 'WANG');
  choose('AUS');
  await vi.waitFor(() => expect(step.item('oversea1_last_name')?.value).toBe('WANG'));
});

// The same number has a different key depending on where the Chinese applicant lives.
test.each([
  ['id_number', 'QVNZ', from('CHN')],
  ['oversea1_id_number', 'QVTUVO', from('CHN', 'NZL')],
])(
  'a mainland number in %s drops what was copied along, and is judged by its form',
  async (key, license, person) => {
    const answers = { license, ...person, [ISSUER]: country('CHN') };
    const step = await openStep(OaBaseInfoPage, answers);
    const { inputFormatters = [] } = step.item(key) as FormItemTextField;
    // Runs the formatters one after another, each on the result of the one before.
    const typed = (text: string) => inputFormatters.reduce((text, format) => format(text), text);
    // The sample holds direction marks, a zero-width space, a byte order mark and ordinary spaces.
    // What remains are the 18 characters of the number; the final x may be in either case.
    expect(typed('\u202D110101\u200B 19901207 124x\uFEFF\u2069\u202C')).toMatch(
      /^11010119901207124x$/i,
    );
    // An empty complaint means that the number is accepted.
    expect(step.complaint(key, '110101199012071244')).toBe('');
    // The first has 17 digits and the second 19; the third has the right length but gives 30
    // February 1990 as the birthday.
    for (const wrong of ['11010119901207124', '1101011990120712444', '110101199002301244'])
      expect(step.complaint(key, wrong)).toContain('true and correct');
  },
);

// A licence with two letters and six digits passes, one with three letters and five digits does
// not. The same ABC12345 is fine for a passport, so the form is judged by the chosen type.
test.each([
  ['QVNZ', licence, 'AB123456', ''],
  ['QVNZ', licence, 'ABC12345', 'correct format'],
  ['QVNZ', passport, 'ABC12345', ''],
  ['QVNZ', passport, '', 'Passport'],
])('number of a document in New Zealand: %s %o %s', async (license, chosen, number, message) => {
  const answers = { license, ...from('NZL'), oversea1_id_type_model: chosen };
  const step = await openStep(OaBaseInfoPage, answers);
  const complaint = step.complaint('oversea1_id_number', number);
  // The empty message needs its own branch, because every text contains the empty one and
  // toContain would pass for any complaint.
  if (message) expect(complaint).toContain(message);
  else expect(complaint).toBe('');
});
