import { beforeEach, expect, test } from 'vitest';
import { configuration } from './common-model.ts';
import { corvanHost, customerWithLicense, updateCustomerHost } from './corvan-host.ts';

const inTest = () => {
  configuration.value = null;
};
const online = () => {
  configuration.value = { isTest: false } as typeof configuration.value;
};
beforeEach(online);

test('a licence has its own customer host or the common one', () => {
  const common = { key: 'customer.COMMON', defaultUrl: 'https://customer.online.invalid' };
  for (const licence of [undefined, null, '', 'COMMON', 'QVMT'])
    expect(customerWithLicense(licence)).toEqual(common);
  expect(customerWithLicense('QVNZ')).toEqual({ ...common, key: 'customer.QVNZ' });
  const { defaultUrl } = customerWithLicense('QVHK');
  expect(defaultUrl).toBe('https://customer-qvhk.online.invalid');
});

test('an address from the host app is remembered in its environment only', () => {
  const before = customerWithLicense('QVSG');
  inTest();
  updateCustomerHost('QVSG', 'https://sg');
  updateCustomerHost('QVMT', 'https://mt');
  expect(customerWithLicense('QVSG').defaultUrl).toBe('https://sg');
  expect(customerWithLicense('QVMT')).toEqual({ key: 'customer.QVMT', defaultUrl: 'https://mt' });
  online();
  expect(customerWithLicense('QVSG')).toEqual(before);
});

test('some roles share an address', () => {
  expect(corvanHost('membership').defaultUrl).toBe(corvanHost('marketing').defaultUrl);
  expect(corvanHost('customerSupport').defaultUrl).toBe('https://customer.online.invalid/support');
  inTest();
  expect(corvanHost('membership').defaultUrl).toBe(corvanHost('iCorvan').defaultUrl);
});
