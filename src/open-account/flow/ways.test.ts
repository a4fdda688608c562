/*
 * Checks which pages each entity's applicants pass through, the numbers in the progress bar and
 * what opens after the submission. The cases put answers into the shared form with `fillForm` or
 * `saveFormField`, then ask the functions of `ways.ts`, which read that form along with `session`
 * and `customerInfo`. Cases that turn on a flag of `session` or on the server's record set it
 * before they ask. The last test reads the source files instead, and compares the page names in
 * them with the steps that exist.
 */
import { beforeEach, expect, test } from 'vitest';
import { customerInfo } from '../model/loaded/customer-info-model.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { forgetForm, saveFormField } from '../model/oa-model.ts';
import { OpenAccountType, OverseaIdTypeModel } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import {
  getCurrentStep,
  getTotalStep,
  nextPage,
  nextPageNameAfterOpen,
  pageNamesFromStartToPage,
  reopenedPages,
} from './ways.ts';

beforeEach(forgetForm);

/** From the choice of countries to the end. */
function walk(answers: Answers): string[] {
  // The empty name is on no way, so the first `nextPage` gives the first page that applies. Each
  // result is the next question, until `nextPage` throws after the last page; that error is the
  // normal end of the loop.
  fillForm(answers);
  const pages = [];
  for (let page = ''; ; pages.push(page))
    try {
      page = nextPage(page);
    } catch {
      return pages;
    }
}
const china = { country_code: 'CHN' };
/**
 * With these answers QVNZ's way leaves out `OaOverseaAddressPage`; the Chinese who lives in New
 * Zealand keeps it.
 */
const livesInChina = { country: china, live_country: china, tax_country: china };

// The ways are written without the "Oa" and "Page" around each name. Forks such as
// `OaUploadPicPage` don't appear, since `nextPage` returns only the page that they belong to.
test.each<[string, Answers, way: string]>([
  [
    'a New Zealander',
    { license: 'QVNZ' },
    'BaseInfo OverseaAddress Occupation Investment AssetInfo Agreement',
  ],
  [
    'a mainland Chinese',
    { license: 'QVNZ', ...livesInChina },
    'UploadPicMethod BaseInfo Occupation Investment AssetInfo Agreement',
  ],
  [
    'a Chinese who lives in New Zealand',
    { license: 'QVNZ', country: china, live_country: { country_code: 'NZL' } },
    'UploadPicMethod BaseInfo OverseaAddress Occupation Investment AssetInfo Agreement',
  ],
  [
    'one who shows the card later',
    { license: 'QVNZ', ...livesInChina, skip_ocr: true },
    'BaseInfo Occupation Investment AssetInfo Agreement',
  ],
  [
    'an experienced applicant of QVTUVO',
    { license: 'QVTUVO', stk_trade_year: { server: 11 } },
    'BaseInfo OverseaAddress Investment OptionsTrading AssetInfo TaxInfo',
  ],
  ['an Australian', { license: 'QVAU' }, 'BaseInfo OverseaAddress BackgroundInformation Agreement'],
  [
    'a Singaporean with MyInfo',
    { license: 'QVSG', use_my_info: 0 },
    'BaseInfo Occupation Investment AssetInfo SGCAR Agreement',
  ],
  [
    'an applicant of QVLX',
    { license: 'QVLX' },
    'SGUploadDocument BaseInfo OverseaAddress Occupation LxInvestmentAndAssetInformation',
  ],
  [
    'who holds a permit of Hong Kong and lives abroad',
    { license: 'QVHK', oversea1_id_type_model: { id_type: 'residence_permit_ids' } },
    'HKDocumentOCR HKTravelDocument HKBasicInfo OverseaAddress Occupation Investment AssetInfo Agreement',
  ],
  [
    'who lives in Hong Kong',
    { license: 'QVHK', live_country: { country_code: 'HKG' } },
    'HKDocumentOCR HKBasicInfo HKAddressInfo HKJobInfo HKInvestmentInfo HKAssetInfo HKCompliance HKRiskDisclosure HKAgreement',
  ],
])('the way of %s', (_, answers, way) => {
  const pages = walk(answers);
  expect(pages.map(page => page.replace(/^Oa|Page$/g, '')).join(' ')).toBe(way);
  // Pages without a number give 0 and are dropped: QVTUVO's 1, 2, 3, 0, 4, 5 would otherwise seem
  // to run backwards. Equal neighbours are fine, such as QVNZ's two pages with step 3.
  const steps = pages.map(getCurrentStep).filter(Boolean);
  expect(steps).toEqual([...steps].sort((a, b) => a - b));
});

