import { computed, signal } from '@preact/signals';
import { currentLanguage, textLanguage } from './language.ts';
import { tableNames } from './tables.ts';

type TableOf<M extends { default: object }> = M['default'];

/** The English files of `texts/`, one for each part of the module. */
interface English {
  /** Texts that every screen may need. */
  common: TableOf<typeof import('./texts/en/common.ts')>;
  'score-mall': TableOf<typeof import('./texts/en/score-mall.ts')>;
  membership: TableOf<typeof import('./texts/en/membership.ts')>;
  /** The account opening's frame, its forms and its first question. */
  'open-account': TableOf<typeof import('./texts/en/open-account.ts')>;
  /** All steps that several entities share. */
  steps: TableOf<typeof import('./texts/en/steps.ts')>;
  /** Each entity's own steps. */
  qvau: TableOf<typeof import('./texts/en/qvau.ts')>;
  qvhk: TableOf<typeof import('./texts/en/qvhk.ts')>;
  qvlx: TableOf<typeof import('./texts/en/qvlx.ts')>;
  qvsg: TableOf<typeof import('./texts/en/qvsg.ts')>;
  qvtuvo: TableOf<typeof import('./texts/en/qvtuvo.ts')>;
}

type EveryLanguage = typeof import('./texts/every/steps.ts');

export type TextArea = keyof English;
export type TextKey =
  | { [A in TextArea]: keyof English[A] }[TextArea]
  | keyof EveryLanguage['default']
  | keyof EveryLanguage['sameAs'];

/** What keys begin with that end with a number: "oaGender" of "oaGender0" and "oaGender1". */
export type NumberedTexts = BeforeOne<TextKey>;
type BeforeOne<Key> = Key extends `${infer Start}1` ? Start : never;

type Texts = Record<string, string>;

interface Table {
  default: Texts;
  sameAs?: Record<string, string>;
}

const files = import.meta.glob<Table>('./texts/*/*.ts');

/** The texts of each loaded area. */
const areas = signal<Partial<Record<TextArea, Texts>>>({});
let shown = '';

const texts = computed<Texts>(() => Object.assign({}, ...Object.values(areas.value)));
const sameAs: Record<string, string> = {};
const wanted = new Set<TextArea>();

/**
 * Resolves when the areas' texts of the current language are there. From then on they follow the
 * language; the old ones stay until all new ones have come.
 */
export async function loadTexts(...more: TextArea[]): Promise<void> {
  for (const area of more) wanted.add(area);
  const language = currentLanguage.peek();
  const names = ['every', ...tableNames(`${language.language}_${language.country}`)];
  const held = () => (shown === names.join() ? areas.peek() : {});
  const missing = [...wanted].filter(area => !(area in held()));
  if (!missing.length) return;

  const loaded = await Promise.all(
    missing.map(async area => [area, await readTables(names, area)] as const),
  );
  if (language !== currentLanguage.peek()) return loadTexts();
  const fresh = loaded.filter(([area]) => !(area in held()));
  if (fresh.length) areas.value = { ...held(), ...Object.fromEntries(fresh) };
  shown = names.join();
}

/** For tests: as on a new page. */
export function forgetTexts() {
  wanted.clear();
  shown = '';
  areas.value = {};
}

async function readTables(names: string[], area: TextArea): Promise<Texts> {
  const tables = await Promise.all(names.map(name => files[`./texts/${name}/${area}.ts`]?.()));
  Object.assign(sameAs, ...tables.map(table => table?.sameAs));
  return Object.assign({}, ...tables.map(table => table?.default));
}

currentLanguage.subscribe(() => {
  // a table that cannot be read leaves the old texts in place
  loadTexts().catch(() => undefined);
});

/** While the application's entity goes by its short name, "Corvan Brokers" reads "Corvan". */
export const shortBrandName = signal(false);

/** Sentences that a field's title is put into. Except in English, it then begins with a small letter. */
const beforeTitles = /^oa(Please(Input(Number)?|Select|Upload)|InvalidError)$/;
const inSentence = (title: string) =>
  textLanguage.value.startsWith('en')
    ? title
    : title.replace(/^\p{Lu}(?=\p{Ll})/u, letter => letter.toLowerCase());

/**
 * The text of a key, its markers (%s, %d) filled from left to right; without values it stays as it
 * is. Empty while its area has not been loaded; in tests that have loaded others, this is an error.
 */
export function t(key: TextKey, ...values: (string | number)[]): string {
  const found = texts.value[key] ?? texts.value[sameAs[key] ?? ''];
  if (import.meta.env.MODE === 'test' && found === undefined && shown)
    throw new Error(`"${key}" stands in a file of texts that has not been loaded`);
  let text = found ?? '';
  if (shortBrandName.value) text = text.replace(/Corvan[ \u00a0]Brokers/g, 'Corvan');
  if (!values.length) return text;
  const given = values.map(value => (beforeTitles.test(key) ? inSentence(`${value}`) : value));
  let next = 0;
  return text.replace(/%[sd%]/g, marker => (marker === '%%' ? '%' : `${given[next++] ?? ''}`));
}

/** One of the texts whose keys differ in their last number only. */
export const numberedText = (start: NumberedTexts, number: number): string =>
  t(`${start}${number}` as TextKey);
