import { expect, test } from 'vitest';
import { openPhone, type Phone } from './phone.ts';

const button = (phone: Phone, name: string | RegExp) =>
  phone.page.getByRole('button', { name }).last();
const tap = (phone: Phone, name: string | RegExp) => button(phone, name).click();
const see = (phone: Phone, text: string | RegExp) => phone.page.getByText(text).last().waitFor();
const openedPages = async (phone: Phone) =>
  (await phone.sent('openNativePage')).map(({ route }) => JSON.parse(route as string).params.url);
const leaveWebPage = (phone: Phone) =>
  phone.page.getByRole('dialog', { name: 'Web page' }).getByText('Back').click();
const level = (uuid: string) => ({ config: JSON.stringify({ uuid }) });

test('a member swipes the cards, opens a privilege and reads where the points come from', async () => {
  const phone = await openPhone({ route: 'membershipHome', ...level('level-5-down') });
  const { page } = phone;
  await see(phone, 'Need 1600 Corvan Points to keep at LV5');
  // the line is too long for its place: it runs, and begins again behind itself
  await expect.poll(() => page.getByText('start a new round').count()).toBe(2);
  await phone.expectAccessible();
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByText('start a new round').first().waitFor({ state: 'detached' });

  await see(phone, 'Lower Margin Rate');
  const swipe = async (x: number) => {
    await page.mouse.move(180, 160);
    await page.mouse.wheel(x, 0);
  };
  await swipe(300);
  await tap(phone, 'Show More');
  await see(phone, 'Member Events');
  await phone.expectAccessible();
  await tap(phone, /Trading Coupons/);
  expect(await openedPages(phone)).toEqual(['https://www.test.invalid/privileges/coupons']);
  await leaveWebPage(phone);
  await button(phone, 'New').waitFor({ state: 'detached' });

  await swipe(-300);
  await tap(phone, /^Valid till 2027\.12\.31/);
  await see(phone, /You exceed 71% of users/);
  await phone.expectAccessible();
  await tap(phone, 'How points are counted');
  await phone.expectAccessible();
  await tap(phone, 'See my points in detail');
  await see(phone, 'Futures');
  await phone.expectAccessible();
  await tap(phone, 'Back');
  await tap(phone, 'Back');
  await swipe(300);
  await tap(phone, 'Show Less');
  expect(await phone.sent('postException')).toEqual([]);
  await phone.close();
});

test('what fails on the way is told, and made good when the member comes back', async () => {
  const phone = await openPhone({
    route: 'membershipHome',
    faults: [{ path: '/member/', times: 2, kind: 'html' }],
  });
  await see(phone, 'No data');
  await see(phone, 'Network connection failed, please check network settings');
  await phone.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await see(phone, '760 Corvan Point to upgrade to LV4');

  const refusal = { is_succ: false, message: 'Come back tomorrow' };
  await phone.spoil({ path: 'level_direction', kind: 'answer', status: 500, body: refusal });
  await tap(phone, /^Valid till/);
  await see(phone, 'Come back tomorrow');
  await tap(phone, 'Back');
  await tap(phone, /^Valid till/);
  await see(phone, 'Score composition');
  await phone.close();
});

test('who returns with an old token sees all that is new in the host', async () => {
  const phone = await openPhone({ route: 'membershipHome' });
  const { page } = phone;
  await see(phone, '760 Corvan Point to upgrade to LV4');
  await phone.spoil({ path: 'member/level_direction', kind: 'stall' });
  const asked = page.waitForRequest(/level_direction/);
  await tap(phone, /^Valid till/);
  const lost = await asked;

  await page.route(/\/member\//, route =>
    route.request().headers().authorization === 'Bearer new'
      ? route.continue()
      : route.fulfill({
          status: 401,
          headers: { 'access-control-allow-origin': '*' },
          json: { is_succ: false, message: 'Please log in again' },
        }),
  );
  const ended = page.waitForEvent('requestfailed', request => request === lost);
  await page.evaluate(async () => {
    const { answers } = window.previewHost!;
    const old = JSON.parse((answers.getCommonConfiguration as () => string)());
    const settings = { ...old, accessToken: 'new', lang: 'zh_CN', colorMode: 0 };
    answers.getCommonConfiguration = JSON.stringify(settings);
    document.dispatchEvent(new Event('visibilitychange'));
  });
  // a browser holds back a request as long as an older one for the same address is open
  await ended;
  await see(phone, '成长值详情');
  expect(await page.locator('html').getAttribute('data-theme')).toBe('dark');
  expect(await page.getByText('Please log in again').count()).toBe(0);
  await phone.close();
});

test('the VIP home leads to its pages and to the membership', async () => {
  const phone = await openPhone({ route: 'membershipVip', ...level('level-0-down') });
  await see(phone, 'Fast track at 600 airports');
  await phone.expectAccessible();
  await tap(phone, 'Check Now');
  await expect
    .poll(() => openedPages(phone))
    .toEqual([
      expect.stringMatching(/\/activity\/forapp\/member\/velmora\.html\?type=vip_events$/),
    ]);
  await leaveWebPage(phone);
  await tap(phone, 'Go to Membership');
  await see(phone, 'The Corvan Points reaches 0 and can upgrade');
  await tap(phone, /start a new round/);
  await see(phone, /^Valid until 2027-12-31$/);
  await tap(phone, 'Back');
  await tap(phone, 'Back');
  await button(phone, 'Go to Membership').waitFor();
  await phone.close();
});
