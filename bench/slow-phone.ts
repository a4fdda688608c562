import { availableParallelism, loadavg } from 'node:os';
import { gzipSync } from 'node:zlib';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { afterAll, expect, inject } from 'vitest';

const browser = await chromium.connect(inject('browserEndpoint'));
afterAll(() => browser.close());

export const previewUrl = inject('previewUrl');

export const viewport = { width: 360, height: 740 };

/** A fresh page on a phone whose processor is that many times slower than this machine's. */
export async function slowPhone(rate: number, own?: BrowserContext): Promise<Page> {
  const context = own ?? (await browser.newContext({ viewport }));
  const page = await context.newPage();
  await slowDown(page, rate);
  return page;
}

export async function slowDown(page: Page, rate: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/** What had come by a moment of the page, as it weighs on the line, in kilobytes. */
export async function fileBytes(page: Page, until: number) {
  const names = await page.evaluate(
    time =>
      performance
        .getEntriesByType('resource')
        .filter(({ startTime, duration }) => startTime + duration <= time)
        .map(({ name }) => name),
    until,
  );
  const sizeOf = async (kind: RegExp) => {
    const files = await Promise.all(
      [...new Set(names)]
        .filter(name => kind.test(name))
        .map(async name => (await page.request.get(name)).body()),
    );
    return files.reduce((sum, file) => sum + gzipSync(file).length, 0) / 1000;
  };
  return {
    script: await sizeOf(/\.js$/),
    style: await sizeOf(/\.css$/),
    font: await sizeOf(/\.woff2$/),
  };
}

/** How many requests had to follow one another until a moment of the page, the page's own among them. */
export const roundsUntil = (page: Page, until: number): Promise<number> =>
  page.evaluate(time => {
    const rounds: { end: number; round: number }[] = [];
    for (const { name, startTime, duration } of performance.getEntriesByType('resource')) {
      const end = startTime + duration;
      // what is late with the font are only the letters' shapes
      if (end > time || /\.woff2$/.test(name)) continue;
      const before = rounds.filter(each => each.end <= startTime).map(each => each.round);
      rounds.push({ end, round: Math.max(1, ...before) + 1 });
    }
    return Math.max(...rounds.map(each => each.round));
  }, until);

/**
 * Scrolls what lies in the page's middle, or as far down as told, by so many pixels, left or up where
 * negative. Gives in milliseconds what only every twentieth frame took longer to come than, and the page's
 * own work for a frame, whatever else this machine is busy with.
 */
async function scroll(page: Page, by: { x?: number; y?: number }, down?: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const workSoFar = async () =>
    (await session.send('Performance.getMetrics')).metrics.find(
      ({ name }) => name === 'TaskDuration',
    )!.value * 1000;
  await page.evaluate(() => {
    const seen = { frames: [] as number[], scrolls: 0, done: false };
    Object.assign(window, { seen });
    document.addEventListener('scroll', () => seen.scrolls++, true);
    requestAnimationFrame(function next(now) {
      seen.frames.push(now);
      if (!seen.done) requestAnimationFrame(next);
    });
  });
  const before = await workSoFar();
  const { width, height } = page.viewportSize()!;
  await session.send('Input.synthesizeScrollGesture', {
    x: width / 2,
    y: down ?? height / 2,
    xDistance: by.x ?? 0,
    yDistance: by.y ?? 0,
    speed: 1200,
  });
  const work = (await workSoFar()) - before;
  const { frames, scrolls } = await page.evaluate(() => {
    const { seen } = window as unknown as {
      seen: { frames: number[]; scrolls: number; done: boolean };
    };
    seen.done = true;
    return seen;
  });
  if (scrolls < frames.length / 4) throw new Error(`${scrolls} scrolls in ${frames.length} frames`);
  const times = frames.slice(1).map((time, index) => time - frames[index]!);
  times.sort((a, b) => a - b);
  return { frame: times[Math.floor(times.length * 0.95)]!, work: work / frames.length };
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** How much longer the same work may take from one run to the next; on a busy machine it takes any time. */
const noise = () => (loadavg()[0]! > availableParallelism() ? Number.POSITIVE_INFINITY : 0.15);

/** Prints a figure with its aim; the test fails when that is missed by more than the noise. */
export function report(what: string, value: number, unit: string, aim?: number) {
  const verdict = aim === undefined ? '' : value <= aim ? `(aim ${aim})` : `(AIM ${aim} MISSED)`;
  console.log(`${what.padEnd(58)} ${value.toFixed(2).padStart(9)} ${unit} ${verdict}`);
  if (aim === undefined) return;
  const isTimed = ['ms', '×', '%'].includes(unit);
  expect.soft(value, what).toBeLessThanOrEqual(isTimed ? aim * (1 + noise()) : aim);
}

export async function reportScrolling(
  what: string,
  page: Page,
  moves: { x?: number; y?: number }[],
  down?: number,
) {
  const times: Awaited<ReturnType<typeof scroll>>[] = [];
  for (const by of moves) times.push(await scroll(page, by, down));
  report(`${what}: from frame to frame`, median(times.map(({ frame }) => frame)), 'ms', 17);
  report(`${what}: own work for a frame`, median(times.map(({ work }) => work)), 'ms', 10);
}
