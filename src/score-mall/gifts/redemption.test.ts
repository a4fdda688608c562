import { expect, test } from 'vitest';
import { failure, isRefusal, success } from '../../common/result.ts';
import { ShoppingItem } from '../data/gift.ts';
import { ScoreHistory } from '../data/history.ts';
import { mallResponse } from '../data/service.ts';
import { countAlike, redeeming, sendRedemption } from './redemption.ts';

test.each([
  [{ status: 400, code: 500107001 }, false, true],
  [{ code: 5 }, false, true],
  [{ status: 403 }, false, true],
  [{ status: 504, message: 'upstream timed out' }, false, false],
  [{ code: 500 }, false, false],
  [{ message: 'Endpoint request timed out' }, false, false],
  [{ status: 400, code: 7 }, true, false],
  [{ status: 200 }, false, false],
])('%j, from a gateway: %s, refuses: %s', (answer, isFromGateway, refuses) => {
  expect(isRefusal({ ...mallResponse(answer), isFromGateway })).toBe(refuses);
});

test('a redemption is found by its price or its name among what was spent since', () => {
  const { records } = ScoreHistory({
    records: [
      { ts: 30, score: -1, reason: 'Coins expired' },
      { ts: 30, score: -350, reason: 'Redeemed: Mug' },
      { ts: 20, score: 400, reason: '兑换：马克杯' },
      { ts: 10, score: -400, reason: 'Redeemed: Mug' },
    ],
  });
  const count = (newest: number, name = 'Mug') => countAlike(records, { name, price: 400, newest });
  expect([count(0), count(20), count(21), count(20, ''), count(31)]).toEqual([3, 2, 1, 1, 0]);
});

test.each([
  ['the list of spent coins', failure('No line'), success()],
  ['its price', success(), failure('No line')],
])('without %s nothing is redeemed, and the member can try again', async (_, spent, price) => {
  const { answer } = await sendRedemption(
    ShoppingItem({}),
    Promise.resolve(spent),
    async () => price,
  );
  expect(answer).toMatchObject({ isSuccess: false, message: 'No line' });
  expect(redeeming.value).toBe(false);
});

test('the price is checked last: it may change while the list of spent coins is awaited', async () => {
  let price = 400;
  const spent = Promise.resolve(success()).finally(() => {
    price = 500;
  });
  const checkPrice = async () => failure(`${price}`);
  const { answer } = await sendRedemption(ShoppingItem({}), spent, checkPrice);
  expect(answer?.message).toBe('500');
});
