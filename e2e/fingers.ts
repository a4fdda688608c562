import type { Locator } from 'playwright-core';
import type { Phone } from './phone.ts';

export type Finger = [id: number, x: number, y: number];

/** Each step tells where fingers touch the screen then. */
export async function touch({ page }: Phone, ...steps: Finger[][]) {
  const client = await page.context().newCDPSession(page);
  let before = 0;
  for (const fingers of steps) {
    const change = Math.sign(fingers.length - before) as -1 | 0 | 1;
    const type = ({ 1: 'touchStart', 0: 'touchMove', [-1]: 'touchEnd' } as const)[change];
    before = fingers.length;
    const touchPoints = fingers.map(([id, x, y]) => ({ id, x, y }));
    await client.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
  await client.detach();
}

/** Down the screen, which is from left to right for who holds the phone sideways. */
export const line = (...resting: Finger[]) =>
  [300, 340, 380, 420].map((y): Finger[] => [...resting, [1, 200, y]]);
export const sign = (phone: Phone) => touch(phone, ...line(), []);

/** Taps where an element lies now, whatever takes the tap there. Resolves once the page has heard it. */
export async function tapAt({ page }: Phone, target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.evaluate(() => {
    const clicked = new Promise(resolve => {
      addEventListener('click', resolve, { once: true, capture: true });
    });
    Object.assign(window, { clicked: () => clicked.then(() => {}) });
  });
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.evaluate(() => (window as unknown as { clicked(): Promise<void> }).clicked());
}

/** Two clicks at once, however busy the machine is. */
export async function clickTwice(target: Locator) {
  await target.click({ trial: true });
  await target.evaluate((each: HTMLElement) => {
    each.click();
    each.click();
  });
}

/** Two quick taps on a phone that is still busy with the first when the second comes. */
export async function tapTwice({ page }: Phone, target: Locator) {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.evaluate(() => {
    const tapped = new Promise<void>(resolve => {
      const onFirst = () => {
        addEventListener('click', () => resolve(), { once: true, capture: true });
        const end = performance.now() + 600;
        while (performance.now() < end);
      };
      addEventListener('click', onFirst, { once: true });
    });
    Object.assign(window, { tapped: () => tapped });
  });
  const client = await page.context().newCDPSession(page);
  const now = Date.now() / 1000;
  const events = [0, 0.1].flatMap(after =>
    (['mousePressed', 'mouseReleased'] as const).map(type =>
      client.send('Input.dispatchMouseEvent', {
        ...{ type, x: x + width / 2, y: y + height / 2, timestamp: now + after },
        ...{ button: 'left', clickCount: 1 },
      }),
    ),
  );
  await Promise.all(events);
  await page.evaluate(() => (window as unknown as { tapped(): Promise<void> }).tapped());
  await client.detach();
}
