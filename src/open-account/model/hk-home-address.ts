import { isEnglish } from '../../common/common-model.ts';
import { type TextKey, t } from '../../strings/text.ts';
import type { KeyOf } from './answers.ts';
import { getFormField } from './oa-model.ts';
import { display } from './option-values.ts';

/** "Block 5" or "5座"; the label says that the part is optional, which the address does not. */
function labelled(field: KeyOf<string>, label: TextKey): string {
  const value = getFormField(field);
  if (!value) return '';
  return isEnglish.value ? `${t(label).split(' ')[0]} ${value}` : value + t(label).split('（')[0];
}

/** The Hong Kong home address in one line: English begins with the flat, Chinese ends with it. */
export function combinedHomeDetail(): string {
  const parts = [
    display(getFormField('home_district')),
    getFormField('home_street'),
    getFormField('home_estate'),
    labelled('home_block', 'blockOptional'),
    labelled('home_floor', 'floorOptional'),
    labelled('home_flat', 'flatOptional'),
  ].filter(Boolean);
  return (isEnglish.value ? parts.reverse() : parts).join(' ');
}
