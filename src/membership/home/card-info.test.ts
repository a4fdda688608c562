import { beforeAll, expect, test } from 'vitest';
import { currentLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import { MemberCenter } from '../records.ts';
import { cardInfo } from './card-info.ts';

beforeAll(() => {
  currentLanguage.value = { language: 'en', country: 'US' };
  return loadTexts('common', 'membership');
});

const center = (user_level: number, growth_score: number, scores = [0, 100, 500]) =>
  MemberCenter({
    user_level,
    growth_score,
    level_info: scores.map((score, at) => ({ level: at + 1, score })),
  });

test.each([
  ['a level passed', center(2, 300), 1, 'You have completed this level', null],
  ['a level ahead', center(2, 300), 3, 'The Corvan Points reaches 500 and can upgrade', null],
  ['no level yet', center(0, 0), 1, 'The Corvan Points reaches 0 and can upgrade', null],
  [
    'points below the own level',
    center(2, 99),
    2,
    'Need 1 Corvan Points to keep at LV2',
    { points: 99, target: 100, isBelowLevel: true },
  ],
  [
    'on the way to the next level',
    center(2, 100),
    2,
    '400 Corvan Point to upgrade to LV3',
    { points: 100, target: 500, isBelowLevel: false },
  ],
  [
    'enough for the next level',
    center(2, 600),
    2,
    null,
    { points: 600, target: 500, isBelowLevel: false },
  ],
])('%s', (_, member, level, text, progress) => {
  expect(cardInfo(member, level)).toEqual({ text, progress });
});

test('without a higher level to reach there is nothing to tell', () => {
  expect(cardInfo(center(3, 9000), 3)).toBeNull();
  expect(cardInfo(center(1, 0, [0, 0]), 1)).toBeNull();
});
