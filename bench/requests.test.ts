/*
 * Times signing and then encrypting a request body of about 4 KB in the browser, 101 times, and
 * reports the median apart from the first run.
 */
import { test } from 'vitest';
import { clientPhones } from '../e2e/client.ts';
import { median, report } from './slow-phone.ts';

const openPhone = clientPhones();

test('signing and encrypting', async () => {
  const { page, close } = await openPhone();
  const times = await page.evaluate(async () => {
    const { signatureHeaders, encrypt } = window.client;
    const url = new URL('https://oauth.example/api?appName=CorvanTrade&lang=en_US');
    const times: number[] = [];
    for (let round = 0; round < 101; round++) {
      // The number makes each text different. In round 0 the JSON around the note takes 21
      // characters, so the body has 4066 + 21 = 4087.
      const text = JSON.stringify({ round, note: 'x'.repeat(4096 - 30) });
      const start = performance.now();
      await signatureHeaders('POST', url, text);
      encrypt(new TextEncoder().encode(text));
      times.push(performance.now() - start);
    }
    return times;
  });
  report('signing and encrypting a body of 4 KB', median(times), 'ms', 2);
  report('the same for the first time', times[0]!, 'ms');
  await close();
});
