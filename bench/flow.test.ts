import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { fillApplication } from '../e2e/fill-application.ts';
import { openPhone } from '../e2e/phone.ts';
import { report } from './slow-phone.ts';

const FORMS = 5;
const LAPS = 10;

/** Through all forms and back again, as fast as the page follows. */
const walk = (page: Page) =>
  page.evaluate(
    async ([forms, laps]) => {
      const step = async (go: () => void) => {
        const before = document.querySelector('main');
        go();
        const isThere = () => {
          const now = document.querySelector('main');
          return now !== before && now?.querySelector('h2') && !now.querySelector('[inert]');
        };
        for (let frame = 1; !isThere(); frame++) {
          await new Promise(requestAnimationFrame);
          // a tap right after another counts as the same
          if (frame % 30 === 0 && document.querySelector('main') === before) go();
        }
      };
      const buttons = (where: string) =>
        document.querySelectorAll<HTMLButtonElement>(`${where} button`);
      for (let lap = 0; lap < laps; lap++) {
        for (let form = 0; form < forms; form++) await step(() => buttons('header')[0]!.click());
        for (let form = 0; form < forms; form++)
          await step(() => [...buttons('main')].at(-1)!.click());
      }
    },
    [FORMS, LAPS] as const,
  );

/** In kilobytes, when everything that can go has gone. */
async function heap(page: Page) {
  // the simulated host remembers every call
  await page.evaluate(() => window.previewHost!.calls.splice(0));
  await page.waitForTimeout(1000);
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1000;
}

test('the steps of an application', async () => {
  // the console of a development build keeps every request
  const phone = await openPhone({ config: '{"buildType":0}' });
  await fillApplication(phone);
  await walk(phone.page);
  const before = await heap(phone.page);
  await walk(phone.page);
  const left = (await heap(phone.page)) - before;
  // code that the browser has compiled meanwhile counts as well
  report(`heap after ${FORMS * LAPS} steps forward and back`, left, 'KB', 250);
  await phone.close();
});
