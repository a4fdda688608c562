/*
 * Plays the movements of the preview kit on a processor slowed four times and reports what share
 * of their due frames came late. `watch` runs one movement through `lateFrames` and adds the
 * result to the sums in `frames`, so each percentage rests on all turns together. The listeners in
 * the page have to stand before a movement starts, since the first animation, transition or scroll
 * event begins the counting.
 */
import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { previewUrl, report, slowPhone } from './slow-phone.ts';

const WATCHED_MS = 200;
/** How often each movement is watched: one turn has about 12 frames, and a single late one would be 8 %. */
const TURNS = 5;

/** Counts the frames that are due in the first moments of a movement, and those of them that come late. */
async function lateFrames(page: Page, move: () => Promise<unknown>) {
  // Not awaited here: the listeners must be on their way to the page before `move` runs, and the
  // promise resolves only after the movement has been watched.
  const frames = page.evaluate(
    ms =>
      new Promise<number[]>(resolve => {
        const times: number[] = [];
        const watch = (now: number) => {
          times.push(now);
          if (now - times[0]! < ms) requestAnimationFrame(watch);
          else resolve(times);
        };
        const begin = () => {
          if (!times.length) requestAnimationFrame(watch);
        };
        for (const type of ['animationstart', 'transitionstart', 'scroll']) {
          document.addEventListener(type, begin, { capture: true, once: true });
        }
      }),
    WATCHED_MS,
  );
  await move();
  const times = await frames;
  // At 60 frames a second, 200 ms have room for 12. Eleven recorded times enclose 10 intervals, so
  // 2 of the 12 came late.
  const due = Math.round((times.at(-1)! - times[0]!) / (1000 / 60));
  return { late: due - (times.length - 1), due };
}

test('animations', async () => {
  const page = await slowPhone(4);
  await page.goto(`${previewUrl}preview/kit/index.html?measured`);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Message').waitFor();
  const session = await page.context().newCDPSession(page);
  const banner = page.getByRole('button', { name: 'Invite a friend' });
  const swipe = async () => {
    const box = (await banner.boundingBox())!;
    await session.send('Input.synthesizeScrollGesture', {
      x: 300,
      y: box.y + 40,
      xDistance: -250,
      speed: 1200,
    });
  };
  const frames: Record<string, { late: number; due: number }> = {};
  const watch = async (what: string, move: () => Promise<unknown>) => {
    const { late, due } = await lateFrames(page, move);
    const sum = frames[what] ?? { late: 0, due: 0 };
    frames[what] = { late: sum.late + late, due: sum.due + due };
  };
  for (let turn = 0; turn < TURNS; turn++) {
    for (const name of ['Message', 'Short sheet', 'Sheet']) {
      // A trial click waits until the button can be pressed but does not press it, which keeps
      // that waiting out of the watched movement.
      await button(name).click({ trial: true });
      await watch(name, () => button(name).click());
      await watch(`${name}, leaving`, () => page.keyboard.press('Escape'));
    }
    await button('Toast').click({ trial: true });
    await watch('Toast', () => button('Toast').click());
    await banner.scrollIntoViewIfNeeded();
    await watch('swiping a pager', swipe);
  }
  for (const [what, { late, due }] of Object.entries(frames))
    report(`${what}: late frames`, (100 * late) / due, '%', 5);
  await page.context().close();
});
