/*
 * Checks which birthday and gender are read from an identity number, and that malformed numbers
 * and impossible days give null.
 */
import { expect, test } from 'vitest';
import { readMainlandNumber } from './mainland-number.ts';

// The second last digit tells the gender: 3 is odd and gives 0, 4 is even and gives 1. The year
// 1900 had no 29 February.
test.each([
  ['110101199012071234', { birthday: '1990-12-07', gender: 0 }],
  ['11010120000229124x', { birthday: '2000-02-29', gender: 1 }],
  ['110101190002291244', null],
  ['110101199013071244', null],
  ['110101209001011244', null],
  ['110101901207124', null],
  ['11010119901207124４', null],
  [null, null],
])('%s tells %o', (number, expected) => {
  expect(readMainlandNumber(number)).toEqual(expected);
});
