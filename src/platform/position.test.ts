import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { watchPosition } from './position.ts';

const watch = vi.fn<Geolocation['watchPosition']>(() => 7);
const clearWatch = vi.fn();
const moveTo = (latitude: number, longitude: number) =>
  watch.mock.lastCall![0]({ coords: { latitude, longitude } } as GeolocationPosition);
const refuse = () => watch.mock.lastCall![1]!({ code: 1 } as GeolocationPositionError);

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('navigator', { geolocation: { watchPosition: watch, clearWatch } });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('only who moves on is found again, also after a failure', () => {
  const [onPosition, onFailure] = [vi.fn(), vi.fn()];
  const stop = watchPosition({ onPosition, onFailure });
  vi.advanceTimersByTime(20_000);
  refuse();
  expect(onFailure.mock.calls).toEqual([['silent']]);

  moveTo(60, 10);
  // a degree of longitude is half as long there
  moveTo(60, 10.008);
  moveTo(60, 10.01);
  refuse();
  expect(onPosition.mock.calls.map(([{ longitude }]) => longitude)).toEqual([10, 10.01]);
  expect(onFailure).toHaveBeenCalledTimes(1);
  stop();
  expect(clearWatch).toHaveBeenCalledWith(7);
});

test('a refusal is told at once, and nothing after the end', () => {
  const onFailure = vi.fn();
  const stop = watchPosition({ onPosition: vi.fn(), onFailure });
  refuse();
  expect(onFailure.mock.calls).toEqual([['refused']]);
  stop();
  watchPosition({ onPosition: vi.fn(), onFailure })();
  vi.advanceTimersByTime(60_000);
  expect(onFailure).toHaveBeenCalledTimes(1);
});
