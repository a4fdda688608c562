import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { chromium } from 'playwright-core';
import { afterAll } from 'vitest';
import { executablePath } from '../e2e/chromium.ts';
import { backEnd } from '../preview/back-end/server.ts';
import { slowPhone, viewport } from './slow-phone.ts';

/** In milliseconds, from the phone to the back ends and back. */
const ROUND = 100;
/**
 * The line's share of a back end's first answer, however fast the phone is: two rounds to connect, one to ask whether
 * the page may send the request, and one for the request itself.
 */
export const FIRST_ANSWER = 4 * ROUND;

const opened = new WeakMap<Socket, number>();
/** Since when the phone is connected to each back end. All requests share that connection, as over HTTP/2. */
const connected = new Map<string, number>();

/** Connecting takes two rounds, one of them for the encryption. */
const backEnds = createServer(async (request, response) => {
  const { host = '' } = request.headers;
  const since = Math.min(opened.get(request.socket)!, connected.get(host) ?? Infinity);
  connected.set(host, since);
  await wait(Math.max(0, since + 2 * ROUND - performance.now()) + ROUND);
  if (request.destroyed) return;
  request.headers.host = 'far.localhost';
  backEnd(request, response, () => response.destroy());
});
backEnds.on('connection', socket => opened.set(socket, performance.now()));
await new Promise<void>(resolve => backEnds.listen(0, resolve));
afterAll(() => backEnds.close());

/**
 * A slow phone with a long line to the back ends, which are where the build's settings say. Its browser is its own:
 * Chromium ignores "preconnect" in the contexts of a shared one.
 */
export async function farPhone(rate: number) {
  connected.clear();
  const { port } = backEnds.address() as AddressInfo;
  const context = await chromium.launchPersistentContext('', {
    viewport,
    executablePath,
    args: [`--host-resolver-rules=MAP *.test.invalid 127.0.0.1:${port}`],
  });
  const page = await slowPhone(rate, context);
  // at first a browser is busy with itself
  await page.waitForTimeout(1000);
  return page;
}
