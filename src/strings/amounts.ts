import { textLanguage } from './language.ts';

/** What other languages write for the signs of an English amount. In Indonesian "4M" is four billion. */
const signs: Record<string, Record<string, string>> = {
  id: { ',': '.', '.': ',', K: '\u00a0ribu', M: '\u00a0juta' },
  vi: { ',': '.', '.': ',' },
  es: { ',': '\u00a0', '.': ',' },
  pt: { ',': '\u00a0', '.': ',', K: '\u00a0mil', M: '\u00a0M' },
};

/** Such as "100,000-250,000" or "800K-1.2M", as the current language writes it. */
export const amounts = (english: string): string =>
  english.replace(/[,.KM]/g, sign => signs[textLanguage.value]?.[sign] ?? sign);
