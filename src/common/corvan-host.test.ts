import { readFileSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';
import { CommonConfiguration } from '../platform/host-records.ts';
import { simulatedHost } from '../platform/simulated-host.ts';
import { configuration } from './common-model.ts';
import {
  corvanHost,
  customerWithLicense,
  futureHost,
  hostAddress,
  updateCustomerHost,
} from './corvan-host.ts';

const asked = vi.hoisted(() => new Set<string>());
vi.mock('../platform/settings.ts', async original => {
  const { defaultHost } = await original<typeof import('../platform/settings.ts')>();
  return {
    defaultHost(...[environment, name]: Parameters<typeof defaultHost>) {
      asked.add(`CORVAN_${environment}_${name}_HOST`);
      return defaultHost(environment, name);
    },
  };
});

const inTest = () => {
  configuration.value = null;
};
const online = () => {
  configuration.value = { isTest: false } as typeof configuration.value;
};
beforeEach(online);

test.each([
  [null, 'test'],
  [{ isTest: true }, 'test'],
  [{ isTest: false }, 'online'],
  [{}, 'online'],
])('with the settings %j requests go to the %s back ends', (settings, environment) => {
  configuration.value = settings && CommonConfiguration(settings);
  expect(corvanHost('oauth').defaultUrl).toContain(`//oauth.${environment}.`);
});

test('a licence has its own customer host or the common one', () => {
  const common = { key: 'customer.COMMON', defaultUrl: 'https://customer.online.invalid' };
  for (const licence of [undefined, null, '', 'COMMON', 'QVMT'])
    expect(customerWithLicense(licence)).toEqual(common);
  expect(customerWithLicense('QVNZ')).toEqual({ ...common, key: 'customer.QVNZ' });
  const { defaultUrl } = customerWithLicense('QVHK');
  expect(defaultUrl).toBe('https://customer-qvhk.online.invalid');
});

test('every back end is a setting that a build asks for', () => {
  const settings = readFileSync('.env.example', 'utf8').match(/^CORVAN_(ONLINE|TEST)_\w+_HOST/gm);
  expect([...asked].sort()).toEqual(settings!.sort());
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

test('a slow host app keeps nobody waiting, but what it says late still counts', async () => {
  vi.useFakeTimers();
  simulatedHost({
    getHostNameByKey: (key: string) =>
      new Promise<string>(resolve => setTimeout(resolve, 6000, `https://${key}`)),
  });
  const marketing = futureHost('marketing');
  const asked = Promise.all([marketing(), hostAddress(corvanHost('oauth'))]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(await asked).toEqual([corvanHost('marketing').defaultUrl, corvanHost('oauth').defaultUrl]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await marketing()).toBe('https://marketing');
  vi.useRealTimers();
});
