import { isChinese } from '../../strings/language.ts';
import { type TextKey, t } from '../../strings/text.ts';
import type { KeyOf } from './answers.ts';
import { homeArea } from './loaded/hk-areas.ts';
import { display } from './option-values.ts';
import { getAnswer } from './questions.ts';

/** Such as "Block 5"; empty without an answer. */
function labelled(field: KeyOf<string>, text: TextKey): string {
  const value = getAnswer(field);
  return value ? t(text, value) : '';
}

/**
 * The Hong Kong home address in one line: from area to flat in Chinese, from flat to area in English. All
 * other languages write it in English, too: authorities read it on the tax forms.
 */
export function combinedHomeDetail(): string {
  const parts = [
    display(homeArea()),
    getAnswer('home_street'),
    getAnswer('home_estate'),
    labelled('home_block', 'addressBlock'),
    labelled('home_floor', 'addressFloor'),
    labelled('home_flat', 'addressFlat'),
  ].filter(Boolean);
  return (isChinese.value ? parts : parts.reverse()).join(' ');
}
