import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CommonConfiguration } from '../platform/host-records.ts';
import { simulatedHost } from '../platform/simulated-host.ts';
import { read, readUntil, write } from './back-end.ts';
import {
  configuration,
  loadCommonConfiguration,
  updateCommonConfiguration,
} from './common-model.ts';
import { failure, type Result } from './result.ts';

const settings = (values: object = {}) =>
  CommonConfiguration({ accessToken: 'old', tradeToken: 'old', uuid: 'Ana', ...values });
const refused = () => failure('Please log in again', 10502);

/** What the back end was asked: each request with its end and the way to answer it. */
let requests: { end?: AbortSignal | undefined; answer: (result: Result<number>) => void }[];
/** What each reader has heard, in the order in which they asked. */
let heard: unknown[];
/** The open pages: the newest one reads, the oldest one is left. */
let pages: AbortController[];
let host: ReturnType<typeof simulatedHost>;

const send = (end?: AbortSignal) =>
  new Promise<Result<number>>(answer => requests.push({ end, answer }));

const steps = {
  read() {
    const reader = heard.push('nothing') - 1;
    readUntil(pages.at(-1)!.signal, () => read('tasks', send)).then(({ data, message }) => {
      heard[reader] = data ?? message;
    });
  },
  wait: () => vi.advanceTimersByTimeAsync(1001),
  write: () => write(async () => failure()),
  open: () => pages.push(new AbortController()),
  leave: () => pages.shift()!.abort(),
  return: () => document.dispatchEvent(new Event('visibilitychange')),
  settings: () => updateCommonConfiguration(settings({ lang: 'en_US' })),
  refuse: () => requests.at(-1)!.answer(refused()),
  renew() {
    host.answers.getCommonConfiguration = JSON.stringify(settings({ tradeToken: 'new' }));
  },
  renewLate() {
    const renewed = JSON.stringify(settings({ tradeToken: 'new' }));
    host.answers.getCommonConfiguration = () =>
      new Promise(resolve => setTimeout(resolve, 1500, renewed));
  },
};

beforeEach(() => {
  vi.useFakeTimers();
  [requests, heard, pages] = [[], [], [new AbortController()]];
  updateCommonConfiguration(settings());
  host = simulatedHost({ getCommonConfiguration: JSON.stringify(settings()) });
});
afterEach(() => void vi.useRealTimers());

test.each<[string, (keyof typeof steps)[], requests: number, heard: unknown[]]>([
  ['equal ones share an answer', ['read', 'read'], 1, [1, 1]],
  ['a later one takes the place of an older one', ['read', 'wait', 'read'], 2, [2, 2]],
  ['what was sent meanwhile outdates an older one', ['read', 'write', 'read'], 2, [2, 2]],
  ['they are asked again in the foreground', ['read', 'return'], 2, [2]],
  ['they are asked again with new settings', ['read', 'settings'], 2, [2]],
  ['they end with their page', ['read', 'leave'], 1, ['nothing']],
  ['a page opened again asks anew', ['read', 'leave', 'open', 'read'], 2, ['nothing', 2]],
  ['another page still hears', ['read', 'open', 'read', 'leave'], 1, ['nothing', 1]],
  ['a refused token is renewed', ['renew', 'read', 'refuse'], 2, [2]],
  ['it is renewed once', ['renew', 'read', 'refuse', 'refuse'], 2, ['Please log in again']],
  [
    'who asks meanwhile waits for it, too',
    ['renewLate', 'read', 'refuse', 'wait', 'read', 'refuse', 'wait'],
    3,
    [3, 3],
  ],
  ['the same one may be refused for a moment', ['read', 'refuse'], 2, [2]],
  ['or for good', ['read', 'refuse', 'refuse'], 2, ['Please log in again']],
])('reads: %s', async (_, given, count, expected) => {
  for (const step of given) {
    await steps[step]();
    await vi.advanceTimersByTimeAsync(0);
  }
  // a browser would hold back the newest one if an older one were still open
  expect(requests.slice(0, -1).filter(({ end }) => !end?.aborted)).toEqual([]);
  requests.at(-1)?.answer({ isSuccess: true, data: count });
  await vi.advanceTimersByTimeAsync(0);
  expect([requests.length, heard]).toEqual([count, expected]);
});

test.each([
  ['lost', failure(), { again: true }, 1, 0],
  ['refused', refused(), { again: true }, 2, 1],
  ['refused where it would pay', refused(), {}, 1, 1],
  ['of somebody who was logged out', failure('', 10504), { again: true }, 1, 0],
])('what is sent, %s', async (_, result, options, sends, questions) => {
  const sent = vi.fn(async () => result);
  expect(await write(sent, options)).toBe(result);
  expect(sent).toHaveBeenCalledTimes(sends);
  expect(host.sent('getCommonConfiguration')).toHaveLength(questions);
});

test.each([
  [{ tradeToken: 'new' }, true],
  [{ lang: 'zh_CN', colorMode: 0 }, true],
  [{ uuid: 'Bo', accessToken: 'new' }, false],
  [{ uuid: null, accessToken: null }, false],
])('settings that changed in the host: %j', async (values, isTaken) => {
  host.answers.getCommonConfiguration = JSON.stringify(settings(values));
  await loadCommonConfiguration();
  expect(configuration.value).toEqual(settings(isTaken ? values : {}));
});

test('settings without a user keep the known one, and the next one out', async () => {
  for (const values of [{ uuid: null }, { uuid: 'Bo' }]) {
    host.answers.getCommonConfiguration = JSON.stringify(
      settings({ ...values, accessToken: 'new' }),
    );
    await loadCommonConfiguration();
    expect(configuration.value).toEqual(settings({ accessToken: 'new' }));
  }
});
