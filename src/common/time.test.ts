/*
 * Formats fixed moments with one pattern, in the device's zone and in New York.
 */
import { expect, test } from 'vitest';
import { formatDateMs, NEW_YORK } from './time.ts';

const pattern = 'yyyy-MM-dd HH hh:mm:ss';

// In New York, 04:05 UTC is 00:05 in July but 23:05 the day before in January.
test.each([
  [new Date(2027, 0, 2, 0, 5, 9), undefined, '2027-01-02 00 12:05:09'],
  [new Date(2027, 10, 12, 13, 45), undefined, '2027-11-12 13 01:45:00'],
  [new Date('2027-07-01T04:05:09Z'), NEW_YORK, '2027-07-01 00 12:05:09'],
  [new Date('2027-01-01T04:05:09Z'), NEW_YORK, '2026-12-31 23 11:05:09'],
])('%s in zone %s', (date, zone, expected) => {
  expect(formatDateMs(date.getTime(), pattern, zone)).toBe(expected);
});
