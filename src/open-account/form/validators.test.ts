/*
 * Runs the validators through messageOf, which trims the answer and stops at the first message.
 * The tables therefore cover the order of the rules as well as each rule's limits.
 */
import { beforeAll, expect, test } from 'vitest';
import { currentLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import type { IncomeSource } from '../model/option-values.ts';
import { genuine, incomeSources, lengthRange, messageOf, required } from './validators.ts';

beforeAll(async () => {
  currentLanguage.value = { language: 'en', country: 'US' };
  await loadTexts('open-account', 'steps');
});

const untrue = 'Please fill in the true and correct Company';

// Matching is case-sensitive, so "None" passes. "12345678 " passes because it is trimmed to 8
// units, while the emoji takes two, which makes 7 + 2 = 9.
test.each([
  [null, 'empty'],
  ['', 'empty'],
  [' ', 'empty'],
  ['none', untrue],
  ['None', ''],
  [' 无 ', untrue],
  ['12345678 ', ''],
  ['123456789', 'long'],
  ['1234567😀', 'long'],
])('the first rule that %j breaks gives the message', (value, message) => {
  // genuine looks up its text when it is created, so the rules are built here, after beforeAll has
  // loaded the texts.
  const rules = [required('empty'), genuine('Company'), lengthRange(0, 8, 'long')];
  expect(messageOf(rules, value)).toBe(message);
});

const source = (name: string, index: number, percent: number | null, description = '') => ({
  name,
  index,
  percent,
  description,
});
const missing = 'Please choose and fill in the source of income';
const sum = 'The sum of the proportions of various sources of income should be 100%';

// Shares of null and -1 count as 0. In the last row that makes 0 + 101 = 101, which is refused,
// though plainly adding -1 and 101 would give 100.
test.each<[string, IncomeSource[], string]>([
  ['nothing', [], missing],
  ['a blank row', [source('', 1, -1)], missing],
  ['another source, not described', [source('Other', 10, 100, ' ')], missing],
  [
    'another source without a real description',
    [source('Other', 10, 100, 'none')],
    'Please fill in the true and correct Source Of Income',
  ],
  [
    'one source twice',
    [source('Rent', 2, 50), source('Rent', 2, 50)],
    'The sources of income cannot be the same',
  ],
  ['too little', [source('Salary', 1, 60), source('Rent', 2, 30)], sum],
  ['all of it', [source('Salary', 1, 60), source('Rent', 2, 40)], ''],
  ['all in one', [source('Salary', 1, null), source('Rent', 2, 100)], ''],
  ['too much', [source('Salary', 1, -1), source('Rent', 2, 101)], sum],
])('income sources: %s', (_, rows, message) => {
  expect(messageOf([incomeSources({ hasProportion: true })], rows)).toBe(message);
});
