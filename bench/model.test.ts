/*
 * Times saving and restoring a large application, 51 times each. The test loads the model page as
 * a module, waits for `window.store`, and runs the whole loop inside the page, so that no exchange
 * with the test process gets into the times.
 */
import { expect, test } from 'vitest';
import { clientPhones } from '../e2e/client.ts';
import { median, report } from './slow-phone.ts';

const openPhone = clientPhones();

test('saving and restoring an application', async () => {
  const { page, close } = await openPhone();
  await page.addScriptTag({ type: 'module', url: '/bench/model-page.ts' });
  await page.waitForFunction(() => window.store);
  const { saving, restoring, size } = await page.evaluate(async () => {
    const { fill, forgetForm, restoreForm, saveFormMapToFile } = window.store;
    const [saving, restoring]: [number[], number[]] = [[], []];
    const time = async (into: number[], act: () => Promise<void>) => {
      const start = performance.now();
      await act();
      into.push(performance.now() - start);
    };
    fill();
    for (let round = 0; round < 51; round++) {
      await time(saving, saveFormMapToFile);
      // Comes between the two, so that restoring does not start from the form just filled.
      forgetForm();
      await time(restoring, restoreForm);
    }
    return { saving, restoring, size: localStorage.getItem('KEY_OA_FORM_MAP')!.length };
  });
  // Keeps a nearly empty form from passing as a fast one.
  expect(size).toBeGreaterThan(10_000);
  report('saving a full application', median(saving), 'ms', 5);
  report('restoring it', median(restoring), 'ms', 5);
  report('the same for the first time', restoring[0]!, 'ms');
  await close();
});
