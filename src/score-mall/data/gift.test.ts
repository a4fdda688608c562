/*
 * Checks the price, stock and end of a gift, with the texts shown for them.
 */
import { beforeAll, expect, test } from 'vitest';
import { currentLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import { allowedExchange, amountText, currentPrice, finishText, ShoppingItem } from './gift.ts';

// Returning the promise makes Vitest wait for the texts, which the assertions on English wording
// need.
beforeAll(() => {
  currentLanguage.value = { language: 'en', country: 'US' };
  return loadTexts('common', 'score-mall');
});

// A discount counts only when it is above 0 and below the price, so 100 and 120 cost the full 100.
test.each([
  [80, 80],
  [0, 100],
  [100, 100],
  [120, 100],
])('with a discount price of %i a gift for 100 costs %i', (scorePrice, costs) => {
  expect(currentPrice(ShoppingItem({ price: 100, scorePrice }))).toBe(costs);
});

test('a gift of the day has the day’s stock, and what has ended is gone', () => {
  const gift = { remainCount: 50, remainDailyCount: 0 };
  const soldOut = ShoppingItem({ ...gift, isDaily: true });
  expect([amountText(soldOut), allowedExchange(soldOut)]).toEqual(['Oops, sold out', false]);
  const left = ShoppingItem(gift);
  expect([amountText(left), allowedExchange(left), finishText(left)]).toEqual([
    '50 remained',
    true,
    '',
  ]);
  // `endTime` is in whole seconds; one second back has passed for certain, although 50 are in
  // stock.
  const endTime = Math.floor(Date.now() / 1000) - 1;
  expect(allowedExchange(ShoppingItem({ ...gift, endTime }))).toBe(false);
});
