import { afterAll, expect, test } from 'vitest';
import { flushLogLines } from '../platform/log-lines.ts';
import { registerScreens } from '../ui/screens.ts';
import { readInitialRoute } from './initial-route.ts';

afterAll(flushLogLines);
registerScreens({ OaPage: { code: async () => () => null, texts: 'open-account' } });

test.each([
  ['OaPage', { name: 'OaPage', colorMode: 1 }],
  ['{"name":"OaPage","params":{"a":1},"colorMode":0}', { params: { a: 1 }, colorMode: 0 }],
  ['{"name":"OaPage","configuration":{"buildType":"1"}}', { name: 'OaPage', configuration: null }],
  ['{"name":5}', { name: null }],
  ['abc', { name: null }],
  [undefined, { name: null }],
])('%s is read', (given, route) => {
  window.corvanInitialRoute = given;
  expect(readInitialRoute()).toMatchObject(route);
  expect(window.corvanInitialRoute).toBeUndefined();
});
