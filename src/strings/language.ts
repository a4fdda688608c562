import { computed, type ReadonlySignal, type Signal, signal } from '@preact/signals';
import { tableNames } from './tables.ts';

/** For example 'zh' and 'CN'. */
export interface Language {
  language: string;
  country: string;
}

export const currentLanguage: Signal<Language> = signal({ language: 'zh', country: 'CN' });

/** Reads "zh_CN"; a text without "_" names no language. */
export function parseLanguage(text: string): Language | undefined {
  const [language, country] = text.split('_');
  return language !== undefined && country !== undefined ? { language, country } : undefined;
}

export const isChinese: ReadonlySignal<boolean> = computed(
  () => currentLanguage.value.language === 'zh',
);

/** Joins two texts into one sentence; the texts themselves don't end with a blank. */
export const wordConnector: ReadonlySignal<string> = computed(() => (isChinese.value ? '' : ' '));

export const listSeparator: ReadonlySignal<string> = computed(() =>
  isChinese.value ? '，' : ', ',
);

/** The language that the texts are in: screen readers choose their voice by it, fonts the shape of characters. */
export const textLanguage: ReadonlySignal<string> = computed(() => {
  const { language, country } = currentLanguage.value;
  return tableNames(`${language}_${country}`).at(-1)!.replace('_', '-');
});
