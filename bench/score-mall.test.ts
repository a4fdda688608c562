/*
 * Opens the points mall on a slowed phone and reports the scripts of its own, the nodes that
 * change while the balance counts up, and the scrolling. The order matters: requests are listened
 * for before the page opens, and changes before the click that closes the dialog and is followed
 * by the counting.
 */
import { test } from 'vitest';
import { previewUrl, report, reportScrolling, slowPhone } from './slow-phone.ts';

test('points mall', async () => {
  const page = await slowPhone(4);
  // A set, so an address requested twice counts once.
  const scripts = new Set<string>();
  page.on('request', request => {
    if (/score-?mall[^/]*\.js$/i.test(request.url())) scripts.add(request.url());
  });
  await page.goto(`${previewUrl}?route=scoreMallHome&session=bench-${process.pid}`);
  await page.getByRole('button', { name: 'Got it' }).waitFor();
  // its code and its texts
  report('points mall: scripts of its own until its first screen', scripts.size, '', 2);

  // what changes while the balance counts up, but for the balance itself
  await page.evaluate(() => {
    const changed = new Set<Node>();
    Object.assign(window, { changed });
    const dialog = document.querySelector('[role=dialog]')!;
    const observer = new MutationObserver(changes => {
      // Changes reported while the dialog is still in the document are left out.
      if (dialog.isConnected) return;
      for (const { target } of changes) changed.add(target);
    });
    observer.observe(document.querySelector('main')!, {
      subtree: true,
      childList: true,
      characterData: true,
    });
  });
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByText('1296').waitFor();
  const others = await page.evaluate(() => {
    const { changed } = window as unknown as { changed: Set<Node> };
    const balance = [...document.querySelectorAll('b')].find(each => each.textContent === '1296')!;
    // `contains` is also true for the element itself, so both the balance and the text inside it
    // drop out.
    return [...changed].filter(node => !balance.contains(node)).length;
  });
  report('points mall: elements drawn beside the counting balance', others, '', 0);

  await page.waitForTimeout(2000);
  const moves = [-900, 900, -900, 900, -900].map(y => ({ y }));
  await reportScrolling('points mall, scrolled', page, moves);
  await page.context().close();
});
