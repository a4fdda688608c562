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
