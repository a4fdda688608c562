import { expect, inject, test } from 'vitest';
import { openBrowser } from './chromium.ts';

test('beside the phone stand its host’s calls, and answers can be changed', async () => {
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 1280, height: 900 } });
  page.setDefaultTimeout(60_000);
  await page.goto(`${inject('previewUrl')}preview/index.html`);
  const tap = (name: string) => page.getByRole('button', { name }).click();
  const phone = page.frameLocator('iframe[title=Phone]');
  const call = page.getByRole('listitem').filter({ hasText: 'getMaterials' });

  await tap('membershipHome');
  await phone.getByRole('button', { name: 'Double points' }).waitFor();
  await call.getByRole('group').click();
  await tap('Answer differently');
  await page.getByLabel('Answer as JSON').fill('[]');
  await tap('Answer this');
  await tap('Open again');
  await call.getByText('[]').first().waitFor();
  expect(await phone.getByRole('button', { name: 'Double points' }).count()).toBe(0);

  await tap('Phone’s back');
  await phone.getByRole('button', { name: 'Open the module again' }).waitFor();
  await browser.close();
});
