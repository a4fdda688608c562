import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { endCountdown, message, showCountdown, showToast } from './toast.ts';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  message.value = null;
  vi.useRealTimers();
});

test.each([
  [9, 2000],
  [10, 3000],
  [19, 3000],
  [20, 4000],
])('a text of %i characters stays %i ms', (length, ms) => {
  showToast('x'.repeat(length));
  vi.advanceTimersByTime(ms - 1);
  expect(message.value).not.toBeNull();
  vi.advanceTimersByTime(1);
  expect(message.value).toBeNull();
});

test('a message takes the place of the one before, and stays for its own time', () => {
  showToast('first');
  vi.advanceTimersByTime(1500);
  showToast('second');
  showToast('');
  vi.advanceTimersByTime(1500);
  expect(message.value?.text).toBe('second');
});

test('a count-down calls back at its end, but not when it was ended early', () => {
  const onEnd = vi.fn();
  showCountdown('Reading', 10, onEnd);
  vi.advanceTimersByTime(4000);
  endCountdown();
  vi.advanceTimersByTime(10_000);
  expect(onEnd).not.toHaveBeenCalled();

  showCountdown('Reading', 10, onEnd);
  vi.advanceTimersByTime(10_000);
  expect(message.value).toBeNull();
  expect(onEnd).toHaveBeenCalledOnce();
});
