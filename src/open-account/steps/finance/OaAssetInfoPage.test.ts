import { describe, expect, test } from 'vitest';
import type { KeyOf } from '../../model/answers.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import {
  CountryInfo,
  EmploymentStatus,
  type FormDataString,
  option,
  TradeProduct,
} from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { isTaxFileNumber } from '../../sections/tax/tax-number.ts';
import { type Answers, fillForm } from '../../testing/fill-form.ts';
import { openStep } from '../../testing/open-step.ts';
import OaAssetInfoPage from './OaAssetInfoPage.tsx';

const born = (age: number) => {
  const year = new Date().getFullYear() - age;
  return { oversea1_birthday: option(`${year}/01/01`, `${year}-01-01`) };
};
const from = (code: string) => {
  const country = CountryInfo({ country_code: code, country: code });
  return { country, live_country: country, tax_country: country, oversea1_issue_country: country };
};
const open = (answers: Answers) =>
  openStep(OaAssetInfoPage, { license: 'QVNZ', ...born(35), ...from('CAN'), ...answers }, () =>
    offer('stk_perm', 'opt_perm'),
  );
const offer = (...perms: string[]) => {
  session.tradeProducts = perms.map(perm => TradeProduct({ perm_fields: [perm], products: [] }));
};
const ib = { open_account_type: 'ib' };
const cash = { account_capability: 'CASH' };
const student = { employment_status: EmploymentStatus({ server: 2 }) };
const codes = (...keys: KeyOf<FormDataString | number[]>[]) =>
  keys.map(key => {
    const answer = getFormField(key);
    return answer && 'server' in answer ? answer.server : answer;
  });

const tax = ['tax_number_switch_new', 'tax_number', 'Tax Information', 'W-8BEN'];
test.each<[string, Answers, string[]]>([
  [
    'an ordinary account',
    {},
    [
      ...['net_asset', 'net_annual_income', 'expected_deposit'],
      ...['open_account_purpose_enum_values', 'invest_target_enum_values'],
      ...['expected_deposit_freq_enum_values', ...tax, 'CRS'],
    ],
  ],
  [
    'an "ib" account',
    ib,
    ['net_current_asset', 'total_asset', 'net_annual_income', 'invest_target_enum_values', ...tax],
  ],
  [
    'Singapore',
    { license: 'QVSG' },
    [
      ...['total_asset', 'net_annual_income', 'source_wealth_enum_values'],
      ...['invest_target_enum_values', ...tax, 'CRS'],
    ],
  ],
  [
    'QVTUVO',
    { license: 'QVTUVO' },
    [
      ...['net_asset', 'net_annual_income', 'expected_deposit'],
      ...['open_account_purpose_enum_values', 'expected_deposit_freq_enum_values'],
    ],
  ],
])('asks for %s', async (_, answers, expected) => {
  expect((await open(answers)).keys()).toEqual(expected);
});

test('what most people of that age say is stored, and foreign answers are dropped', async () => {
  await open({ net_asset: option('0-100,000', 201) });
  expect(codes('net_asset', 'net_annual_income', 'expected_deposit')).toEqual([2, 2, 2]);
  expect(
    codes(
      'open_account_purpose_enum_values',
      'invest_target_enum_values',
      'expected_deposit_freq_enum_values',
    ),
  ).toEqual([[1], [1], [0]]);
  await open({ license: 'QVTUVO', net_asset: option('30M - 50M', 11) });
  expect(codes('net_asset', 'expected_deposit')).toEqual([null, null]);
  await open({ license: 'QVTUVO', ...ib });
  expect(codes('net_current_asset', 'total_asset', 'net_annual_income')).toEqual([2, 2, null]);
});

test('a margin account that may only trade stocks needs no more than cash', async () => {
  const { complaint } = await open({ ...ib, ...born(45) });
  const message = () => complaint('net_current_asset', band(1));
  expect(message()).toContain('75K - 100K');
  offer('stk_perm');
  expect(message()).toBe('');
  // QVTUVO offers options to the experienced alone
  const years = (code: number) => ({ stk_trade_year: option('', code), opt_perm: true });
  const inexperienced = { license: 'QVTUVO', account_capability: 'MARGIN', ...years(10) };
  await open({ ...ib, ...born(45), ...inexperienced });
  expect(message()).toBe('');
  fillForm(years(11));
  expect(message()).toContain('75K - 100K');
  // the answer counts, whatever the server lists
  offer('stk_perm');
  expect(message()).toContain('75K - 100K');
});

