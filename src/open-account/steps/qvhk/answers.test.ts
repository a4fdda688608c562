/*
 * Opens the steps on address, agreements, assets, ties, investments and work with mocked reference
 * data, and checks what they presume, what they complain about and what happens to answers whose
 * ground has changed. open() lays a default applicant, aged 40 and living in Hong Kong, under the
 * answers of each test, so a test names only what matters to it. Its last argument sets up the
 * session, customerInfo or lists that the step relies on. The returned step reads items and
 * complaints and changes answers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { failure } from '../../../common/result.ts';
import { loadTexts } from '../../../strings/text.ts';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { topStep } from '../../flow/stack.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { accountCapability } from '../../model/account-capability.ts';
import { combinedHomeDetail } from '../../model/hk-home-address.ts';
import { setCountryList } from '../../model/loaded/country-model.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { setHkAreas } from '../../model/loaded/hk-areas.ts';
import { setIndustries } from '../../model/loaded/industry-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import {
  CountryInfo,
  EmploymentStatus,
  HkgAddressInfo,
  option,
  TradeProduct,
} from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { getFinancialKeywords } from '../../service/reference-operations.ts';
import { hkSubmitData } from '../../submission/hk-submission.ts';
import { type Answers, fillForm } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaHKAddressInfoPage from './OaHKAddressInfoPage.tsx';
import OaHKAgreementPage from './OaHKAgreementPage.tsx';
import OaHKAssetInfoPage from './OaHKAssetInfoPage.tsx';
import OaHKCompliancePage from './OaHKCompliancePage.tsx';
import OaHKInvestmentInfoPage from './OaHKInvestmentInfoPage.tsx';
import OaHKJobInfoPage from './OaHKJobInfoPage.tsx';

// The factory replaces the whole module, so a step that needs another function of it fails until
// that function is added here.
vi.mock('../../service/reference-operations.ts', () => ({
  tradeProductDisplay: async () => ({
    isSuccess: true,
    data: ['stk_perm', 'opt_perm', 'treasury_perm'].map(perm =>
      TradeProduct({ perm_fields: [perm] }),
    ),
  }),
  getHkDistrictList: async () => {
    // The reply carries no data: the areas reach the step through the model. Kowloon is the only
    // one listed, which the test of an outdated area relies on.
    setHkAreas([HkgAddressInfo({ name: 'Kowloon', abbr: 'KLN' })]);
    return { isSuccess: true };
  },
  // No agreements are offered. The keywords below are a vi.fn so that a single test can make them
  // fail.
  getAgreementInfo: async () => ({ isSuccess: true, data: [] }),
  getFinancialKeywords: vi.fn(async () => ({ isSuccess: true, data: ['bank'] })),
}));

const born = (age: number) => {
  // Born on 1 January, the applicant has had this year's birthday on whatever day the tests run,
  // so the age is exact.
  const year = new Date().getFullYear() - age;
  return { oversea1_birthday: option(`${year}/01/01`, `${year}-01-01`) };
};
const works = (server: number) => ({ employment_status: EmploymentStatus({ server }) });
const industries = () => setIndustries([{ code: 1, name: 'Education', careers: [] }]);
const hongKong = CountryInfo({ country_code: 'HKG' });
/**
 * Later spreads win: the answers of a test replace the default residence and birthday.
 */
const open = (step: unknown, answers: Answers, prepare?: () => void) =>
  openStep(
    step,
    { ...{ license: 'QVHK', live_country: hongKong }, ...born(40), ...answers },
    prepare,
  );

// Several tests compare complaints with their wording, so the real texts must be loaded first.
beforeEach(() => loadTexts('qvhk'));

test('work: what another entity offers is asked again, a position goes with its job', async () => {
  const foreign = { employment_career: { code: 100, name: 'Engineer' } };
  const step = await open(OaHKJobInfoPage, { ...works(6), ...foreign }, industries);
  // Status 6 and position 100 aren't offered by this form: the status falls back to 0 and the
  // position is emptied.
  expect([getFormField('employment_status')?.server, getFormField('employment_career')]).toEqual([
    0,
    null,
  ]);
  step.answer('employment_business', { code: 1, name: 'Education' });
  // The name is left empty on purpose: the code alone has to find the listed position with its
  // name.
  step.answer('employment_career', { code: 1002, name: '' });
  expect(step.item('employment_career')?.value).toMatchObject({ name: 'Senior Management' });
  step.answer('employment_education_level', option('', 1));
  step.answer('employment_status', EmploymentStatus({ server: 2 }));
  // Undefined means that the item is gone, null that it is there without an answer. Status 2 is a
  // student, who isn't asked for a position and isn't offered level 1.
  expect(
    ['employment_career', 'employment_education_level'].map(key => step.item(key)?.value),
  ).toEqual([undefined, null]);
});

