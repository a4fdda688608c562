import { expect, test } from 'vitest';
import { openPhone } from './phone.ts';

test.each([
  ['membershipHome', 'Double points this month'],
  ['scoreMallHome', 'Deposit and earn'],
])('%s: the cross in the corner of a banner closes it', async (route, name) => {
  const phone = await openPhone({ route });
  const { page } = phone;
  if (route === 'scoreMallHome') {
    await page.getByRole('button', { name: 'Got it' }).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  const banner = page.getByRole('button', { name });
  await banner.scrollIntoViewIfNeeded();
  const { x, y, width } = (await banner.boundingBox())!;
  await page.touchscreen.tap(x + width - 21, y + 21);
  await banner.waitFor({ state: 'detached' });
  expect(await phone.sent('deleteMaterial')).toHaveLength(1);
  expect(await phone.sent('clickMaterial')).toEqual([]);
  await phone.close();
});
