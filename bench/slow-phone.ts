import { gzipSync } from 'node:zlib';
import { chromium, type Page } from 'playwright-core';
import { afterAll, inject } from 'vitest';

const browser = await chromium.connect(inject('browserEndpoint'));
afterAll(() => browser.close());

export const previewUrl = inject('previewUrl');

/** A fresh page on a phone whose processor is that many times slower than this machine's. */
export async function slowPhone(rate: number): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
  return page;
}

/** Counts what the page's scripts weigh on the line (gzip). */
export function countScripts(page: Page): () => Promise<number> {
  const bodies: Promise<Buffer>[] = [];
  page.on('response', response => {
    if (response.url().endsWith('.js')) bodies.push(response.body());
  });
  return async () =>
    (await Promise.all(bodies)).reduce((sum, body) => sum + gzipSync(body).length, 0);
}

/**
 * Drags the page's middle by so many pixels, left or up where negative, and gives the time between two
 * frames that only every twentieth took longer than, in milliseconds.
 */
export async function frameTimeWhileDragging(page: Page, by: { x?: number; y?: number }) {
  const gesture = await page.context().newCDPSession(page);
  const { width, height } = page.viewportSize()!;
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(window, { frames });
    requestAnimationFrame(function next(now) {
      if (frames.push(now) < 10_000) requestAnimationFrame(next);
    });
  });
  await gesture.send('Input.synthesizeScrollGesture', {
    x: width / 2,
    y: height / 2,
    xDistance: by.x ?? 0,
    yDistance: by.y ?? 0,
    speed: 1200,
    gestureSourceType: 'touch',
  });
  const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames);
  const times = frames.slice(1).map((time, index) => time - frames[index]!);
  return times.sort((a, b) => a - b)[Math.floor(times.length * 0.95)]!;
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** Prints a figure with its aim; a figure off its aim is marked, not hidden. */
export function report(what: string, value: number, unit: string, aim?: number) {
  const verdict = aim === undefined ? '' : value <= aim ? `(aim ${aim})` : `(AIM ${aim} MISSED)`;
  console.log(`${what.padEnd(58)} ${value.toFixed(2).padStart(9)} ${unit} ${verdict}`);
}
