import { afterEach, expect, test, vi } from 'vitest';
import { flushLogLines } from '../platform/log-lines.ts';
import { simulatedHost } from '../platform/simulated-host.ts';
import { theme } from '../ui/theme.ts';
import { readInitialRoute } from './initial-route.ts';

afterEach(() => vi.restoreAllMocks());

const json = '{"name":"membershipHome"';
const settings = `${json},"configuration":{"colorMode":0,"accessToken":"secret"`;
test.each([
  ['membershipHome', 'white', { name: 'membershipHome' }],
  [undefined, 'white', { name: '' }],
  [`${json}}`, 'blue', { name: 'membershipHome', colorMode: 1 }],
  [`${json},"params":{"a":1},"colorMode":0}`, 'dark', { params: { a: 1 }, colorMode: 0 }],
  ['{"name":"OaPage","colorMode":0}', 'account', { name: 'OaPage' }],
  [`${settings}}}`, 'dark', { configuration: { accessToken: 'secret' } }],
  // cut off
  [settings, 'white', { configuration: null }],
  [
    `${settings},"buildType":"1"}}`,
    'dark',
    { name: 'membershipHome', configuration: null },
    'integer expected at configuration.buildType',
  ],
  ['{"name":5}', 'blue', { name: null }, 'text expected at name'],
  ['[]', 'blue', { name: null }, 'object expected'],
])('%s opens in the theme %s', (given, colours, route, fault?: string) => {
  const host = simulatedHost();
  const printed = vi.spyOn(console, 'error').mockReturnValue();
  window.corvanInitialRoute = given;
  expect(readInitialRoute()).toMatchObject(route);
  expect(window.corvanInitialRoute).toBeUndefined();
  expect(theme.value).toBe(colours);
  flushLogLines();
  expect(host.sent('postException')).toMatchObject(
    fault ? [{ crash_message: `RecordError: ${fault}` }] : [],
  );
  expect(JSON.stringify([host.calls, printed.mock.calls])).not.toContain('secret');
});
