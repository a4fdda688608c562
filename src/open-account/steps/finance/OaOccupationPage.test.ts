/*
 * Opens the occupation step with given answers and checks which questions appear, what the
 * preparation stores and how later answers change it. Two industries are set before each opening,
 * and the user request is mocked. The expected keys depend on the license, the employment status,
 * the type of account and the country of residence.
 */
import { expect, test, vi } from 'vitest';
import * as plugin from '../../../platform/corvan-trade-plugin.ts';
import { setIndustries } from '../../model/loaded/industry-model.ts';
import { userInfo } from '../../model/loaded/user-info-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { CountryInfo, EmploymentStatus, IndustryInfo, option } from '../../model/option-values.ts';
import { getEmpStatusArray } from '../../model/options/employment-options.ts';
import { session } from '../../model/session.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaOccupationPage from './OaOccupationPage.tsx';

// The step makes this request only when session.isOCR is set. It succeeds here without data, so
// the e-mail test supplies its own.
vi.mock('../../service/start-operations.ts', () => ({
  getUserInfo: async () => ({ isSuccess: true, data: null }),
}));

const china = CountryInfo({ country_code: 'CHN' });
const open = (answers: Answers, prepare = () => {}) =>
  openStep(OaOccupationPage, answers, () => {
    // Industry 1 has no professions, so no stored profession can match it. Industry 30 with its
    // profession -1 serves the case where both are described in words.
    setIndustries([
      { code: 1, name: 'IT', careers: [] },
      { code: 30, name: 'Other', careers: [IndustryInfo({ code: -1 })] },
    ]);
    // Lets a test set up session or user data after the industries are in place.
    prepare();
  });
const working = (server: number) => ({ employment_status: EmploymentStatus({ server }) });

const NZ = ['regulatory_members', 'regulatory_stk_holder'];
/**
 * Gives keys such as regulatory_members_sg, in the order in which the page lists them.
 */
const SG = ['members', 'stk_holder', 'litigation', 'pep', 'high_risk'].map(
  name => `regulatory_${name}_sg`,
);
const business = ['employment_business', 'employment_career'];

test('a profession of another entity is asked for again', async () => {
  // This code is not among the professions of industry 1, so it is dropped, while the industry is
  // found by its code and gets its missing name.
  const hongKongs = { code: 1001, name: 'Senior Management' };
  await open({
    license: 'QVNZ',
    employment_business: { code: 1, name: null },
    employment_career: hongKongs,
  });
  expect(getFormField('employment_business')?.name).toBe('IT');
  expect(getFormField('employment_career')).toBe(null);
});

// Each row lists the keys that follow employment_status, in order. An entrepreneur with QVNZ has
// no profession to give, but with an "ib" account that question comes back, along with the work
// address and the source of wealth.
test.each<[string, Answers, string[]]>([
  [
    'employed in New Zealand',
    { license: 'QVNZ', ...working(0) },
    [...business, 'employment_cpy_name', ...NZ],
  ],
  [
    'an entrepreneur, who has no profession',
    { license: 'QVNZ', ...working(1) },
    ['employment_business', 'employment_cpy_name', ...NZ],
  ],
  [
    'self-employed',
    { license: 'QVNZ', ...working(7) },
    ['employment_business', 'employment_business_desc', ...NZ],
  ],
  ['without work', { license: 'QVSG', ...working(4) }, ['employment_income_source', ...SG]],
  ['a student', { license: 'QVNZ', ...working(2) }, ['Source Of Income', ...NZ]],
  [
    'employed in Singapore',
    { license: 'QVSG', live_country: china, ...working(0) },
    [
      ...business,
      'employment_cpy_name',
      'employment_cpy_country',
      'employment_cpy_address_detail',
      ...SG,
    ],
  ],
  ['employed elsewhere', { license: 'QVLX', ...working(0) }, [...business, ...SG]],
  [
    'an entrepreneur with an "ib" account, living in China',
    { license: 'QVNZ', open_account_type: 'ib', live_country: china, ...working(1) },
    [
      ...business,
      'employment_cpy_name',
      'employment_cpy_address',
      'employment_cpy_address_detail',
      'employment_wealth_source',
      ...NZ,
    ],
  ],
  [
    'who describes both the industry and the profession',
    {
      license: 'QVLX',
      employment_business: IndustryInfo({ code: 30 }),
      employment_career: IndustryInfo({ code: -1 }),
    },
    [...business, 'employment_business_other', 'employment_career_other', ...SG],
  ],
])('is asked: %s', async (_, answers, expected) => {
  const { keys } = await open(answers);
  // Leaves out titles, hints and other rows, some of which may have no key. "Source" is in the
  // pattern because the student's income item goes by its label, "Source Of Income".
  const asked = keys().filter(key => /^(employment|regulatory|Source)/.test(key ?? ''));
  expect(asked).toEqual(['employment_status', ...expected]);
});

