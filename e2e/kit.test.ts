import { afterEach, beforeEach, expect, test } from 'vitest';
import { openPhone, type Phone } from './phone.ts';

let phone: Phone;
let page: Phone['page'];

beforeEach(async () => {
  phone = await openPhone();
  page = phone.page;
  await page.goto(new URL('preview/kit/index.html', phone.url).href);
  await page.getByRole('heading', { name: 'Kit' }).waitFor();
});
afterEach(() => phone.close());

const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap();
const answer = () => page.getByRole('status', { name: 'Answer' }).textContent();
const dialog = () => page.getByRole('dialog');
const focused = () => page.evaluate(() => document.activeElement?.textContent);

test('a question keeps the focus until it is answered, and gives it back', async () => {
  await tap('Two buttons');
  await dialog().waitFor();
  await phone.expectAccessible();
  for (const name of ['Cancel', 'OK']) {
    await page.keyboard.press('Tab');
    expect(await focused()).toBe(name);
  }
  await page.keyboard.press('Enter');
  await dialog().waitFor({ state: 'detached' });
  expect(await answer()).toBe('Two buttons: true');
  expect(await focused()).toBe('Two buttons');
});

test('a button that waits keeps the focus', async () => {
  const send = (disabled: boolean) => page.getByRole('button', { name: 'Send', disabled });
  await send(false).focus();
  await page.keyboard.press('Enter');
  await send(true).waitFor();
  await send(false).waitFor();
  expect(await focused()).toBe('Send');
});

test('a tap beside it and "back" leave what floats, unless it must be answered', async () => {
  for (const [name, beside, back] of [
    ['Two buttons', 'false', 'undefined'],
    ['Question', 'false', 'false'],
    ['Sheet', 'undefined', 'undefined'],
  ] as const) {
    await tap(name);
    await dialog().waitFor();
    // a tap that comes with the one before was meant for what lay there then
    await page.waitForTimeout(500);
    await page.touchscreen.tap(180, 10);
    await dialog().waitFor({ state: 'detached' });
    expect(await answer()).toBe(`${name}: ${beside}`);
    await tap(name);
    await dialog().waitFor();
    await page.goBack();
    await dialog().waitFor({ state: 'detached' });
    expect(await answer()).toBe(`${name}: ${back}`);
  }

  await tap('Must answer');
  await dialog().waitFor();
  await page.touchscreen.tap(180, 10);
  await page.goBack();
  await page.keyboard.press('Escape');
  await page.waitForTimeout(400);
  await dialog().getByRole('button', { name: 'Cancel' }).tap();
  await dialog().waitFor({ state: 'detached' });
  expect(await answer()).toBe('Must answer: false');
});

test('what a sheet uncovers ignores the second of two quick taps, but no other tap, and scrolls at once', async () => {
  const below = page.getByRole('button', { name: 'Message', exact: true });
  await tap('Short sheet');
  const done = page.getByRole('button', { name: 'Done' });
  await done.click({ trial: true });
  const { x, y, width, height } = (await done.boundingBox())!;
  // the button of the page lies where the finger taps
  const scroll = () =>
    below.evaluate((button, y) => {
      const scroller = button.closest('main')!;
      scroller.style.paddingTop = '800px';
      scroller.scrollTop += button.getBoundingClientRect().y - y;
    }, y);
  await scroll();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  const tapThere = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await tapThere();
  await dialog().waitFor({ state: 'detached' });
  await drag(300, 200);
  await expect.poll(async () => (await below.boundingBox())!.y).toBeLessThan(y - 50);
  await scroll();
  await page.clock.runFor(350);
  await tapThere();
  expect(await dialog().count()).toBe(0);
  await page.clock.runFor(100);
  await tapThere();
  await dialog().waitFor();
  // a dialog that no tap has closed
  await page.clock.runFor(1000);
  await page.goBack();
  await dialog().waitFor({ state: 'detached' });
  await tapThere();
  await dialog().waitFor();
});

test('a dialog that a slow phone is late to show takes a tap on its button for no tap beside it', async () => {
  await page.getByRole('button', { name: 'Two buttons' }).evaluate(async (button: HTMLElement) => {
    button.click();
    await new Promise(resolve => setTimeout(resolve));
    const end = performance.now() + 500;
    while (performance.now() < end);
  });
  const { x, y } = (await dialog().getByRole('button', { name: 'OK' }).boundingBox())!;
  await page.touchscreen.tap(x + 20, y + 20);
  await dialog().waitFor({ state: 'detached' });
  expect(await answer()).toBe('Two buttons: true');
});

async function drag(from: number, to: number) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 180, y }],
    });
  await send('touchStart', from);
  for (let step = 1; step <= 10; step++) {
    await send('touchMove', from + ((to - from) * step) / 10);
    await page.waitForTimeout(16);
  }
  await page.waitForTimeout(100);
  await send('touchEnd');
}

test('a sheet is dragged away, but its content scrolls first', async () => {
  await tap('Sheet');
  await dialog().evaluate(sheet =>
    Promise.all(sheet.getAnimations({ subtree: true }).map(({ finished }) => finished)),
  );
  const text = dialog().getByText('What you tell us').first();
  const top = async () => (await text.boundingBox())!.y;
  const before = await top();
  await drag(600, 300);
  await expect.poll(top).toBeLessThan(before - 100);
  await drag(300, 500);
  await drag(100, 140);
  await page.waitForTimeout(300);
  expect(await dialog().isVisible()).toBe(true);
  await drag(50, 600);
  await dialog().waitFor({ state: 'detached' });
  expect(await answer()).toBe('Sheet: undefined');
});

test("a server's HTML runs nothing, and its links open in the host", async () => {
  const html = page.getByText('A server wrote');
  await html.getByRole('link').waitFor();
  const parts = await html.evaluate(element => element.parentElement!.innerHTML);
  expect(parts).toBe(
    '<p>A server wrote <b>this</b>, <a href="https://example.com">a link</a> and <a>a trap</a>.</p><img alt="">',
  );
  await html.getByRole('link').tap();
  expect(await phone.sent('openNativePage')).toHaveLength(1);
});

test('a count-down keeps the screen from being used, a toast does not', async () => {
  await tap('Toast');
  await page.getByText('Please fill in your name first').waitFor();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await tap('Count-down');
  await page.getByText('Reading your document').waitFor();
  await page.touchscreen.tap(90, 130);
  expect(await dialog().count()).toBe(0);
  await page.clock.runFor(5000);
  await page.getByText('Reading your document').waitFor({ state: 'detached' });
  await page.clock.resume();
  await tap('Message');
  await dialog().waitFor();
});

test('a tip comes after a second and goes with a touch', async () => {
  const tip = page.getByText('Write it as it stands');
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByLabel('First name').tap();
  await page.clock.runFor(900);
  expect(await tip.count()).toBe(0);
  await page.clock.runFor(200);
  await tip.waitFor();
  await page.clock.resume();
  await page.touchscreen.tap(180, 700);
  await tip.waitFor({ state: 'detached' });
});

test('the host learns that a banner was shown, tapped and closed', async () => {
  const banner = page.getByRole('button', { name: 'Double points this month' });
  await banner.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await page.getByRole('button', { name: 'Close' }).last().tap();
  await banner.waitFor({ state: 'detached' });
  for (const method of ['markMaterial', 'clickMaterial', 'deleteMaterial']) {
    const [call, ...more] = await phone.sent(method);
    expect(call).toMatchObject({ groupType: 'membershipBanner' });
    expect(more).toEqual([]);
  }
});
