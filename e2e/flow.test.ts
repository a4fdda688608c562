import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Fault } from '../preview/back-end/faults.ts';
import { tapAt, tapTwice } from './fingers.ts';
import { openPhone, type Phone } from './phone.ts';

const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true });
const heading = ({ page }: Phone, name: string) => page.getByRole('heading', { name });

async function openCountries(settings: Parameters<typeof openPhone>[0] = {}) {
  const phone = await openPhone({ route: 'OaPage', ...settings });
  await phone.page.getByText('Please have your identity document at hand.').waitFor();
  await button(phone, 'OK').click();
  await heading(phone, 'Country Information').waitFor();
  return phone;
}

async function chooseCountry({ page }: Phone, field: string, country: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('dialog').getByText(country, { exact: true }).last().click();
}

test('an applicant chooses countries and a kind of account, goes back, and finds it all again', async () => {
  const phone = await openCountries();
  await phone.expectAccessible();
  await chooseCountry(phone, 'Nationality', 'Singapore');
  await chooseCountry(phone, 'Current Residence', 'Singapore');
  await button(phone, 'Continue').click();
  await phone.page.getByText('Tax country must be consistent').waitFor();
  await chooseCountry(phone, 'Tax Residence', 'Singapore');
  await phone.page.getByPlaceholder('Please enter details').fill('I kept my number');
  // at once, whatever becomes of the page
  await phone.expectSaved('I kept my number');
  await button(phone, 'Continue').click();

  await heading(phone, 'Choose account opening method').waitFor();
  await phone.expectAccessible();
  await phone.page.goBack();
  await heading(phone, 'Country Information').waitFor();
  await phone.page.reload();
  await heading(phone, 'Country Information').waitFor();
  expect(await phone.page.getByText('Singapore').count()).toBe(3);
  await phone.close();
});

test('the second of two quick taps counts neither after a load nor in the next step', async () => {
  const phone = await openCountries({ faults: [{ path: '/account/available', kind: 'html' }] });
  const { page } = phone;
  await button(phone, 'Continue').click({ trial: true });
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  /** A new step takes taps after 400 ms. */
  const tapAfter = async (ms: number, target: Locator) => {
    await page.clock.runFor(ms);
    await tapAt(phone, target);
  };

  await tapAt(phone, button(phone, 'Continue'));
  const reason = page.getByText('Network connection failed');
  await reason.waitFor();
  await tapAfter(300, button(phone, 'Continue'));
  // a second attempt would remove the message about the first
  expect(await reason.count()).toBe(1);
  await tapAfter(500, button(phone, 'Continue'));

  await heading(phone, 'Personal Information').waitFor();
  const passport = page.getByRole('radio', { name: 'Passport' });
  await tapAfter(300, passport);
  await tapAfter(0, button(phone, 'Back'));
  expect(await passport.isChecked()).toBe(false);
  // keys count at once
  await button(phone, 'Continue').press('Enter');
  await page.getByText('Please select Document Type').waitFor();
  await tapAfter(500, passport);
  await expect.poll(() => passport.isChecked()).toBe(true);
  await phone.close();
});

test('the second of two quick taps on the arrow does not close the module, however late it is heard', async () => {
  const phone = await openCountries();
  await button(phone, 'Continue').click();
  await heading(phone, 'Personal Information').waitFor();
  await tapTwice(phone, button(phone, 'Back'));
  await heading(phone, 'Country Information').waitFor();
  expect(await phone.sent('closeFlutterPage')).toEqual([]);
  await phone.close();
});