test.each([
  [18, 21, ''],
  [19, 22, 'does not match your age'],
  [20, 22, ''],
])('investments: at %i the usual years are %i', async (age, years, complaint) => {
  const step = await open(OaHKInvestmentInfoPage, born(age));
  // 21 is the first band and 22 the second, which starts at one year. At 19 only one year has
  // passed since 18, so the second band brings the complaint; at 20 it is two.
  expect(getFormField('stk_trade_year')?.server).toBe(years);
  expect(step.complaint('stk_trade_year')).toMatch(complaint);
  expect(step.complaint('stk_trade_year', option('', 25))).toMatch('does not match');
  // The mocked list does offer treasury_perm, so the form itself leaves it out.
  expect(step.keys()).not.toContain('treasury_perm');
});

test('investments: what a submitted application was not made for is off', async () => {
  const step = await open(OaHKInvestmentInfoPage, {}, () => {
    session.isContinueStatus = true;
    // Only stk_perm was submitted, so opt_perm has to come up as off and not as presumed.
    customerInfo.data = { stk_perm: 1 };
  });
  expect(['stk_perm', 'opt_perm'].map(key => step.item(key)?.value)).toEqual([true, false]);
  // The cast only satisfies the type of the key; at run time opt_perm is answered.
  step.answer('opt_perm' as 'stk_perm', true);
  // Years are presumed for new applications only, so in a submitted one a product switched on
  // later asks for them.
  expect(step.complaint('opt_trade_year')).toMatch('Please select');
});

// 20 and 21 mark the lower limit exactly. The upper one lies somewhere between 65 and 75 and isn't
// pinned down here.
test.each([
  [20, 'CASH'],
  [21, 'MARGIN'],
  [65, 'MARGIN'],
  [75, 'CASH'],
])(
  'investments: at %i an "ib" account is presumed to be %s, like any other',
  async (age, presumed) => {
    await open(OaHKInvestmentInfoPage, { ...born(age), open_account_type: 'ib' });
    expect(accountCapability()).toBe(presumed);
  },
);

test('the declarations are accepted for one kind of account and the agreements above them', async () => {
  const student = works(2);
  const { item, answer, tell } = await open(OaHKAgreementPage, student);
  const isTicked = () => {
    // fillForm changes the answers behind the form's back, so the form is refreshed before the
    // tick is read.
    (topStep() as FormStepEntry).state.form.refresh();
    return item('HK_AGREEMENT_CHECK1')?.value;
  };
  answer('HK_AGREEMENT_CHECK1', true);
  tell('HK_AGREEMENT_CHECK1', true);
  expect(isTicked()).toBe(true);
  fillForm(works(0));
  expect(isTicked()).toBe(false);
  fillForm({ account_capability: 'CASH' });
  // The acceptance wasn't lost, only out of force: it was given as a student, and it counts again
  // once the account is of the kind CASH.
  expect(isTicked()).toBe(true);
  fillForm({ agreement_ids: '15' });
  // The kind of account is still the same; the other agreements alone take the tick away.
  expect(isTicked()).toBe(false);
});

test('home: an area that is no longer listed stands nowhere, and is asked for again', async () => {
  const step = await open(OaHKAddressInfoPage, {
    ...{ country: hongKong, tax_country: hongKong, oversea1_issue_country: hongKong },
    ...{ home_district: { name: 'Old Town', abbr: 'OLD' }, home_estate: 'JADE COURT' },
    oversea1_gender: option('', 0),
  });
  // OLD isn't among the mocked areas, so the composed address leaves it out and consists of the
  // estate alone.
  expect(step.item('hk_home_detail')?.value).toBe('JADE COURT');
  expect(step.complaint('home_district')).toBe('Please select Area');
  // The submission refuses the outdated area with the same message, so it can't slip through past
  // the form.
  expect(hkSubmitData).toThrow('Please select Area');
});

test('money: a past salary alone brings no large income', async () => {
  const step = await open(OaHKAssetInfoPage, { ...works(3), HK_SOURCE_OF_FUND: [0] });
  const complaint = (band: number) => step.complaint('net_annual_income', option('', band));
  // Status 3 is retired and source 0 the salary. Band 302 still passes and 303 is the first to be
  // questioned; a further source, 4, settles it below.
  expect([complaint(302), complaint(303)]).toEqual(['', expect.stringContaining('600k')]);
  step.answer('HK_SOURCE_OF_FUND', [0, 4]);
  expect(complaint(303)).toBe('');
});

