/*
 * Tests the home address step by opening it with preset answers and looking at the form items it
 * shows, the answers it saves and the home fields it would send. They cover which fields each
 * licence and country asks for, how the single address line and its separate parts follow each
 * other, and what a picked suggestion replaces, also when its details come late. The last group
 * follows city and state that were read from a document, which are sent for as long as the street
 * still belongs to them. Place lookups are mocked, so each test that picks a suggestion decides
 * what comes back and when.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { pushPages, topStep } from '../../flow/stack.ts';
import type { FormItemTextField } from '../../form/items.ts';
import type { AnswerKey, KeyOf } from '../../model/answers.ts';
import { setAusStates } from '../../model/loaded/aus-state-model.ts';
import { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { CountryInfo, OverseaIdTypeModel } from '../../model/option-values.ts';
import { saveRecognisedDocument } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { getGooglePlaceDetail } from '../../service/places.ts';
import { homeFields } from '../../submission/home-fields.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaOverseaAddressPage from './OaOverseaAddressPage.tsx';

vi.mock('../../model/track.ts');
vi.mock('../../service/places.ts');
// One test below switches to fake timers; restoring them here keeps the others on real time even
// if that test fails halfway.
afterEach(() => void vi.useRealTimers());

const SAME = 'oversea2_sg_address_same_as_id_card';
const NSW = { name: 'New South Wales', abbr: 'NSW' };
const card = OverseaIdTypeModel({ id_type: 'national_ids' });
const passport = OverseaIdTypeModel({ id_type: 'passport_ids' });
const livesIn = (license: string, country_code: string): Answers => ({
  license,
  live_country: CountryInfo({ country_code, country: country_code }),
});
/**
 * The list of states is filled because the step fetches it when it is empty. The flow argument
 * overrides single session fields, such as isOCR.
 */
const open = (answers: Answers, flow: Partial<typeof session> = {}) =>
  openStep(OaOverseaAddressPage, answers, () => {
    setAusStates([NSW]);
    Object.assign(session, flow);
  });

// Each row gives licence, country, further answers and the exact keys of the form in order. The
// last column is the value that SAME has after opening; leaving it out means null. The first two
// rows show that the New Zealand parts appear once the address line has text.
test.each<[license: string, country: string, answers: Answers, keys: string[], same?: boolean]>([
  ['QVNZ', 'NZL', {}, ['oversea2_nzl_address']],
  [
    'QVNZ',
    'NZL',
    { oversea2_nzl_address: '1' },
    [
      ...['address', 'address_no', 'street_no', 'street', 'street_type', 'city', 'suburb'].map(
        part => `oversea2_nzl_${part}`,
      ),
      ...['oversea2_nzl_zip_code', 'oa_oversea_address_checkbox'],
    ],
  ],
  ['QVSG', 'CHN', {}, ['oversea2_cn_address', 'oversea2_cn_address_detail']],
  [
    'QVNZ',
    'SGP',
    { oversea1_id_type_model: card },
    ['oversea2_address_detail', 'oversea2_city', 'oversea2_state', 'oversea2_zip_code'],
  ],
  [
    'QVSG',
    'SGP',
    { oversea1_id_type_model: card },
    [SAME, 'oversea2_address_detail', 'oversea2_zip_code'],
    true,
  ],
  [
    'QVLX',
    'IND',
    { oversea1_id_type_model: passport, [SAME]: true },
    ['oversea2_address_detail', 'oversea2_zip_code'],
  ],
])('%s asks who lives in %s, with %o', async (license, country, answers, keys, same) => {
  const step = await open({ ...livesIn(license, country), ...answers });
  expect(step.keys()).toEqual(keys);
  expect(getFormField(SAME)).toBe(same ?? null);
});

test('who comes back finds every answer before anything is loaded', async () => {
  const step = await open({ ...livesIn('QVSG', 'SGP'), oversea1_id_type_model: card });
  // The table above shows that opening this same case sets the answer to true. Saving false makes
  // the test fail if coming back applied that default again.
  saveFormField(SAME, false);
  await pushPages(['next']);
  topStep()!.pop();
  expect(step.item(SAME)?.value).toBe(false);
});