test('the first page after the submission depends on the entity', () => {
  // The entity's table decides the order, not this list: Hong Kong asks for the signature first,
  // QVNZ for the identity card. The item without a type must not disturb either.
  handleMissingData([{ type: 'PICTURE_ID' }, { type: 'SIGNATURE' }, {}]);
  saveFormField('license', 'QVHK');
  expect(nextPageNameAfterOpen()).toBe('HandSignaturePage');
  saveFormField('license', 'QVNZ');
  expect(nextPageNameAfterOpen()).toBe('OaUploadIdCardPage');
  // Null is what marks an item as no longer missing. With both cleared QVNZ has no page left,
  // hence the empty name.
  saveFormField('MISSING_PICTURE_ID', null);
  saveFormField('upload_pic_signature_key', null);
  expect(nextPageNameAfterOpen()).toBe('');
});

const permit = { oversea1_id_type_model: { id_type: 'residence_permit_ids' } };
// A page that collects something leads to a missing item before one that is merely due: with
// `MISSING_PICTURE_ID2` set, a reopened application goes from the signature to the travel
// document, though `OaHKDocumentOCRPage` comes earlier and is due. `OaHKBasicInfoPage` collects
// nothing, so a missing picture doesn't divert it.
test.each<[page: string, next: string, answers?: Answers, isReopened?: boolean]>([
  ['OaHKBasicInfoPage', 'OaHKAddressInfoPage', { MISSING_PICTURE_ID: {} }],
  ['OaHKAgreementPage', 'HandSignaturePage'],
  ['HandSignaturePage', 'OaHKResidencePage'],
  ['HandSignaturePage', 'OaCompletePage', { open_account_type: 'ib' }],
  ['HandSignaturePage', 'OaHKDocumentOCRPage', { MISSING_PICTURE_ID: {} }],
  ['HandSignaturePage', 'OaHKTravelDocumentPage', { MISSING_PICTURE_ID2: {} }, true],
  ['HandSignaturePage', 'OaHKDocumentOCRPage', {}, true],
  ['OaHKDocumentOCRPage', 'OaHKResidencePage', {}, true],
  ['OaHKDocumentOCRPage', 'OaHKTravelDocumentPage', permit, true],
])(
  'after the submission to Hong Kong %s leads to %s',
  (page, next, answers, isReopened = false) => {
    // Puts the pages open to correction and those after the submission on one way. Clearing
    // `isFirstTimeEntry` then makes the identity document due even if nothing is marked as
    // missing.
    session.isContinueStatus = true;
    session.isFirstTimeEntry = !isReopened;
    fillForm({ license: 'QVHK', live_country: { country_code: 'HKG' }, ...answers });
    expect(nextPage(page)).toBe(next);
  },
);

// The last page of the list is the top of the stack. Nine are the eight from `OaHKBasicInfoPage`
// to `OaHKAgreementPage` plus the signature. Where nothing is missing, `OaHKCompletePage` is
// sought but never listed, so the whole list is taken and its last page, `OaHKResidencePage`,
// opens.
test.each<[who: string, pages: number, top: string, answers: Answers, residence?: string]>([
  ['a New Zealander who lacks nothing', 1, 'OaVerifyCustomerPhonePage', { license: 'QVNZ' }],
  [
    'a New Zealander',
    1,
    'OaUploadRecordsPage',
    { license: 'QVNZ', missing_entry_exit: 'entry_exit', MISSING_PICTURE_ID: {} },
  ],
  [
    'who lives in Hong Kong',
    9,
    'HandSignaturePage',
    { license: 'QVHK', upload_pic_signature_key: 's' },
    'HKG',
  ],
  [
    'who lives in Hong Kong, but whose record never came',
    1,
    'HandSignaturePage',
    { license: 'QVHK', live_country: { country_code: 'HKG' }, upload_pic_signature_key: 's' },
  ],
  [
    'who lives abroad',
    1,
    'OaHKDocumentOCRPage',
    { license: 'QVHK', live_country: { country_code: 'FRA' }, MISSING_PICTURE_ID: {} },
  ],
  ['who lives abroad and lacks nothing', 1, 'OaHKResidencePage', { license: 'QVHK' }],
])('the application of %s opens again with %i pages', (_, count, top, answers, residence) => {
  fillForm(answers);
  // Whether sent pages can be corrected depends on this record, not on the form's `live_country`.
  // It is set in every case, so none inherits the residence of the one before.
  customerInfo.liveCountry = residence ?? null;
  const pages = reopenedPages();
  expect([pages.length, pages.at(-1)]).toEqual([count, top]);
});