test('taxes: each residence has its own country, and answers that were given for it', async () => {
  const china = CountryInfo({ country_code: 'CHN' });
  const step = await open(OaHKAssetInfoPage, {
    ...{ tax_country: hongKong, oversea1_id_number: 'A1234567', HK_OTHER_TAX_COUNTRY_COUNT: 1 },
    ...{ tax_country1: china, tax_number1: '110101' },
  });
  // For Hong Kong the number of the identity document serves as the tax number, so there is no
  // switch for having none.
  expect(step.item('tax_number')?.value).toBe('A1234567');
  expect(step.keys()).not.toContain('tax_number_switch_new');
  // Switched to 1, the second residence asks for the reason why there is no number.
  step.tell('tax_number_switch1_new', 1);
  expect(step.keys()).toContain('no_tax_reason1');
  step.answer('tax_country1', CountryInfo({ country_code: 'JPN' }));
  // The switch and the number were given for China; with Japan in its place the switch is back at
  // 0 and the number is gone.
  expect([step.item('tax_number_switch1_new')?.value, step.item('tax_number1')?.value]).toEqual([
    0,
    null,
  ]);
  step.answer('tax_country', CountryInfo({ country_code: 'GBR' }));
  // The number of the Hong Kong document must not stay behind as the tax number of another
  // country.
  expect(step.item('tax_number')?.value).toBeNull();
});

test('taxes: a Hong Kong identity card means Hong Kong, which then stands there once', async () => {
  const japan = CountryInfo({ country_code: 'JPN' });
  const permit = { id_type: 'residence_permit_ids' };
  const answers = {
    ...{ oversea1_id_type_model: permit, oversea1_id_number: 'A1234567' },
    ...{ tax_country: japan, tax_number: 'J1' },
    ...{ HK_OTHER_TAX_COUNTRY_COUNT: 1, tax_country1: hongKong, tax_number1: 'A1234567' },
  };
  const countries = async (answers: Answers) => {
    const { item } = await open(OaHKAssetInfoPage, answers, () =>
      setCountryList([{ items: [] }, { items: [hongKong] }]),
    );
    const first = item('tax_country') as FormItemPicker;
    // The second value is true when the country can't be picked, that is when the item has no
    // onPick.
    return [first.value, !first.onPick, item('tax_number')?.value, item('tax_country1')?.value];
  };
  // A residence permit proves no tax residence: Japan stays first and can be changed, with Hong
  // Kong as the second country.
  expect(await countries(answers)).toEqual([japan, false, 'J1', hongKong]);
  const card = { id_type: 'national_ids' };
  const corrected = { ...answers, oversea1_id_type_model: card };
  // With the identity card Hong Kong moves to the first place and is fixed there. The second entry
  // for it is emptied, so that the country isn't listed twice.
  expect(await countries(corrected)).toEqual([hongKong, true, 'A1234567', null]);
  // The stored answer has to go as well, not just what the item displays.
  expect(getFormField('tax_number1')).toBeNull();
});

test('taxes: the forms of a submitted application name its area; a masked number is no tax number', async () => {
  const number = '******(7)';
  // The area has a code but no name, as after a submission; the name has to come from the list of
  // areas.
  const held = { home_district: { name: '', abbr: 'KLN' }, oversea1_id_number: number };
  const step = await open(OaHKAssetInfoPage, { ...held, tax_country: hongKong }, () => {
    session.isContinueStatus = true;
    customerInfo.data = { mask_id_no: number };
  });
  // The number equals the masked one in customerInfo, so it isn't taken over as the tax number,
  // although Hong Kong would otherwise allow it.
  expect([combinedHomeDetail(), step.item('tax_number')?.value]).toEqual(['Kowloon', null]);
});

// The mocked keyword is "bank". It is found whatever the case of the letters, "Bakery" doesn't
// contain it, and a retired applicant, status 3, gets the other answer despite the name.
test.each([
  ['Clay BANK', works(0), [0]],
  ['Clay Bakery', works(0), [1]],
  ['Clay Bank', works(3), [1]],
])('ties: who works for %s', async (employment_cpy_name, job, presumed) => {
  const step = await open(OaHKCompliancePage, {
    ...{ ...job, employment_cpy_name },
    account_capability: 'CASH',
  });
  expect(getFormField('HK_COMPLIANCE_DISCLOSURE2')).toEqual(presumed);
  expect(step.keys()).not.toContain('HK_COMPLIANCE_DISCLOSURE8');
  step.answer('HK_COMPLIANCE_DISCLOSURE1', [1]);
  // Answer 1 to the first question makes the number behind it compulsory, so an empty one brings a
  // complaint.
  expect(step.complaint('HK_COMPLIANCE_DISCLOSURE1_ID_NO', '')).toMatch('Please input');
});

test('ties: without the keywords the industry alone tells', async () => {
  // Fails for one call only; later calls get the keyword again.
  vi.mocked(getFinancialKeywords).mockResolvedValueOnce(failure());
  // There is no company name here, so the industry code is all that can lead to the answer.
  await open(OaHKCompliancePage, { ...works(7), employment_business: { code: 31 } });
  expect(getFormField('HK_COMPLIANCE_DISCLOSURE2')).toEqual([0]);
});