test('speculation, presumed for an "ib" account, goes with it', async () => {
  await open({ ...ib, open_account_type: 'bs', invest_target_enum_values: [0, 1] });
  expect(getFormField('invest_target_enum_values')).toEqual([1]);
});

test('purposes rule objectives out, which start anew with another purpose', async () => {
  const { answer, item, complaint } = await open({ invest_target_enum_values: [2, 3] });
  const banned = () => {
    const target = item('invest_target_enum_values');
    return target?.kind === 'checkBox' && target.disableValue;
  };
  expect(banned()).toEqual([0]);
  answer('open_account_purpose_enum_values', [1, 5]);
  expect(banned()).toEqual([0, 2, 4, 5]);
  expect(getFormField('invest_target_enum_values')).toEqual([1]);
  answer('open_account_purpose_enum_values', []);
  expect(banned()).toHaveLength(6);
  expect(complaint('open_account_purpose_enum_values')).toBeTruthy();
  answer('open_account_purpose_enum_values', [-1]);
  expect(complaint('open_account_purpose_other')).toBeTruthy();
});

const band = (code: number) => option('', code);
test.each<[string, Answers, string, unknown, string]>([
  ['derivatives at 45', { ...ib, ...born(45) }, 'net_current_asset', band(2), '75K - 100K'],
  ['derivatives at 45', { ...ib, ...born(45) }, 'net_current_asset', band(3), ''],
  ['cash', { ...ib, ...born(20) }, 'net_current_asset', band(0), '20K - 50K'],
  ['a student', student, 'net_annual_income', band(1), '0 – 40K'],
  ['a student', student, 'net_annual_income', band(0), ''],
  ['who earns', cash, 'net_annual_income', band(0), '40K - 45K'],
  ['derivatives at 55', { ...born(55), ...ib }, 'net_annual_income', band(0), ''],
  ['Singapore', { license: 'QVSG' }, 'net_annual_income', band(0), ''],
  ['net assets 3', { net_asset: band(3) }, 'expected_deposit', band(4), 'greater than net'],
  ['net assets 3', { net_asset: band(3) }, 'expected_deposit', band(3), ''],
  ['margin', ib, 'invest_target_enum_values', [0, 2], 'Margin account can only'],
  ['margin', ib, 'invest_target_enum_values', [1, 0], ''],
  ['margin', ib, 'invest_target_enum_values', [0, 2, 3], ''],
])('%s, %o: %s %o → "%s"', async (_, answers, key, value, message) => {
  const said = (await open(answers)).complaint(key, value);
  expect(message ? said.includes(message) : !said).toBe(true);
});

describe('taxes', () => {
  test('mainland Chinese and who comes with MyInfo are not asked', async () => {
    for (const answers of [from('CHN'), { license: 'QVSG', use_my_info: 0 }])
      expect((await open(answers)).keys()).not.toContain('tax_number_switch_new');
  });

  test('the answer decides between the number and the reason for none', async () => {
    const { keys, answer, tell, complaint } = await open({});
    tell('tax_number_switch_new', 1);
    expect(getFormField('tax_number_switch')).toBe(false);
    expect(keys()).not.toContain('tax_number');
    expect(complaint('no_tax_reason')).toBe('Reasons for no tax ID');
    answer('no_tax_reason', option('Other reasons, need to explain', 'other'));
    expect(complaint('no_tax_reason_description')).toBeTruthy();
  });

  test('what other answers tell follows them, until the applicant says otherwise', async () => {
    const { item, answer, tell, keys } = await open({
      license: 'QVSG',
      ...from('SGP'),
      ...student,
      oversea1_id_number: 'S1234567D',
    });
    expect([item('tax_number_switch_new')?.value, item('no_tax_reason')?.value]).toMatchObject([
      1,
      { server: '1' },
    ]);
    saveFormField('employment_status', EmploymentStatus({ server: 0 }));
    answer('net_annual_income', option('', 1));
    expect(item('tax_number')?.value).toBe('S1234567D');
    tell('tax_number_switch_new', 1);
    expect(keys()).toContain('no_tax_reason');
    expect(item('no_tax_reason')?.value).toBeNull();
  });

  test('an Australian number proves itself', async () => {
    expect(['123456782', '123456783', '00000000', '000000000'].map(isTaxFileNumber)).toEqual([
      true,
      false,
      false,
      false,
    ]);
    const { complaint } = await open(from('AUS'));
    expect(complaint('tax_number', '123456782')).toBe('');
    expect(complaint('tax_number', '1234567')).toBeTruthy();
  });
});
