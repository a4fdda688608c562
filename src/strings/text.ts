import { signal } from '@preact/signals';
import { currentLanguage } from './language.ts';
import { tableNames } from './table-names.ts';
import type common from './texts/en/common.ts';
import type openAccount from './texts/en/open-account.ts';
import type everyLanguage from './texts/every/open-account.ts';
import type { sameAs } from './texts/every/open-account.ts';

export type TextKey =
  keyof typeof common | keyof typeof openAccount | keyof typeof everyLanguage | keyof typeof sameAs;

type Texts = Record<string, string>;

interface Table {
  default: Texts;
  sameAs?: Record<string, TextKey>;
}

const files = import.meta.glob<Table>('./texts/*/*.ts');

const texts = {
  /** What every screen, the points mall and the membership centre say. */
  common: signal<Texts>({}),
  'open-account': signal<Texts>({}),
};

export type TextArea = keyof typeof texts;

/** The tables that each wanted area shows, '' before the first has come. */
const shown = new Map<TextArea, string>();

/**
 * Resolves when the area's texts of the current language are there. From then on they follow the
 * language; the old ones stay until the new ones have come.
 */
export async function loadTexts(area: TextArea): Promise<void> {
  const language = currentLanguage.peek();
  if (!shown.has(area)) shown.set(area, '');
  const names = tableNames(`${language.language}_${language.country}`);
  const tables = await Promise.all(names.map(name => files[`./texts/${name}/${area}.ts`]?.()));
  if (language !== currentLanguage.peek()) return loadTexts(area);
  if (shown.get(area) === names.join()) return;

  const all: Texts = Object.assign({}, ...tables.map(table => table?.default));
  const aliases: Texts = Object.assign({}, ...tables.map(table => table?.sameAs));
  for (const [key, other] of Object.entries(aliases)) all[key] ??= all[other] ?? '';
  shown.set(area, names.join());
  texts[area].value = all;
}

currentLanguage.subscribe(() => {
  // a table that cannot be read leaves the old texts in place
  for (const area of shown.keys()) loadTexts(area).catch(() => undefined);
});

/** While the application's entity goes by its short name, "Corvan Brokers" reads "Corvan". */
export const shortBrandName = signal(false);

/**
 * The text of a key, its markers (%s, %d) filled from left to right; without values it stays as it
 * is. Empty while its table is not there.
 */
export function t(key: TextKey, ...values: (string | number)[]): string {
  let text = texts.common.value[key] ?? texts['open-account'].value[key] ?? '';
  if (shortBrandName.value) text = text.replaceAll('Corvan Brokers', 'Corvan');
  if (!values.length) return text;
  let next = 0;
  return text.replace(/%[sd%]/g, marker => (marker === '%%' ? '%' : `${values[next++] ?? ''}`));
}