test('a page has its own step number with each entity', () => {
  const steps = (page: string) =>
    ['QVLX', 'QVTUVO', 'QVAU', 'QVSG', 'QVNZ'].map(license => {
      saveFormField('license', license);
      return getCurrentStep(page);
    });
  expect(steps('OaBaseInfoPage')).toEqual([1, 1, 1, 3, 3]);
  // QVLX has no such page, hence 0. For QVTUVO it is a fork of `OaTaxInfoPage` and shares that
  // page's 5.
  expect(steps('OaAgreementPage')).toEqual([0, 5, 4, 7, 7]);
  expect(steps('OaCompletePage')).toEqual([0, 0, 0, 0, 0]);
});

test('the progress bar counts the steps of the entity alone, whatever was tried before', () => {
  // The bar needs exactly one kind of account; with any other number `countSteps` gives 0.
  session.openAccountTypes = [OpenAccountType({ value: 'bs' })];
  const totals = ['QVAU', 'QVTUVO', 'QVNZ'].map(license => {
    saveFormField('license', license);
    return getTotalStep();
  });
  // QVNZ shows a bar only to certain Chinese applicants, and the form names no country yet.
  expect(totals).toEqual([4, 5, 0]);
  // `fillForm` adds to the answers already there: QVNZ still holds here, and the Chinese
  // nationality below, where living in Canada adds one step to the 7.
  fillForm(livesInChina);
  expect(getTotalStep()).toBe(7);
  fillForm({ live_country: { country_code: 'CAN' } });
  expect(getTotalStep()).toBe(8);
});

test('Hong Kong counts the documents that follow the submission', () => {
  const pages = ['OaHKDocumentOCRPage', 'OaHKTravelDocumentPage', 'OaHKResidencePage'];
  const steps = () => [...pages.map(getCurrentStep), getTotalStep()];
  saveFormField('license', 'QVHK');
  // Nothing was put off, so the documents have no number: residence is 9, the last page 10, and
  // the bar ends one later.
  expect(steps()).toEqual([0, 0, 9, 11]);

  saveFormField('oversea1_id_type_model', OverseaIdTypeModel({ id_type: 'residence_permit_ids' }));
  saveFormField('HK_SKIP_UPLOAD_ID_DOCUMENT', true);
  saveFormField('HK_SKIP_UPLOAD_TRAVEL_DOCUMENT', true);
  session.isContinueStatus = true;
  // Two documents put off move residence from 9 to 11 and the total from 11 to 13. The identity
  // document itself stays at 0 until the application is reopened.
  expect(steps()).toEqual([0, 10, 11, 13]);

  session.isFirstTimeEntry = false;
  expect(steps()).toEqual([9, 10, 11, 13]);

  expect(pageNamesFromStartToPage('OaHKAgreementPage')).toHaveLength(8);
  // Completion pages are filtered out, so this name isn't found and the whole list comes back:
  // eight pages, signature, identity document and residence. The travel document joins them only
  // when `customerInfo.idType` is a permit; the form's answer above doesn't count.
  expect(pageNamesFromStartToPage('OaHKCompletePage')).toHaveLength(11);
  customerInfo.idType = 'residence_permit_ids';
  expect(pageNamesFromStartToPage('OaHKResidencePage')).toHaveLength(12);
});

test('every page that is opened by name exists as a step', () => {
  // Only the paths are used here; the steps themselves aren't loaded.
  const steps = Object.keys(import.meta.glob('../steps/*/*.tsx')).join();
  const sources = import.meta.glob<string>(
    ['../{flow,sections,sending,steps}/**/*.{ts,tsx}', '!../**/*.test.*'],
    { query: '?raw', import: 'default', eager: true },
  );
  // Finds names in single quotes only; one that is put together at run time or quoted otherwise
  // goes unchecked.
  const named = Object.values(sources).flatMap(source =>
    [...source.matchAll(/'((?:Oa\w+|HandSignature|InitCustomerInfo)Page)'/g)].map(
      ([, page]) => page!,
    ),
  );
  // Proves that the search found something; with no sources matched, the check below would pass on
  // an empty list.
  expect(named).toContain('OaBackgroundInformationPage');
  expect(named.filter(page => !steps.includes(`/${page}.tsx`))).toEqual([]);
});
