import { test } from 'vitest';
import { frameTimeWhileDragging, median, previewUrl, report, slowPhone } from './slow-phone.ts';

test('membership centre', async () => {
  const page = await slowPhone(4);
  await page.addInitScript(() => {
    Object.assign(window, { shifts: 0 });
    new PerformanceObserver(list => {
      for (const entry of list.getEntries())
        (window as unknown as { shifts: number }).shifts += (
          entry as never as { value: number }
        ).value;
    }).observe({ type: 'layout-shift', buffered: true });
  });
  const config = JSON.stringify({ uuid: 'level-5' });
  await page.goto(`${previewUrl}?${new URLSearchParams({ route: 'membershipHome', config })}`);
  await page.getByRole('img', { name: 'Double points this month' }).waitFor();
  await page.waitForTimeout(2000);
  const shifts = await page.evaluate(() => (window as unknown as { shifts: number }).shifts);
  report('membership: what moved by itself on the home (share of screen)', shifts, '', 0);

  const times: number[] = [];
  for (const x of [-280, -280, 280, 280, 280, -280])
    times.push(await frameTimeWhileDragging(page, { x }, 160));
  report('membership: time for a frame while swiping the cards', median(times), 'ms', 17);
  await page.context().close();
});
