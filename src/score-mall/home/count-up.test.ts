import { expect, test } from 'vitest';
import { scoreAt } from './count-up.ts';

test('the balance counts in forty steps and stays where it has arrived', () => {
  const counted = [0, 10, 20, 60, 390, 400, 1200].map(ms => scoreAt(100, 110, ms));
  expect(counted).toEqual([100, 100, 101, 102, 110, 110, 110]);
  expect([scoreAt(10, 0, 20), scoreAt(10, 0, 400), scoreAt(7, 7, 200)]).toEqual([9, 0, 7]);
});
