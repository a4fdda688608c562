import { expect, test } from 'vitest';
import {
  currentLanguage,
  isChinese,
  parseLanguage,
  textLanguage,
  wordConnector,
} from './language.ts';

test('reads a language and its country, and no language from a text without "_"', () => {
  expect(parseLanguage('zh_HK')).toEqual({ language: 'zh', country: 'HK' });
  expect(parseLanguage('en_US_POSIX')).toEqual({ language: 'en', country: 'US' });
  expect(parseLanguage('en')).toBeUndefined();
  expect(parseLanguage('')).toBeUndefined();
});

test('only Chinese joins words without a blank', () => {
  expect([isChinese.value, wordConnector.value]).toEqual([true, '']);
  currentLanguage.value = parseLanguage('th_TH')!;
  expect([isChinese.value, wordConnector.value]).toEqual([false, ' ']);
});

test.each([
  ['zh_HK', 'zh-HK'],
  ['zh_SG', 'zh-CN'],
  ['es_ES', 'es'],
  ['es_MX', 'en'],
])('for %s the page says that its texts are %s', (language, said) => {
  currentLanguage.value = parseLanguage(language)!;
  expect(textLanguage.value).toBe(said);
});
