import { expect, test } from 'vitest';
import { failure, isRefusal } from '../../common/result.ts';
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

test('without the list of spent coins nothing is redeemed, and the member can try again', async () => {
  const { answer } = await sendRedemption(ShoppingItem({}), Promise.resolve(failure('No line')));
  expect(answer).toMatchObject({ isSuccess: false, message: 'No line' });
  expect(redeeming.value).toBe(false);
});
