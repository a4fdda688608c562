import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPhone } from './phone.ts';

/** The height of the system's bar, which lies over the lower edge of the screen. */
const BAR = 34;

async function openWithBar(settings: Parameters<typeof openPhone>[0]) {
  const { page, close } = await openPhone(settings);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: BAR } });
  /** Between the end of an element and the lower edge. */
  const roomBelow = async (element: Locator) => {
    const { y, height } = (await element.boundingBox())!;
    return page.viewportSize()!.height - y - height;
  };
  return { page, close, roomBelow };
}

test('lists of the mall reach the lower edge, and the button of a gift stands where it always does', async () => {
  const slow = { path: 'task/combos', kind: 'stall' } as const;
  const home = await openWithBar({ route: 'scoreMallHome', faults: [slow] });
  const card = home.page.getByRole('heading', { name: 'Mission Center' }).locator('../..');
  await expect.poll(() => home.roomBelow(card)).toBe(0);
  await home.close();

  const { page, close, roomBelow } = await openWithBar({ route: 'scoreMallExchangeGift' });
  await expect.poll(() => roomBelow(page.getByRole('tablist').locator('..'))).toBe(0);
  await page.getByRole('button', { name: /5 commission voucher/ }).click();
  await expect.poll(() => roomBelow(page.getByRole('button', { name: 'Redeem Now' }))).toBe(40);
  await close();
});

test('"Continue" stays above the system\'s bar, also where nothing follows it', async () => {
  const { page, close, roomBelow } = await openWithBar({
    start: 'hongKong',
    missing: 'PICTURE_ID,PICTURE_ID2',
  });
  const button = page.getByRole('button', { name: 'Continue' });
  await expect.poll(() => roomBelow(button)).toBeGreaterThanOrEqual(BAR);
  await close();
});
