/*
 * Opens the investment step through openStep with given answers and checks what it stores, which
 * items it lists and which complaints it makes. The product service is replaced by a fixed list,
 * so the results depend on the answers, the license and the age. Most tests only open the page,
 * which already runs its preparation, and some then change an answer and look again.
 */
import { expect, test, vi } from 'vitest';
import { accountCapability } from '../../model/account-capability.ts';
import type { AnswerKey, KeyOf } from '../../model/answers.ts';
import { getFormField } from '../../model/oa-model.ts';
import {
  CountryInfo,
  display,
  EmploymentStatus,
  type InvestExp,
  option,
  TradeProduct,
} from '../../model/option-values.ts';
import { isAsked } from '../../model/questions.ts';
import { tradeProductDisplay } from '../../service/reference-operations.ts';
import type { Answers } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaInvestmentPage from './OaInvestmentPage.tsx';

// Vitest moves this call above the imports. That works because products is read only when the
// mocked function is called, by which time the constant exists.
vi.mock('../../service/reference-operations.ts', () => ({
  tradeProductDisplay: vi.fn(async () => ({ isSuccess: true, data: products })),
}));
/**
 * Called without arguments it gives a product with no permission fields. One such product stands
 * third in the list, where the first list of keys below expects treasury_perm.
 */
const product = (...perm_fields: string[]) => TradeProduct({ name: perm_fields[0], perm_fields });
const products = [
  product('stk_perm', 'stk_short'),
  product('opt_perm'),
  product(),
  product('enhance_perm'),
  product('digital_currency_perm'),
];

/**
 * A birthday on 1 January has been reached on every day of the year, so the difference in years is
 * the exact age whenever the tests run.
 */
const born = (age: number) => {
  const year = new Date().getFullYear() - age;
  return { oversea1_birthday: option(`${year}/01/01`, `${year}-01-01`) };
};
const china = { country: CountryInfo({ country_code: 'CHN' }) };
/**
 * The given answers are spread last, so they override the license and the age of 40.
 */
const open = (answers: Answers) =>
  openStep(OaInvestmentPage, { license: 'QVSG', ...born(40), ...answers });
/**
 * The arguments are codes, not amounts: a times code of 22 is shown as "16-50" further down.
 */
const experience = (years: number, times: number, knowledge: number): InvestExp => ({
  tradeYears: option('', years),
  tradeTimes: option('', times),
  tradeKnowledge: option('', knowledge),
});

// The pairs 21 and 22, and 74 and 75, lie on either side of an age at which the result changes. At
// 22 an "ib" account becomes MARGIN although CASH was stored, whereas the QVNZ applicant who has
// chosen CASH keeps it.
test.each<[string, Answers, string]>([
  ['ib, 21', { open_account_type: 'ib', ...born(21) }, 'CASH'],
  ['ib, 22', { open_account_type: 'ib', ...born(22), account_capability: 'CASH' }, 'MARGIN'],
  ['ib, 74', { open_account_type: 'ib', ...born(74) }, 'CASH'],
  ['ib, 75', { open_account_type: 'ib', ...born(75) }, 'MARGIN'],
  ['Singapore, 20', { ...born(20), account_capability: 'MARGIN' }, 'CASH'],
  ['a student', { license: 'QVNZ', employment_status: EmploymentStatus({ server: 2 }) }, 'CASH'],
  ['who has chosen', { license: 'QVNZ', account_capability: 'CASH' }, 'CASH'],
  ['the first visit', { license: 'QVNZ' }, 'MARGIN'],
  ['QVTUVO', { license: 'QVTUVO' }, 'CASH'],
  [
    'QVTUVO, ib, without experience',
    { license: 'QVTUVO', open_account_type: 'ib', account_capability: 'CASH' },
    'CASH',
  ],
])('the kind of account: %s', async (_, answers, capability) => {
  await open(answers);
  expect(accountCapability()).toBe(capability);
});

