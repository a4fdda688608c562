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

test.each([
  ['the gifts', { route: 'scoreMallExchangeGift' }, 'shop/list'],
  ['an application', { start: 'hongKong' }, 'customer/info'],
] as const)(
  '"Retry" for %s can be scrolled into sight, however long the reason above it',
  async (_, settings, path) => {
    const message = 'We are closed for maintenance. '.repeat(8);
    const data = { error_code: 1, error_description: message };
    const body = { status: 500, message, is_succ: false, data };
    const faults = [{ path, kind: 'answer', body } as const];
    const { page, close, roomBelow } = await openWithBar({ ...settings, faults });
    await page.setViewportSize({ width: 320, height: 568 });
    const retry = page.getByRole('button', { name: 'Retry' });
    await retry.waitFor();
    await page.mouse.move(160, 450);
    await page.mouse.wheel(0, 1000);
    await expect.poll(async () => Math.round(await roomBelow(retry))).toBe(BAR);
    await close();
  },
);
