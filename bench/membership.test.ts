import { test } from 'vitest';
import { previewUrl, report, reportScrolling, slowPhone } from './slow-phone.ts';

test('membership centre', async () => {
  const page = await slowPhone(4);
  await page.addInitScript(() => {
    const shifts: PerformanceEntry[] = [];
    Object.assign(window, { shifts });
    new PerformanceObserver(list => shifts.push(...list.getEntries())).observe({
      type: 'layout-shift',
      buffered: true,
    });
  });
  const config = JSON.stringify({ uuid: 'level-5' });
  await page.goto(`${previewUrl}?${new URLSearchParams({ route: 'membershipHome', config })}`);
  await page.getByRole('img', { name: 'Double points this month' }).waitFor();
  await page.waitForTimeout(2000);
  const shifts = await page.evaluate(() => (window as unknown as { shifts: unknown[] }).shifts);
  report('membership: how often something moved by itself', shifts.length, '', 0);

  const swipes = [-300, -300, 300, 300, 300, -300].map(x => ({ x }));
  await reportScrolling('membership, level cards swiped', page, swipes, 160);
  await page.context().close();
});