test('every product is wanted, with enough experience, until it is switched off', async () => {
  const { keys, answer, complaint } = await open({});
  const shown = [
    'account_capability',
    'Trade Types',
    'stk_perm',
    'stock_invest_exp',
    'opt_perm',
    'option_invest_exp',
    'treasury_perm',
    'treasury_invest_exp',
    'enhance_perm',
    'digital_currency_perm',
  ];
  // The order counts too: each experience follows directly after the permission it belongs to.
  expect(keys()).toEqual(shown);
  expect(
    shown.filter(key => key.endsWith('_perm')).every(key => getFormField(key as KeyOf<boolean>)),
  ).toBe(true);
  // The experience filled in by the preparation has to pass the page's own validators.
  expect(['stock', 'option', 'treasury'].map(name => complaint(`${name}_invest_exp`))).toEqual([
    '',
    '',
    '',
  ]);
  answer('opt_perm', false);
  // Switching a product off only hides its experience. The answer stays stored.
  expect(keys()).not.toContain('option_invest_exp');
  expect(getFormField('option_invest_exp')).not.toBeNull();
});

test('Chinese applicants are offered no digital currencies, and cash only some products', async () => {
  const { keys, answer } = await open(china);
  expect(keys()).not.toContain('digital_currency_perm');
  answer('account_capability', 'CASH');
  // The products are loaded again asynchronously after the kind of account changes, so the check
  // is repeated until the warning appears.
  await vi.waitFor(() =>
    expect(keys()).toContain('Cash account does not support options and futures trading'),
  );
  expect(vi.mocked(tradeProductDisplay)).toHaveBeenLastCalledWith('CASH', 'QVSG');
});

test('experience that another entity asked for is replaced, other experience is named anew', async () => {
  // For QVSG the times code 1 is replaced by 21, while 22 is kept and gets its label from the
  // options.
  const [kept, foreign] = [experience(5, 22, 0), experience(5, 1, 2)];
  await open({ stock_invest_exp: kept, option_invest_exp: foreign });
  expect(display(getFormField('stock_invest_exp'))).toBe('5 years, 16-50, Limited');
  expect(getFormField('option_invest_exp')?.tradeTimes?.server).toBe(21);
});

// The last column is the beginning of the expected complaint, and an empty one means the answer is
// accepted. Neighbouring rows mark the limits: for QVSG stocks the times code 20 fails and 21
// passes, and for QVNZ the years code 6 fails at age 22 and passes at 23. The same answer can pass
// for stocks and fail for options.
test.each([
  ['QVSG', 40, 'stock', experience(1, 21, 1), ''],
  ['QVSG', 40, 'option', experience(1, 21, 1), 'To open options trading access, at least 2'],
  ['QVSG', 40, 'stock', experience(1, 20, 1), 'Total number of trading should be more than 6'],
  ['QVNZ', 40, 'stock', experience(1, 0, 1), 'Open stock trading permission to require'],
  ['QVNZ', 40, 'stock', experience(1, 1, 0), 'Opening stock requires'],
  ['QVNZ', 22, 'stock', experience(6, 1, 1), 'The year(s) of relative trading does not match'],
  ['QVNZ', 23, 'stock', experience(6, 1, 1), ''],
  ['QVNZ', 18, 'stock', experience(2, 1, 2), 'The year(s) of relative trading does not match'],
  ['QVNZ', 40, 'treasury', experience(0, 1, 1), 'To open Bond trading access, at least 1'],
])('%s, aged %i, with %s: %o', async (license, age, name, answer, message) => {
  const { complaint } = await open({ license, ...born(age) });
  const said = complaint(`${name}_invest_exp`, answer);
  // Every string starts with an empty one, so an accepted answer is tested for having no complaint
  // at all.
  expect(message ? said.startsWith(message) : !said).toBe(true);
});

test('QVTUVO asks a single question, whose answer leads on', async () => {
  const { item } = await open({ license: 'QVTUVO' });
  const none = item('None');
  // Narrows the type, since onPick is read from a picker item, and fails clearly if the row is not
  // there.
  if (none?.kind !== 'picker') throw new Error('no entry');
  await none.onPick?.(null);
  // "None" is the last of the four rows, which stores CASH together with the code 13.
  expect(getFormField('account_capability')).toBe('CASH');
  expect(isAsked('opt_perm' as AnswerKey)).toBe(false);
  expect(getFormField('stk_trade_year')?.server).toBe(13);
});
