import { effect } from '@preact/signals';
import { beforeEach, describe, expect, test } from 'vitest';
import { currentLanguage, parseLanguage } from './language.ts';
import { tables } from './tables.ts';
import { loadTexts, shortBrandName, type TextArea, type TextKey, t } from './text.ts';
import everyLanguage, { sameAs } from './texts/every/steps.ts';

const english = import.meta.glob<Record<string, string>>('./texts/en/*.ts', {
  import: 'default',
  eager: true,
});
const areas = Object.keys(english).map(path => path.replace(/^.*\/|\.ts$/g, '') as TextArea);

function speak(language: string) {
  currentLanguage.value = parseLanguage(language)!;
  return loadTexts(...areas);
}

beforeEach(() => speak('en_US'));

describe('tables', () => {
  const keys = [...Object.values(english), everyLanguage, sameAs].flatMap(Object.keys) as TextKey[];
  const markers = (text: string) => text.match(/%[sd]/g) ?? [];
  const ends = (text: string) => [text.startsWith('\n'), text.endsWith('\n')];

  // texts that the Chinese tables word with other markers or ends
  const otherMarkers = ['membershipLevelDownToast', 'oaExpTradeTimesTooLowSgp'];
  const otherEnds = ['oaCountryDescription', 'oaLiveCountryDescription', 'oaTaxCountryDescription'];

  test('every key stands in one file', () => {
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  });

  test.each(Object.keys(tables))('%s says all that English says', async name => {
    const english = new Map(keys.map(key => [key, t(key)]));
    await speak(name);
    const odd = keys.filter(key => {
      const [ours, theirs] = [t(key), english.get(key) ?? ''];
      const sameMarkers = otherMarkers.includes(key) || `${markers(ours)}` === `${markers(theirs)}`;
      const sameEnds = otherEnds.includes(key) || `${ends(ours)}` === `${ends(theirs)}`;
      return !ours.trim() || !theirs.trim() || !sameMarkers || !sameEnds;
    });
    expect(odd).toEqual([]);
  });
});

test.each([
  ['en_GB', 'Driver License Issue State', 'Learn More'],
  ['en_NZ', 'Driver Licence Issue State', 'Learn More'],
  ['zh_SG', '驾照签发州', '了解更多'],
  ['zh_HK', '駕照簽發州', '了解更多'],
  ['zh_TW', '駕照簽發州', '瞭解更多'],
  ['fr_FR', 'Driver License Issue State', 'Learn More'],
])('%s has its own words or those of its neighbour', async (language, state, more) => {
  await speak(language);
  expect([t('oaDrivingState'), t('auReview8')]).toEqual([state, more]);
});

test('texts on the screen follow the language, the last one chosen', async () => {
  const seen: string[] = [];
  const stop = effect(() => {
    seen.push(t('confirm'));
  });
  currentLanguage.value = parseLanguage('zh_CN')!;
  currentLanguage.value = parseLanguage('zh_HK')!;
  await loadTexts('common');
  stop();
  expect(seen).toEqual(['Confirm', '確認']);
});

test('fills markers in order, drops what has no marker, and leaves a text without values alone', () => {
  expect(t('coinExpireTime', 5, '2024-01-02')).toBe('5 coins will expire at 2024-01-02');
  expect(t('oaExpTradeTimesTooLowSgp', 'futures', 'futures')).toContain('the futures trading');
  expect(t('oaPleaseInput')).toBe('Please input %s');
  expect(t('oaIncomeSourcePercent100')).toMatch(/100%$/);
});

test('shortens the brand name only while asked to', () => {
  const full = t('understandBackgroundInvestingBehaviour');
  shortBrandName.value = true;
  expect(t('understandBackgroundInvestingBehaviour')).toMatch(/^Corvan is required/);
  shortBrandName.value = false;
  expect(t('understandBackgroundInvestingBehaviour')).toBe(full);
});
