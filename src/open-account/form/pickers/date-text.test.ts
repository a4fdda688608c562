import { expect, test, vi } from 'vitest';
import { dateOf, formatDateTime, toDateTime } from './date-text.ts';

test.each([
  ['1990-01-31', dateOf(1990, 1, 31)],
  ['31/01/1990', dateOf(1990, 1, 31)],
  ['2000/02/30', dateOf(2000, 3, 1)],
  ['99/01/31', dateOf(31, 4, 9)],
])('reads %s', (text, date) => {
  expect(toDateTime(text)).toEqual(date);
});

test('what is no date is now', () => {
  vi.useFakeTimers({ now: dateOf(2026, 5, 4) });
  expect(['', '1990/01', 'a/b/c'].map(toDateTime)).toEqual(Array(3).fill(dateOf(2026, 5, 4)));
  vi.useRealTimers();
});

test('writes the year first unless asked otherwise', () => {
  expect(formatDateTime(dateOf(987, 3, 5))).toBe('0987/03/05');
  expect(formatDateTime(dateOf(2001, 3, 5), 'dd/MM/yyyy')).toBe('05/03/2001');
});
