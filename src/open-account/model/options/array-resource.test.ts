/*
 * Checks that option lists have the expected length and that none of their texts is empty.
 */
import { expect, test } from 'vitest';
import { loadTexts } from '../../../strings/text.ts';
import { type ArrayKey, arrayOf } from './array-resource.ts';

test('every option of every list has a text', async () => {
  await loadTexts('open-account', 'steps');
  // This list's numbers start at 1, so its last text is number 4, not 3.
  expect(arrayOf('oa_annual_income').at(-1)).toBeTruthy();
  const keys: [ArrayKey, number][] = [
    ['oa_emp_status_hk', 8],
    ['oa_relationship_acc_holder', 28],
    ['oa_liquid_net_worth', 4],
    ['oa_source_income_tuvo', 14],
    ['oa_invest_exp', 3],
    ['oa_family_member', 6],
  ];
  for (const [key, length] of keys) {
    expect(arrayOf(key)).toHaveLength(length);
    expect(arrayOf(key).filter(text => !text)).toEqual([]);
  }
});
