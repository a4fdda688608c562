/*
 * Checks how birthday and age follow from saved answers: a typed date counts as it is, while a
 * mainland card's date is read from its number. The answers live in one shared form, so it is
 * emptied before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getAge, getBirthday, getChineseOrOverseaBirthday } from './birthday.ts';
import { forgetForm, saveFormField } from './oa-model.ts';
import { CountryInfo, OverseaIdTypeModel, option } from './option-values.ts';

beforeEach(forgetForm);
afterEach(() => {
  vi.useRealTimers();
});

const born = (date: string) =>
  saveFormField('oversea1_birthday', option(date.replaceAll('-', '/'), date));

test('an age counts completed years', () => {
  born('2004-03-15');
  // Months count from 0, so this is 14 March, one day early: 2025 - 2004 - 1 = 20.
  vi.useFakeTimers({ now: new Date(2025, 2, 14) });
  expect(getAge()).toBe(20);
  vi.setSystemTime(new Date(2025, 2, 15));
  expect([getAge(), getBirthday(), getChineseOrOverseaBirthday()]).toEqual([
    21,
    '2004-03-15',
    '2004/03/15',
  ]);
});

test('a mainland document carries the birthday in its number', () => {
  saveFormField('oversea1_issue_country', CountryInfo({ country_code: 'CHN' }));
  saveFormField('oversea1_id_type_model', OverseaIdTypeModel({ id_type: 'domestic_ids' }));
  saveFormField('oversea1_id_number', '110101199001311234');
  expect([getBirthday(), getChineseOrOverseaBirthday()]).toEqual(['1990-01-31', '1990/01/31']);
  // Fourteen digits yield no birthday, which makes the age 0.
  saveFormField('oversea1_id_number', '11010119900131');
  expect([getBirthday(), getAge()]).toEqual([null, 0]);
});
