/*
 * Opens the membership centre on a slowed phone, adds up the layout shifts until two seconds after
 * a picture has appeared, and then reports how smoothly the level cards swipe. The observer is
 * installed before the page loads and collects in `window.moves`, which the test reads later.
 */
import { test } from 'vitest';
import { previewUrl, report, reportScrolling, slowPhone } from './slow-phone.ts';

test('membership centre', async () => {
  const page = await slowPhone(4);
  await page.addInitScript(() => {
    const moves: number[] = [];
    Object.assign(window, { moves });
    new PerformanceObserver(list => {
      for (const shift of list.getEntries())
        moves.push((shift as unknown as { value: number }).value);
    }).observe({ type: 'layout-shift', buffered: true });
  });
  const config = JSON.stringify({ uuid: 'level-5' });
  await page.goto(`${previewUrl}?${new URLSearchParams({ route: 'membershipHome', config })}`);
  await page.getByRole('img', { name: 'Double points this month' }).waitFor();
  await page.waitForTimeout(2000);
  const moves = await page.evaluate(() => (window as unknown as { moves: number[] }).moves);
  const moved = moves.reduce((sum, value) => sum + value, 0);
  // the title is painted before its font has come, which makes it a little narrower
  report('membership: what moved by itself, in thousandths', moved * 1000, '', 1);

  const swipes = [-300, -300, 300, 300, 300, -300].map(x => ({ x }));
  // The gesture starts 160 pixels down, because without that number it would start in the middle,
  // at 370 of 740.
  await reportScrolling('membership, level cards swiped', page, swipes, 160);
  await page.context().close();
});
