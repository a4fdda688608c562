import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { executablePath } from './chromium.ts';

/** Only an extension reaches the browser's own "back"; the one that tests have passes over nothing. */
const extension = fileURLToPath(new URL('back-gesture', import.meta.url));
declare function goBack(times: number, ms: number): Promise<void>;
/** This one takes none from the command line. */
const isBranded = process.env.CHROMIUM?.includes('google-chrome');

test.skipIf(isBranded)(
  'every gesture reaches the module, touched or not since the last one',
  async () => {
    const browser = await chromium.launchPersistentContext('', {
      executablePath,
      ignoreDefaultArgs: ['--disable-extensions'],
      args: [`--disable-extensions-except=${extension}`, `--load-extension=${extension}`],
    });
    const worker = browser.serviceWorkers()[0] ?? (await browser.waitForEvent('serviceworker'));
    const page = browser.pages()[0]!;
    page.setDefaultTimeout(60_000);
    const url = `${inject('previewUrl')}?route=OaPage&session=back-gesture`;
    await page.goto(url);
    for (const name of ['OK', 'Continue']) await page.getByRole('button', { name }).click();
    await page.getByRole('heading', { name: 'Personal Information' }).waitFor();
    await worker.evaluate(() => goBack(2, 600));
    await page.getByRole('button', { name: 'Open the module again' }).click();

    await page.getByRole('heading', { name: 'Country Information' }).waitFor();
    await worker.evaluate(() => goBack(4, 40));
    expect(page.url()).toBe(url);
    await browser.close();
  },
);