test.each([
  ['NZL', 'oversea2_nzl_address'],
  ['AUS', 'oversea2_aus_address'],
])('nobody in %s goes on without an address', async (country, search) => {
  const { complaint } = await open(livesIn('QVNZ', country));
  // The first call judges the empty line and the second judges it with a text; an empty string
  // means there is no complaint.
  expect([complaint(search), complaint(search, '12 Queen')]).toEqual([
    'Please input detail address',
    '',
  ]);
});

const nzlLine = 'oversea2_nzl_address';
const nzlParts = (['address_no', 'street_no', 'street', 'street_type'] as const).map(
  part => `oversea2_nzl_${part}` as const,
);
/**
 * Imitates the lookup that getGooglePlaceDetail resolves to: a function from a component type to
 * its text, or null where the place has none.
 */
const place = (parts: Record<string, string>) => (type: string) => parts[type] ?? null;
const pick = (step: Awaited<ReturnType<typeof open>>) =>
  (step.item(nzlLine) as FormItemTextField).onClickFormField!('id');

test('a picked address keeps nothing of the one before, which stays if no parts are found', async () => {
  const step = await open({ ...livesIn('QVNZ', 'NZL'), [nzlLine]: '1', [nzlParts[0]!]: '5' });
  // Picks a suggestion that yields the given place, waits until the loading cover is gone and
  // returns the four street parts as the form shows them.
  const partsOf = async (found: ReturnType<typeof place> | null) => {
    vi.mocked(getGooglePlaceDetail).mockResolvedValue(found);
    pick(step);
    await vi.waitFor(() => expect(topStep()!.cover.value).toBe(null));
    return nzlParts.map(part => step.item(part)?.value);
  };
  const queenStreet = place({ street_number: '12', route: 'Queen Street' });
  // The 5 entered beforehand is gone because the new place has no such part, and the route is
  // split into the name Queen and the type Street.
  expect(await partsOf(queenStreet)).toEqual([null, '12', 'Queen', 'Street']);
  // A route of one word has no street type, so the Street of the previous pick has to disappear as
  // well.
  const broadway = [null, '3', 'Broadway', null];
  expect(await partsOf(place({ street_number: '3', route: 'Broadway' }))).toEqual(broadway);
  expect(await partsOf(null)).toEqual(broadway);
  // A place that knows just its country counts as one without parts, so the earlier address stays,
  // as it does for null.
  expect(await partsOf(place({ country: 'New Zealand' }))).toEqual(broadway);
});

