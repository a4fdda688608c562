import { test } from 'vitest';
import { routes } from '../preview/host/settings.ts';
import { openPhone } from './phone.ts';

test.each(routes)('the host opens %s', async route => {
  const { page, expectAccessible, close } = await openPhone({ route });
  await page.getByRole('button', { name: 'Back' }).first().waitFor();
  await expectAccessible();
  await close();
});
