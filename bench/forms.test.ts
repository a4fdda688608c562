import { test } from 'vitest';
import { median, previewUrl, report, slowPhone } from './slow-phone.ts';

test('typing into a form of 60 fields', async () => {
  const page = await slowPhone(6);
  await page.goto(new URL('preview/forms.html?form=sixty', previewUrl).href);
  const inputs = page.getByRole('textbox');
  await inputs.nth(30).focus();

  // What a keystroke costs: its own events, then the frame that shows it. Waiting for the screen is free.
  await page.evaluate(() => {
    const after = (run: () => void) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = run;
      port2.postMessage(null);
    };
    window.keystrokes = [];
    addEventListener(
      'keydown',
      () => {
        const pressed = performance.now();
        let events = 0;
        after(() => {
          events = performance.now() - pressed;
        });
        requestAnimationFrame(() => {
          const frame = performance.now();
          after(() => window.keystrokes.push(events + performance.now() - frame));
        });
      },
      true,
    );
  });
  const drawnBefore = await page.evaluate(() => window.drawnFields);
  await page.keyboard.type('The quick brown fox jumps over the lazy dog', { delay: 60 });
  const times = await page.evaluate(() => window.keystrokes);
  const drawn = (await page.evaluate(() => window.drawnFields)) - drawnBefore;

  report('keystroke to drawn frame on 60 fields', median(times), 'ms', 16);
  report('the slowest of them', Math.max(...times), 'ms', 16);
  report('fields drawn by a keystroke', drawn / times.length, '', 1);
  await page.close();
});
