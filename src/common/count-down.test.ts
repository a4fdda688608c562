/*
 * Checks with fake timers which remaining times `countDown` reports and at which moments.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { countDown } from './count-down.ts';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** What was told until then, each with its moment. */
function ticksOf(totalMs: number, untilMs: number) {
  const start = Date.now();
  const ticks: [at: number, left: number][] = [];
  const stop = countDown(totalMs, left => ticks.push([Date.now() - start, left]));
  vi.advanceTimersByTime(untilMs);
  stop();
  // A timer that survived the stop would add ticks here and fail the comparison.
  vi.advanceTimersByTime(10_000);
  return ticks;
}

// From 2500 the tick after 1500 is 0, because 500 would be less than a second.
test.each([
  [
    'whole seconds',
    3000,
    9000,
    [
      [0, 3000],
      [1000, 2000],
      [2000, 1000],
      [3000, 0],
    ],
  ],
  [
    'a remainder',
    2500,
    9000,
    [
      [0, 2500],
      [1000, 1500],
      [2500, 0],
    ],
  ],
  ['nothing', 0, 9000, []],
  [
    'until it is stopped',
    60_000,
    1500,
    [
      [0, 60_000],
      [1000, 59_000],
    ],
  ],
])('counts down %s', (_, totalMs, untilMs, ticks) => {
  expect(ticksOf(totalMs, untilMs)).toEqual(ticks);
});

test('a device that slept goes on at the right place', () => {
  const ticks: number[] = [];
  countDown(60_000, left => ticks.push(left));
  // This moves the clock without firing timers. The pending one fires after 31,500 ms, with 28,500
  // left: the count skips to 29,000 and tells 28,000 half a second later.
  vi.setSystemTime(Date.now() + 30_500);
  vi.advanceTimersByTime(1000);
  vi.advanceTimersByTime(1000);
  expect(ticks).toEqual([60_000, 29_000, 28_000]);
});
