/*
 * Checks rules that differ by entity: who is offered a margin account, where bonds are offered,
 * which address form applies and when the short brand name is used. Each test sets the entity and
 * the answers in the shared form, then asks the rule.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { shortBrandName } from '../../strings/text.ts';
import { isOpenMarginable } from './account-capability.ts';
import { addressForm } from './home-address.ts';
import { updateLicense } from './license.ts';
import { forgetForm, saveFormField } from './oa-model.ts';
import { CountryInfo, option, TradeProduct } from './option-values.ts';
import { ensureBondPerm, isSupportTreasury } from './trade-products.ts';

beforeEach(forgetForm);
afterEach(() => {
  vi.useRealTimers();
});

type Country = 'country' | 'live_country' | 'tax_country';
const live = (codes: Partial<Record<Country, string>>) => {
  for (const [key, code] of Object.entries(codes))
    saveFormField(key as Country, CountryInfo({ country_code: code }));
};
const born = (date: string) =>
  saveFormField('oversea1_birthday', option(date.replaceAll('-', '/'), date));

// Age 0 stands for an unknown birthday: none is saved in that row.
test.each([
  ['QVHK', 20, false],
  ['QVHK', 21, true],
  ['QVHK', 65, true],
  ['QVHK', 66, false],
  ['QVSG', 21, true],
  ['QVSG', 70, true],
  ['QVAU', 30, false],
  ['QVNZ', 0, true],
])('%s offers someone of %i a margin account: %s', (license, age, offered) => {
  // Everyone is born on 1 January, so by 1 June the birthday has passed and 2025 minus the birth
  // year is the exact age.
  vi.useFakeTimers({ now: new Date(2025, 5, 1) });
  saveFormField('license', license);
  if (age) born(`${2025 - age}-01-01`);
  expect(isOpenMarginable()).toBe(offered);
  // Being a student rules out margin even in the rows that offered it.
  saveFormField('employment_status', { value: 'Student', server: 2 });
  expect(isOpenMarginable()).toBe(false);
});

// A country without a form of its own gets the entity's last one: USA with QVSG gives COMMON.
test.each([
  ['QVSG', 'CHN', 'USA', 'CHN', false, 'COMMON'],
  ['QVSG', 'CHN', 'SGP', 'NZL', true, 'SGP'],
  ['QVNZ', 'CHN', 'NZL', 'CHN', false, 'NZL'],
  ['QVNZ', 'CHN', 'USA', 'CHN', true, 'COMMON'],
  ['QVNZ', 'USA', 'CHN', 'CHN', false, 'CHN'],
  ['QVHK', 'CHN', 'HKG', 'CHN', false, 'HKG'],
  ['QVLX', 'VNM', 'VNM', 'VNM', false, 'SIMPLE2'],
])('%s, from %s, living in %s, taxed in %s: bonds %s, address form %s', (...row) => {
  const [license, country, live_country, tax_country, bonds, form] = row;
  saveFormField('license', license);
  live({ country, live_country, tax_country });
  expect([isSupportTreasury(), addressForm()]).toEqual([bonds, form]);
});

test('bonds stand before the products that follow the known ones', () => {
  const products = ['stk_perm', 'opt_perm', 'fund_perm'].map(perm =>
    TradeProduct({ perm_fields: [perm] }),
  );
  const perms = () => ensureBondPerm(products).map(({ perm_fields }) => perm_fields[0]);
  saveFormField('license', 'QVSG');
  expect(perms()).toEqual(['stk_perm', 'opt_perm', 'treasury_perm', 'fund_perm']);
  // Without a product after the known ones, no bonds are added.
  expect(ensureBondPerm(products.slice(0, 2))).toHaveLength(2);
  saveFormField('license', 'QVAU');
  // Where bonds aren't offered, the very same array comes back, not a copy.
  expect(ensureBondPerm(products)).toBe(products);
});

test('the entity of several countries goes by the short name', () => {
  // Lower case works for the entity, too.
  updateLicense('qvlx');
  expect(shortBrandName.value).toBe(true);
  updateLicense('QVNZ');
  expect(shortBrandName.value).toBe(false);
});
