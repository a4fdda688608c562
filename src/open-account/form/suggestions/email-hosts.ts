import { getFormField } from '../../model/oa-model.ts';
import type { Suggestion } from '../../service/address-finder.ts';

const worldwide = [
  'gmail.com',
  'outlook.com',
  'hotmail.com',
  'yahoo.com',
  'icloud.com',
  'live.com',
  'msn.com',
  'aol.com',
];
const [first = '', second = '', third = '', ...rest] = worldwide;
const mainland = ['qq.com', '163.com', '126.com'];

/** By nationality, the most used ones first. */
const hosts: Record<string, string[]> = {
  NZL: [first, 'xtra.co.nz', second, third, ...rest, ...mainland],
  SGP: [first, second, third, 'singnet.com.sg', ...rest, ...mainland],
  CHN: [...mainland, first, second, 'sina.com', 'sohu.com', third, ...rest],
};

/** The addresses that complete the text. */
export function emailSuggestions(text: string): Suggestion[] {
  if (!text) return [];
  const code = getFormField('country')?.country_code?.toUpperCase() ?? '';
  const [local] = text.split('@');
  return (hosts[code] ?? [...worldwide, ...mainland])
    .map(host => `${local}@${host}`)
    .filter(address => address.toLowerCase().startsWith(text.toLowerCase()))
    .map(address => ({ text: address, value: address }));
}