test('each entity has its own statuses', async () => {
  // getEmpStatusArray takes no license and reads the current one from the model, so the codes must
  // be read after each opening and the calls awaited one by one.
  const codes = async (license: string) => {
    await open({ license });
    return getEmpStatusArray().map(({ server }) => server);
  };
  expect(await codes('QVLX')).toEqual([0, 7, 5]);
  expect(await codes('QVSG')).toEqual([0, 1, 2, 3, 4, 6, 7]);
  expect(await codes('QVAU')).toEqual([0, 3, 6, 7]);
});

test('what is not answered is stored as shown', async () => {
  const { item } = await open({ license: 'QVSG', open_account_type: 'ib', live_country: china });
  expect(getFormField('employment_status')?.server).toBe(0);
  expect(getFormField('employment_cpy_country')).toEqual(china);
  // The status defaults to 0, which is a job, so income from work is ticked as well. The work
  // country is copied from the country of residence.
  expect(getFormField('employment_wealth_source')).toEqual([1]);
  const income = option('Employment Income', 1);
  expect(item('employment_wealth_source')).toHaveProperty('options.1', income);
});

test('who becomes an entrepreneur lives on the work; the tick may be taken away', async () => {
  const { answer } = await open({ license: 'QVNZ', open_account_type: 'ib', ...working(2) });
  // A student starts without any source, so the later tick can only come from the change of
  // status.
  expect(getFormField('employment_wealth_source')).toBeNull();
  answer('employment_status', EmploymentStatus({ server: 1 }));
  expect(getFormField('employment_wealth_source')).toEqual([1]);
  // Income from work is added when the status changes, not when the sources do, so the user can
  // remove it.
  answer('employment_wealth_source', [8]);
  expect(getFormField('employment_wealth_source')).toEqual([8]);
});

test('who has no job any more does not live on it', async () => {
  const { answer } = await open({ license: 'QVNZ', open_account_type: 'ib' });
  // The status was prepared as a job. Changing it to 3 removes only code 1 from the list and
  // leaves 5.
  answer('employment_wealth_source', [1, 5]);
  answer('employment_status', EmploymentStatus({ server: 3 }));
  expect(getFormField('employment_wealth_source')).toEqual([5]);
});

test('an unticked declaration asks for details and is recorded with every refresh', async () => {
  const events = vi.spyOn(plugin, 'addAppBehaviorStat');
  const { answer, keys, complaint } = await open({ license: 'QVNZ' });
  answer('regulatory_stk_holder', false);
  answer('employment_status', EmploymentStatus({ server: 2 }));
  expect(keys()).toContain('regulatory_stk_holder_symbol');
  expect(complaint('regulatory_stk_holder_symbol')).toMatch(/^Please/);
  // One record comes from unticking the box and one from the change of status, which reports the
  // box again because it is still unticked.
  const told = events.mock.calls.filter(([{ name }]) => name === '职业信息-选项按钮2取消勾选');
  expect(told).toHaveLength(2);
});

test('a company goes by a real name', async () => {
  const { complaint } = await open({ license: 'QVNZ' });
  // True means rejected. The word "none" in small letters is refused even after a space, but
  // "None" passes, and spaces around a real name do no harm.
  const messages = [' ', ' none', 'None', ' Clay '].map(
    name => !!complaint('employment_cpy_name', name),
  );
  expect(messages).toEqual([true, true, false, false]);
});

test('an e-mail is asked after a recognised document, unless the login has one', async () => {
  const recognised = () => {
    session.isOCR = true;
  };
  expect((await open({ license: 'QVSG' }, recognised)).keys()).toContain('email');
  const withEmail = await open({ license: 'QVSG' }, () => {
    recognised();
    // Set in the same callback as the recognised document, so the two openings differ only in the
    // e-mail.
    userInfo.email = 'a@b.nz';
  });
  expect(withEmail.keys()).not.toContain('email');
});
