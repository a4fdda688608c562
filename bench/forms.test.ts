/*
 * Measures typing into 60 text fields, in a form and, for comparison, in bare textareas. `type`
 * presses real keys with pauses and times each of them inside the page, while `fifty` fires input
 * events in a loop and forces the layout itself. The counter `window.drawnFields` tells how many
 * fields a keystroke draws, and lets `fifty` fail when its events had no effect.
 */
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
    // A message to oneself arrives as a new task. Posted from an event it runs after the handlers,
    // and posted from a frame callback it runs after that frame's style and layout.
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
        // With 3 ms for the events and 5 ms for the frame this stores 8 ms; the wait between the
        // two is in neither part.
        after(() => window.keystrokes.push(events + performance.now() - frame));
      });
    };
    // Capturing on the window starts the clock before handlers deeper in the document see the key.
    addEventListener('keydown', measure, true);
  });
  await page.keyboard.type('The quick brown fox jumps over the lazy dog', { delay: 60 });
  return page.evaluate(() => window.keystrokes);
}

/** What fifty keystrokes cost one after the other, each drawn before the next: script, style and layout. */
const fifty = (page: Page) =>
  page.evaluate(async () => {
    const input = document.querySelectorAll('textarea')[30]!;
    const drawn = window.drawnFields;
    const start = performance.now();
    for (let count = 1; count <= 50; count++) {
      input.value = 'x'.repeat(count);
      input.dispatchEvent(new InputEvent('input', { bubbles: true, data: 'x' }));
      // the drawing waits for a microtask or two
      for (let task = 0; task < 5; task++) await null;
      // Reading the box forces style and layout now, so that their cost falls within the timed
      // loop.
      document.body.getBoundingClientRect();
    }
    const time = (performance.now() - start) / 50;
    if (window.drawnFields - drawn < 50) throw new Error('a keystroke was not drawn');
    return time;
  });

test('typing into a form of 60 fields', async () => {
  const plain = await slowPhone(6);
  await plain.setContent('<textarea></textarea>'.repeat(60));
  const bare = median(await type(plain));
  await plain.close();

  const page = await slowPhone(6);
  await page.goto(new URL('preview/forms.html?form=sixty', previewUrl).href);
  await page.getByRole('textbox').last().waitFor();
  // Read once the last field is there, so that the form's first drawing is not charged to the
  // keystrokes.
  const before = await page.evaluate(() => window.drawnFields);
  const times = await type(page);
  const drawn = (await page.evaluate(() => window.drawnFields)) - before;
  report('form of 60 fields: own work for a keystroke', await fifty(page), 'ms', 16);
  report('form of 60 fields: keystroke to drawn frame', median(times), 'ms');
  report('the same in a page with bare inputs alone', bare, 'ms');
  report('fields drawn by a keystroke', drawn / times.length, '', 1);
  await page.close();
});
