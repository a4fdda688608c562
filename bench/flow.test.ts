import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { previewUrl, report, slowPhone } from './slow-phone.ts';

const STEPS = 50;

/** Taps as fast as the page follows. */
const goForwardAndBack = (page: Page) =>
  page.evaluate(async times => {
    const shown = async (title: string) => {
      const isThere = () =>
        [...document.querySelectorAll('h2')].some(each => each.textContent?.includes(title)) &&
        !document.querySelector('main [inert]');
      while (!isThere()) await new Promise(requestAnimationFrame);
    };
    for (let step = 0; step < times; step++) {
      [...document.querySelectorAll<HTMLElement>('main button')].at(-1)!.click();
      await shown('Personal Information');
      history.back();
      await shown('Country Information');
    }
  }, STEPS);

/** What the page still holds when everything that can go has gone. */
async function held(page: Page) {
  // the simulated host remembers every call
  await page.evaluate(() => window.previewHost!.calls.splice(0));
  await page.waitForTimeout(1000);
  const session = await page.context().newCDPSession(page);
  const ask = (expression: string) => session.send('Runtime.evaluate', { expression });
  const prototype = (await ask('Object.prototype')).result.objectId!;
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  const { objects } = await session.send('Runtime.queryObjects', { prototypeObjectId: prototype });
  const count = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId!,
    functionDeclaration: 'function () { return this.length; }',
  });
  await session.detach();
  return { kilobytes: usedSize / 1000, objects: count.result.value as number };
}

test('steps forward and back', async () => {
  const page = await slowPhone(1);
  // a development build's console would keep every request
  const settings = `config={"buildType":0}&session=bench-flow-${process.pid}`;
  await page.goto(`${previewUrl}?${settings}`);
  await page.getByRole('button', { name: 'OK' }).click();
  await goForwardAndBack(page);
  const before = await held(page);
  await goForwardAndBack(page);
  const after = await held(page);
  console.log(before, after);
  report(`objects left by ${STEPS} steps forward and back`, after.objects - before.objects, '', 0);
  // compiled code counts as well
  report('heap that they left', after.kilobytes - before.kilobytes, 'KB', 250);
  await page.context().close();
});
