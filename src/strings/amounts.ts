import { textLanguage } from './language.ts';
import type { LanguageCode } from './tables.ts';

type Signs = Record<string, string>;

/** What each language writes for the signs of an English amount. In Indonesian "4M" is four billion. */
const signs: Record<string, Signs> = {
  en: {},
  zh: {},
  id: { ',': '.', '.': ',', K: '\u00a0ribu', M: '\u00a0juta' },
  th: {},
  vi: { ',': '.', '.': ',' },
  es: { ',': '\u00a0', '.': ',' },
  pt: { ',': '\u00a0', '.': ',', K: '\u00a0mil', M: '\u00a0M' },
} satisfies Record<LanguageCode, Signs>;

/** Such as "100,000-250,000" or "800K-1.2M", as the current language writes it. */
export function amounts(english: string): string {
  const [language = ''] = textLanguage.value.split('-');
  return english.replace(/[,.KM]/g, sign => signs[language]?.[sign] ?? sign);
}
