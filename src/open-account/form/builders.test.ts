import { expect, test } from 'vitest';
import { currentLanguage } from '../../strings/language.ts';
import { sentence } from './builders.ts';

test.each([
  ['en', ['I am a', 'non-professional', 'user'], 'I am a non-professional user'],
  [
    'en',
    ['as in', 'the policy', ', also (', '09 123', ') here'],
    'as in the policy, also (09 123) here',
  ],
  ['en', ['read "', 'Risks', '", and'], 'read "Risks", and'],
  ['zh', ['我确认我是', '非专业用户', '使用'], '我确认我是非专业用户使用'],
])('pieces of a sentence in "%s" are joined as it writes: %j', (language, pieces, read) => {
  currentLanguage.value = { language, country: 'CN' };
  const spans = sentence(...pieces.map(text => ({ text })));
  expect(spans.map(({ text }) => text).join('')).toBe(read);
});