// The second column is the field typed in while the lookup is still running, the third the four
// parts expected once it has answered.
test.each<[string, KeyOf<string>, unknown[]]>([
  ['fill in what nobody has typed since', nzlParts[0]!, ['9', '12', 'Queen', 'Street']],
  ['are dropped for another address', nzlLine, ['5', null, null, null]],
])('parts that come late %s', async (_, typed, expected) => {
  const step = await open({ ...livesIn('QVNZ', 'NZL'), [nzlLine]: '1', [nzlParts[0]!]: '5' });
  // Switched on after the step has opened, so that opening it doesn't depend on a clock that
  // stands still.
  vi.useFakeTimers();
  // The executor below swaps this for resolve, which lets the test choose the moment the lookup
  // answers.
  let answer = (_: ReturnType<typeof place>) => {};
  vi.mocked(getGooglePlaceDetail).mockReturnValue(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  pick(step);
  expect(topStep()!.cover.value).toBe('loading');
  await vi.advanceTimersByTimeAsync(2000);
  // The cover is gone after two seconds although the lookup is still pending, so the applicant can
  // type before the parts arrive.
  expect(topStep()!.cover.value).toBe(null);
  step.answer(typed, '9');
  answer(place({ street_number: '12', route: 'Queen Street' }));
  // Advancing by zero lets the callbacks of the resolved promise run before the parts are
  // compared.
  await vi.advanceTimersByTimeAsync(0);
  // Typing 9 as the address number keeps the 9 and takes the rest from the place. Typing 9 into
  // the address line makes it another address, so the old 5 stays and nothing is filled in.
  expect(nzlParts.map(part => step.item(part)?.value)).toEqual(expected);
});

test('an emptied line stays empty until the next address is typed', async () => {
  const step = await open({ ...livesIn('QVNZ', 'NZL'), [nzlParts[1]!]: '5' });
  const before = step.item(nzlLine);
  // No line was saved, so the 5 shown here is put together from the street number.
  expect(before?.value).toBe('5');
  for (const typed of ['', 'n']) {
    step.answer(nzlLine, typed);
    step.tell(nzlLine, typed);
    // toBe compares identity: after the line is emptied the form must still hold the very same
    // item, not a new one that puts the 5 back.
    if (!typed) expect(step.item(nzlLine)).toBe(before);
  }
  expect(step.item(nzlLine)?.value).toBe('n');
});

test('a picked street waits for its own postcode, which is taken as its country writes it', async () => {
  const step = await open({ ...livesIn('QVLX', 'BRA'), oversea2_zip_code: '10110' });
  const address = step.item('oversea2_address_detail') as FormItemTextField;
  vi.mocked(getGooglePlaceDetail).mockResolvedValue(type =>
    type === 'postal_code' ? 'K1A 0B1' : null,
  );
  address.onClickFormField!('id');
  // Read before the lookup has resolved: the postcode 10110 belonged to the former street and is
  // dropped at once.
  expect(step.complaint('oversea2_zip_code')).toBe('Please input postcode');
  await vi.waitFor(() => expect(getFormField('oversea2_zip_code')).toBe('K1A0B1'));
  const { inputFormatters = [] } = step.item('oversea2_zip_code') as FormItemTextField;
  // The formatters run one after the other, as on a paste. The invisible direction marks and the
  // dash are removed, which leaves the eight digits.
  expect(inputFormatters.reduce((text, format) => format(text), '\u202A01310\u2013100\u202C')).toBe(
    '01310100',
  );
});

/**
 * The key is the line expected at the end. The parts are answered in the order written, and the
 * last of them completes the address, so reordering them changes what the test shows.
 */
const addresses: Record<string, [country: Answers, line: KeyOf<string>, parts: Answers]> = {
  '5 12 George Street, Sydney NSW 2000': [
    livesIn('QVAU', 'AUS'),
    'oversea2_aus_address',
    {
      ...{ oversea2_aus_address_no: '5', oversea2_aus_street_no: '12' },
      ...{ oversea2_aus_street: 'George', oversea2_aus_street_type: { streetType: 'Street' } },
      ...{ oversea2_aus_district: 'Sydney', oversea2_aus_state: NSW },
      oversea2_aus_zip_code: '2000',
    },
  ],
  '5 12 Cuba Street, Te Aro, Wellington 6011': [
    livesIn('QVTUVO', 'NZL'),
    'oversea2_nzl_address',
    {
      ...{ oversea2_nzl_address_no: '5', oversea2_nzl_street_no: '12' },
      ...{ oversea2_nzl_street: 'Cuba', oversea2_nzl_street_type: 'Street' },
      ...{ oversea2_nzl_suburb: 'Te Aro', oversea2_nzl_city: 'Wellington' },
      oversea2_nzl_zip_code: '6011',
    },
  ],
};
test.each(Object.entries(addresses))(
  'the line stays as typed until it can say %s',
  async (said, [country, line, parts]) => {
    const step = await open({ ...country, [line]: 'Flat 5, Main St' });
    const shown = Object.entries(parts).map(([key, value]) => {
      step.answer(key as AnswerKey, value as never);
      return step.item(line)?.value;
    });
    // The set folds the values seen before the last part into one, which proves that no unfinished
    // address replaced the typed line.
    expect(new Set(shown.slice(0, -1))).toEqual(new Set(['Flat 5, Main St']));
    expect(shown.at(-1)).toBe(said);

    step.answer(line, 'Flat 6, Main St');
    await step.next();
    // The first attempt to go on writes the line from the parts again and stays on the step, so
    // the applicant sees the change; the second attempt leaves.
    expect([step.item(line)?.value, topStep()?.page]).toEqual([said, 'step']);
    await step.next();
    await vi.waitFor(() => expect(topStep()?.page).not.toBe('step'));
  },
);

const region = { home_city: 'Ipoh', home_state: 'Perak' };
// The last column lists what is still sent besides the street after an edit. For MYS city and
// state stay, because there the applicant can see them.
test.each<[license: string, country: string, edited: object]>([
  ['QVSG', 'SGP', {}],
  ['QVLX', 'IND', {}],
  ['QVSG', 'MYS', region],
])(
  '%s in %s: city and state that were read go with the street, unless they are shown',
  async (license, country, edited) => {
    const step = await open({ ...livesIn(license, country), SG_SKIP_UPLOAD_DOCUMENT: false });
    const sent = () => {
      const { home_detail, home_city, home_state } = homeFields();
      return { home_detail, home_city, home_state };
    };
    const home = { home_detail: '1 Old Road', ...region };
    saveRecognisedDocument(OCRUserInfo({ issue_country_code: country, ...home }));
    expect(sent()).toEqual(home);
    // The added space at the end doesn't make it another street, so city and state are still sent.
    step.answer('oversea2_address_detail', '1 Old Road ');
    expect(sent()).toEqual(home);
    step.answer('oversea2_address_detail', '2 New Road');
    // toEqual ignores undefined properties, so the empty object in a row means that neither city
    // nor state is sent.
    expect(sent()).toEqual({ home_detail: '2 New Road', ...edited });
  },
);

test('a corrected street keeps city and state while it is said to be on the card, a suggestion has its own', async () => {
  const step = await open({
    ...livesIn('QVLX', 'IND'),
    ...{ oversea1_id_type_model: card, SG_SKIP_UPLOAD_DOCUMENT: false },
  });
  const read = () =>
    saveRecognisedDocument(
      OCRUserInfo({ issue_country_code: 'IND', home_detail: '12 Main Stret', ...region }),
    );
  // Both calls are needed to act like a keyboard here: answer changes the value and tell reports
  // the typed text.
  const type = (text: string) => {
    step.answer('oversea2_address_detail', text);
    step.tell('oversea2_address_detail', text);
  };
  const pick = () => {
    type('9 New Road, Bandung');
    (step.item('oversea2_address_detail') as FormItemTextField).onClickFormField!('id');
  };
  // Runs the acts in order on the same step and returns what would be sent then, so each
  // expectation below builds on the ones before it.
  const sent = (...acts: (() => void)[]) => {
    for (const act of acts) act();
    const { home_city, home_state } = homeFields();
    return { home_city, home_state };
  };
  const correct = () => type('12 Main Street');
  expect(sent(read, correct)).toEqual(region);
  // Saying that the address differs from the card drops city and state, and the next line shows
  // that taking it back restores them.
  expect(sent(() => step.answer(SAME, false))).toEqual({});
  expect(sent(() => step.answer(SAME, true))).toEqual(region);
  expect(sent(pick)).toEqual({});
  // Editing a picked suggestion doesn't bring back the city of the card; it takes an emptied line
  // and a newly typed street.
  expect(sent(() => type('9A New Road, Bandung'))).toEqual({});
  expect(sent(() => type(''), correct)).toEqual(region);
  // Reading the document again after a pick makes its address the current one, so a correction
  // keeps its city and state.
  expect(sent(pick, read, correct)).toEqual(region);
});

test('who skips the pictures after all sends no city that was read from them', async () => {
  await open({ ...livesIn('QVSG', 'SGP'), SG_SKIP_UPLOAD_DOCUMENT: true });
  saveRecognisedDocument(OCRUserInfo({ issue_country_code: 'SGP', home_detail: '1', ...region }));
  // The document did supply Ipoh, so the missing city is due to SG_SKIP_UPLOAD_DOCUMENT being
  // true.
  expect(homeFields().home_city).toBeUndefined();
});

test('an address that was read is edited on demand', async () => {
  const step = await open(
    { ...livesIn('QVLX', 'IND'), oversea2_address_detail: '1 MG Road' },
    { isOCR: true },
  );
  const street = () => step.item('oversea2_address_detail') as { enabled?: boolean };
  expect(street().enabled).toBe(false);
  (step.item('ocrEdit') as unknown as { onClickDesc(): void }).onClickDesc();
  // Not being false is enough, as the item may leave enabled out altogether.
  expect(street().enabled).not.toBe(false);
});
