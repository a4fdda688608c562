import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { fillApplication, next } from './fill-application.ts';
import { hasWebKit, openWebKit } from './webkit.ts';

describe.skipIf(!hasWebKit)('in WebKit', () => {
  let phone: Awaited<ReturnType<typeof openWebKit>>;
  beforeEach(async () => {
    phone = await openWebKit();
  });
  afterEach(() => phone.close());

  test('"back" closes a sheet, also after an earlier page', async () => {
    const { page } = phone;
    const dialogs = () => page.evaluate(() => document.querySelectorAll('[role=dialog]').length);
    await page.goto('about:blank');
    await phone.open('OaPage');
    await page.getByRole('dialog').getByRole('button').last().click();
    await expect.poll(dialogs).toBe(0);
    await page.locator('[aria-label^="tax_country"]').click();
    await expect.poll(dialogs).toBe(1);
    await page.goBack();
    await expect.poll(dialogs).toBe(0);
    await page.getByText('Country Information').waitFor();
  });

  test('a New Zealander opens an account', async () => {
    await phone.open('OaPage');
    await fillApplication(phone);
    await next(phone);
    await phone.page.getByText('Back in the host app').waitFor();
    expect(await phone.sent('closeFlutterPage')).toMatchObject([
      { customerId: '800001', license: 'QVNZ' },
    ]);
  });
});
