import { test } from 'vitest';
import {
  type FrameTimes,
  median,
  previewUrl,
  report,
  scrollingFrames,
  slowPhone,
} from './slow-phone.ts';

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

  const times: FrameTimes[] = [];
  for (const x of [-300, -300, 300, 300, 300, -300])
    times.push(await scrollingFrames(page, { x }, 160));
  const frame = median(times.map(each => each.frame));
  const work = median(times.map(each => each.work));
  report('membership: from frame to frame while swiping the cards', frame, 'ms', 17);
  report('membership: its own work for such a frame', work, 'ms', 10);
  await page.context().close();
});
