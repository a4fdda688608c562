/*
 * Checks how the different kinds of options are shown, sent, compared and sorted under letters.
 * The kind is found by the members an option has, so the samples are built by the readers or
 * written with the members that mark their kind.
 */
import { afterEach, expect, test } from 'vitest';
import { currentLanguage } from '../../strings/language.ts';
import {
  CountryInfo,
  display,
  IncomeSource,
  indexLetter,
  isBs,
  isIb,
  OpenAccountType,
  option,
  sameOption,
  serverOf,
} from './option-values.ts';

// The last test switches to English; the language is shared, so it is set back to Chinese.
afterEach(() => {
  currentLanguage.value = { language: 'zh', country: 'CN' };
});

// The codes 0 and -1 must arrive as they are: only a missing code gives way to the text, as for
// "as it is".
test.each([
  [option('1990/01/01', '1990-01-01'), '1990/01/01', '1990-01-01'],
  [option('as it is'), 'as it is', 'as it is'],
  [CountryInfo({ country: 'Fiji', country_code: 'FJI', pinyin: 'feiji' }), 'Fiji', 'FJI'],
  [OpenAccountType({ value: 'bs_1', name: 'Broker', license: 'QVNZ' }), 'Broker', 'bs_1'],
  [IncomeSource({ name: 'Salary', index: 0 }), 'Salary', 0],
  [{ title: 'Hedging', server: -1 }, 'Hedging', -1],
  [{ name: 'Suva', pinyin: 'suwa' }, 'Suva', 'Suva'],
  [{ code: -1, name: 'Other' }, 'Other', -1],
  [null, '', null],
])('%j is shown and sent', (value, shown, sent) => {
  expect([display(value), serverOf(value)]).toEqual([shown, sent]);
});

test('the same choice is known by its kind and code', () => {
  expect(sameOption(option('Yes', 1), option('是', 1))).toBe(true);
  // Text and code agree here, but one is marked by `value` and the other by `abbr`, so they are
  // different kinds.
  expect(sameOption(option('Central', 'C'), { name: 'Central', abbr: 'C' })).toBe(false);
  expect(sameOption(null, option('Yes', 1))).toBe(false);
});

test('what a server leaves out', () => {
  expect(IncomeSource({})).toEqual({ name: '', index: null, percent: -1, description: '' });
  const type = OpenAccountType({});
  expect([isBs(type), isIb(type), isIb(OpenAccountType({ value: 'IB' }))]).toEqual([
    false,
    false,
    true,
  ]);
});

test('countries stand under the letter of the current language', () => {
  const country = (name: string, pinyin = '') => CountryInfo({ country: name, pinyin });
  // In Chinese the pinyin decides: "aozhou" gives A, and China without pinyin gives "#".
  expect([indexLetter(country('x', 'aozhou')), indexLetter(country('China'))]).toEqual(['A', '#']);
  currentLanguage.value = { language: 'en', country: 'US' };
  // In English the country's name decides. "Å" lies outside A to Z, so it goes under "#" like the
  // digit.
  expect(['cuba', 'Åland', '3'].map(name => indexLetter(country(name)))).toEqual(['C', '#', '#']);
});
