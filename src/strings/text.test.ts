import { beforeEach, expect, test } from 'vitest';
import { currentLanguage, parseLanguage } from './language';
import { loadTexts, shortBrandName, t } from './text';

beforeEach(async () => {
  currentLanguage.value = parseLanguage('en_US')!;
  await loadTexts('common');
  await loadTexts('open-account');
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
