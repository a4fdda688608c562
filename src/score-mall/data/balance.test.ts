/*
 * Checks the count of days until coins expire and the conditions for showing the check-in.
 */
import { expect, test } from 'vitest';
import { expireDuration, ScoreExpire, ScoreSignIn, showSignIn } from './balance.ts';

test('coins expire after whole calendar days, at least one', () => {
  // Months count from 0, so 2 is March. Seen from noon on the 10th, the 6th would give -4 and is
  // raised to 1, while both hours of the 13th give 3.
  const at = (day: number, hour: number) => new Date(2027, 2, day, hour).getTime();
  const days = [at(10, 23), at(6, 12), at(13, 0), at(13, 23)].map(expire_ts =>
    expireDuration(ScoreExpire({ expire_ts }), at(10, 12)),
  );
  expect(days).toEqual([1, 1, 3, 3]);
});

test('a check-in is shown for a whole cycle that has today in it', () => {
  const cycle = (length: number, more = {}) => {
    const sign_in_records = Array.from({ length }, (_, day) => ({ date: `0${day + 1}`, score: 5 }));
    return showSignIn(ScoreSignIn({ can_sign_in: true, date: '03', sign_in_records, ...more }));
  };
  // The last cycle fails because dates are compared as text: '3' isn't '03'.
  expect([cycle(7), cycle(6), cycle(8), cycle(7, { date: '3' })]).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(cycle(7, { can_sign_in: false })).toBe(false);
});
