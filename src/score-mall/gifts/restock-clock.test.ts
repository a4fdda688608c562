import { beforeAll, expect, test } from 'vitest';
import { currentLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import { restockText } from './restock-clock.tsx';

beforeAll(() => {
  currentLanguage.value = { language: 'en', country: 'US' };
  return loadTexts('common', 'score-mall');
});

test('the restock time tells the day only when it must', () => {
  const at = (day: number, hour: number, minute = 0) =>
    new Date(2026, 2, day, hour, minute).getTime();
  const now = at(30, 17);
  expect(restockText(at(30, 18, 5), now)).toBe('The prize will be updated at 18:05');
  expect(restockText(at(31, 9), now)).toBe('The prize will be updated at 09:00 tomorrow');
  expect(restockText(at(33, 15), now)).toBe('The prize will be updated at 04-02 15:00');
  expect(restockText(at(28, 15), now)).toBe('The prize will be updated at 03-28 15:00');
});
