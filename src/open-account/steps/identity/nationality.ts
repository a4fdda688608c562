import { codeOf } from '../../model/country-rules.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';

/** The fields of surname and given name, for Chinese applicants and for all others. */
const surnameAndGivenName = {
  chinese: ['chinese_first_name', 'chinese_last_name'],
  other: ['oversea1_last_name', 'oversea1_first_name'],
} as const;

/** Copies the name into the fields that the new nationality uses. */
export function carryNames(before: string | null) {
  const isChinese = codeOf('country') === 'CHN';
  if (isChinese === (before === 'CHN')) return;
  const { chinese, other } = surnameAndGivenName;
  const [from, to] = isChinese ? [other, chinese] : [chinese, other];
  from.forEach((key, place) => {
    const name = getFormField(key) ?? '';
    if (/^[a-zA-Z]+$/.test(name)) saveFormField(to[place]!, name.toUpperCase());
  });
}
