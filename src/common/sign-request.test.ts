/*
 * Checks request signing against the preview back end's own verifier, with a simulated host app
 * supplying the time. The cases cover the choice of timestamp and key, fresh nonces and the
 * encoding of broken text.
 */
import type { IncomingMessage } from 'node:http';
import { afterEach, expect, test, vi } from 'vitest';
import { signatureFault } from '../../preview/back-end/checks.ts';
import { simulatedHost } from '../platform/simulated-host.ts';
import { configuration } from './common-model.ts';
import { queryText } from './query-text.ts';
import { signatureHeaders } from './sign-request.ts';

/**
 * The repeated `B` keeps its last value and capitals sort first, so the signed query is
 * `B=last&account_id=1&appName=`.
 */
const url = new URL("https://oauth.x/a%20b?appName=&account_id=1&B=it's+%2F%C3%A9&B=last");

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['{"server.timeStamp": 1e12}', 1e12],
  ['{"server.timeStamp": "soon"}', null],
  ['{}', null],
  ['no JSON', null],
  [new Error('refused'), null],
])('with the host time %s a request is signed', async (answer, time) => {
  // Fakes `Date` alone, so real timers still run. 5e11 is the device's time, expected whenever the
  // host gives no whole number.
  vi.useFakeTimers({ toFake: ['Date'], now: 5e11 });
  simulatedHost({ getSpecialConfig: answer });
  const headers = await signatureHeaders('POST', url, '{"a":"é"}');
  expect(headers['x-ca-timestamp']).toBe(String(time ?? 5e11));
});

test('the environment chooses the key, and every request has its own nonce', async () => {
  simulatedHost();
  const nonces = new Set<string>();
  for (const isTest of [undefined, false, true]) {
    // Without a configuration the online key is used, as with `isTest` false.
    configuration.value = isTest === undefined ? null : ({ isTest } as typeof configuration.value);
    const headers = await signatureHeaders('GET', url, null);
    expect(headers['x-ca-key']).toBe(isTest ? 'TEST_KEY' : 'PREVIEW_ONLINE_KEY_NAMED');
    nonces.add(headers['x-ca-nonce']);
    const request = { method: 'GET', headers } as unknown as IncomingMessage;
    expect(signatureFault(request, url, Buffer.alloc(0))).toBeUndefined();
    // The first check has used up the nonce, so the identical request now fails.
    expect(signatureFault(request, url, Buffer.alloc(0))).toBe('the nonce was used before');
  }
  expect(nonces.size).toBe(3);
});

test('half an emoji at the end of a device name leaves a good address', () => {
  expect(queryText([['device', 'Ana 😀 \ud83d']])).toBe('device=Ana+%F0%9F%98%80+%EF%BF%BD');
});
