/** The tables of a language, each laid over the one before. */
const tablesOf: Record<string, string[]> = {
  zh_HK: ['zh_HK'],
  zh_TW: ['zh_HK', 'zh_TW'],
  en_AU: ['en', 'en_AU'],
  en_NZ: ['en', 'en_AU'],
};

/** A language without a row has its own table over the English one, or English alone. */
export const tableNames = (language: string): string[] => [
  'every',
  ...(tablesOf[language] ?? (language.startsWith('zh_') ? ['zh_CN'] : ['en', language])),
];