test('every outcome of a load ends in words and a way on; closing remembers the step', async () => {
  const reason = 'We are closed until noon.';
  const refusal = { is_succ: false, data: { error_code: 1, error_description: reason } };
  const faults: Fault[] = [
    { path: '/user/info', kind: 'answer', body: refusal },
    { path: '/account/available', kind: 'html' },
  ];
  const phone = await openPhone({ route: 'OaPage', faults });
  await button(phone, 'OK').click();
  await phone.page.getByRole('alert').getByText(reason).waitFor();
  expect(await phone.page.getByText(reason).count()).toBe(1);
  await phone.expectAccessible();
  const styles = '**/*.css';
  await phone.page.route(styles, route => route.abort());
  await button(phone, 'Retry').click();
  await heading(phone, 'Country Information').waitFor();
  await button(phone, 'Continue').click();
  await phone.page.getByText('Network connection failed').waitFor();
  await button(phone, 'Continue').click();
  await button(phone, 'Retry').waitFor();
  await phone.page.unroute(styles);
  const loaded = phone.page.waitForResponse(styles);
  await button(phone, 'Retry').click();
  await loaded;
  await heading(phone, 'Country Information').waitFor({ state: 'hidden' });

  await phone.page.goBack();
  await heading(phone, 'Country Information').waitFor();
  await button(phone, 'Close').click();
  await phone.page.getByText('Back in the host app').waitFor();
  const saved = await phone.page.evaluate(() => localStorage.getItem('KEY_OA_FORM_MAP'));
  expect(JSON.parse(saved!)).toMatchObject({
    'LAST_PAGE_NAMEpreview-user': 'OaSelectCountryPage',
    license: 'QVNZ',
  });
  expect(await phone.sent('closeFlutterPage')).toMatchObject([{ license: 'QVNZ' }]);
  await phone.close();
});

test('"Retry" begins the page anew where the web view no longer asks for code that it missed', async () => {
  const phone = await openPhone({ route: 'none' });
  const { page } = phone;
  const code = '**/assets/OaBaseInfoPage-*.js';
  // like a web view that remembers the failure
  await page.route(code, route => route.abort());
  const missed = page.waitForEvent('requestfailed');
  await page.goto(phone.url.replace('none', 'OaPage'));
  await button(phone, 'OK').click();
  // ahead of time
  await missed;
  await button(phone, 'Continue').click();
  const reloaded = page.waitForEvent('load');
  await button(phone, 'Retry').click();
  await reloaded;
  await page.unroute(code);
  await button(phone, 'Continue').click();
  await heading(phone, 'Personal Information').waitFor();
  await phone.close();
});

test('an application for one country goes on where the page ended', async () => {
  const phone = await openPhone({ route: 'OaPage', start: 'HKG' });
  await phone.page.getByText('Upload ID Document').waitFor();
  await phone.page.addInitScript(() => {
    const saved = { license: 'QVHK', limited_country_code: 'HKG', uuid: 'preview-user' };
    const last = { 'LAST_PAGE_NAMEpreview-user': 'OaHKJobInfoPage' };
    localStorage.setItem('KEY_OA_FORM_MAP', JSON.stringify({ ...saved, ...last }));
  });
  await phone.page.reload();
  await phone.page.getByText('Job Information').waitFor();
  await phone.close();
});

test('the opening notice is text with links: a server can neither fetch nor cover anything', async () => {
  const phone = await openPhone({ route: 'OaPage' });
  const notice =
    '<div style="position: fixed">Read <b>this</b> <a href="https://x.test/">first</a></div><img src="https://x.test/seen">';
  await phone.page.evaluate(html => {
    const key = (name: string) => `brokers_tips.open_account.${name}`;
    const value = JSON.stringify({ [key('enabled')]: true, [key('html_content')]: html });
    sessionStorage.setItem('preview-changes', JSON.stringify({ getSpecialConfig: { value } }));
  }, notice);
  await phone.page.reload();
  const link = phone.page.getByRole('link', { name: 'first' });
  await link.waitFor();
  expect(await link.evaluate(element => element.parentElement!.parentElement!.innerHTML)).toBe(
    '<div>Read <b>this</b> <a href="https://x.test/">first</a></div>',
  );
  await phone.close();
});
