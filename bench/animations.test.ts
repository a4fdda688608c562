import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { previewUrl, report, slowPhone } from './slow-phone.ts';

const WATCHED_MS = 200;

/** The share of the screen's frames that come late once something has begun to move. */
async function lateFrames(page: Page, move: () => Promise<unknown>) {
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
  const due = Math.round((times.at(-1)! - times[0]!) / (1000 / 60));
  return (100 * (due - (times.length - 1))) / due;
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
  for (const name of ['Message', 'Short sheet', 'Sheet', 'Toast']) {
    await button(name).click({ trial: true });
    report(`${name}: late frames`, await lateFrames(page, () => button(name).click()), '%', 5);
    if (name === 'Toast') break;
    const leave = () => page.keyboard.press('Escape');
    report(`${name}, leaving: late frames`, await lateFrames(page, leave), '%', 5);
  }
  await banner.scrollIntoViewIfNeeded();
  report('swiping a pager: late frames', await lateFrames(page, swipe), '%', 5);
  await page.context().close();
});
