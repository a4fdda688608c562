import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { median, previewUrl, report, slowPhone } from './slow-phone.ts';

/**
 * What each keystroke costs in milliseconds: its own events and the frame that shows it, without the
 * waiting for the screen in between.
 */
async function type(page: Page): Promise<number[]> {
  await page.getByRole('textbox').nth(30).focus();
  await page.evaluate(() => {
    const after = (run: () => void) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = run;
      port2.postMessage(null);
    };
    window.keystrokes = [];
    const measure = () => {
      const pressed = performance.now();
      let events = 0;
      after(() => {
        events = performance.now() - pressed;
      });
      requestAnimationFrame(() => {
        const frame = performance.now();
        after(() => window.keystrokes.push(events + performance.now() - frame));
      });
    };
    addEventListener('keydown', measure, true);
  });
  await page.keyboard.type('The quick brown fox jumps over the lazy dog', { delay: 60 });
  return page.evaluate(() => window.keystrokes);
}

test('typing into a form of 60 fields', async () => {
  const plain = await slowPhone(6);
  await plain.setContent('<textarea></textarea>'.repeat(60));
  report('keystroke to drawn frame in a bare input', median(await type(plain)), 'ms');
  await plain.close();

  const page = await slowPhone(6);
  await page.goto(new URL('preview/forms.html?form=sixty', previewUrl).href);
  await page.getByRole('textbox').last().waitFor();
  const before = await page.evaluate(() => window.drawnFields);
  const times = await type(page);
  const drawn = (await page.evaluate(() => window.drawnFields)) - before;
  report('the same on a form of 60 fields', median(times), 'ms', 16);
  report('fields drawn by a keystroke', drawn / times.length, '', 1);
  await page.close();
});
