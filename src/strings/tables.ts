/** Each language's folders in `texts/`, the later laid over the earlier. */
const folders = {
  en_US: ['en'],
  en_AU: ['en', 'en_AU'],
  en_NZ: ['en', 'en_AU'],
  zh_CN: ['zh_CN'],
  zh_HK: ['zh_HK'],
  zh_TW: ['zh_HK', 'zh_TW'],
  id_ID: ['id'],
  vi_VN: ['vi'],
  th_TH: ['th'],
  es_ES: ['es'],
  pt_PT: ['pt'],
};

export const tables: Record<string, string[]> = folders;

/** Such as "en_NZ". */
export type LanguageAndCountry = keyof typeof folders;
type LanguageOf<Name> = Name extends `${infer Language}_${string}` ? Language : never;
/** Such as "en". */
export type LanguageCode = LanguageOf<LanguageAndCountry>;

/** Other kinds of Chinese show simplified texts, every other language English ones. */
export const tableNames = (language: string): string[] =>
  tables[language] ?? tables[language.startsWith('zh_') ? 'zh_CN' : 'en_US']!;
