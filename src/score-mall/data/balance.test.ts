import { expect, test } from 'vitest';
import { expireDuration, ScoreExpire, ScoreSignIn, showSignIn } from './balance.ts';

test('coins expire after whole calendar days, at least one', () => {
  const at = (days: number, hour: number) => {
    const date = new Date();
    date.setDate(date.getDate() + days);
    return date.setHours(hour);
  };
  const days = [at(0, 23), at(-4, 12), at(3, 0), at(3, 23)].map(expire_ts =>
    expireDuration(ScoreExpire({ expire_ts })),
  );
  expect(days).toEqual([1, 1, 3, 3]);
});

test('a check-in is shown for a whole cycle that has today in it', () => {
  const cycle = (length: number, more = {}) => {
    const sign_in_records = Array.from({ length }, (_, day) => ({ date: `0${day + 1}`, score: 5 }));
    return showSignIn(ScoreSignIn({ can_sign_in: true, date: '03', sign_in_records, ...more }));
  };
  expect([cycle(7), cycle(6), cycle(8), cycle(7, { date: '3' })]).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(cycle(7, { can_sign_in: false })).toBe(false);
});
