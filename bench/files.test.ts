/*
 * Weighs the built scripts by their gzipped size in thousands of bytes. `filesOf` follows the
 * imports in the build's manifest and `total` adds up the files it finds; the test applies both to
 * the first form in each language and to the steps that load later. The build must be on disk
 * before this module loads, because the manifest is read at once.
 */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { test } from 'vitest';
import { tables } from '../src/strings/tables.ts';
import { report } from './slow-phone.ts';

interface Chunk {
  file: string;
  imports?: string[];
}

const built = '.cache/preview';
const manifest: Record<string, Chunk> = JSON.parse(
  readFileSync(`${built}/.vite/manifest.json`, 'utf8'),
);
const weight = (file: string) => gzipSync(readFileSync(`${built}/${file}`)).length / 1000;

/** The files of some sources with all that they cannot begin without. */
function filesOf(...sources: string[]): Set<string> {
  const chunks = new Set<Chunk>();
  const add = (name: string) => {
    const chunk = manifest[name];
    // A name without an entry adds nothing. A chunk already in the set ends the recursion, so
    // shared imports count once and circular ones cannot loop.
    if (!chunk || chunks.has(chunk)) return;
    chunks.add(chunk);
    chunk.imports?.forEach(add);
  };
  sources.forEach(add);
  return new Set([...chunks].map(({ file }) => file));
}
const total = (files: Iterable<string>) => [...files].reduce((sum, file) => sum + weight(file), 0);

test('what the parts of the module weigh', () => {
  const first = Object.keys(manifest).filter(name => /^_open-account-.*js$/.test(name));
  for (const [language, folders] of Object.entries(tables)) {
    const texts = folders.flatMap(folder =>
      ['common', 'open-account'].map(area => `src/strings/texts/${folder}/${area}.ts`),
    );
    const script = total(filesOf(...first, ...texts));
    report(`script until the first form in ${language} (gzip)`, script, 'KB', 70);
  }

  const later = Object.keys(manifest).filter(name => name.includes('/open-account/steps/'));
  const heaviest = (weigh: (name: string) => number) => Math.max(...later.map(weigh));
  const known = filesOf(...first, 'src/open-account/form/later-parts.ts');
  const own = heaviest(name => weight(manifest[name]!.file));
  // Files in `known` are left out: if a step needs a.js and b.js and the first form has brought
  // a.js, only b.js is weighed.
  const shared = heaviest(name => total([...filesOf(name)].filter(file => !known.has(file))));
  report(`the heaviest of ${later.length} later steps: its own script (gzip)`, own, 'KB', 10);
  report('the most that one loads, with what several share (gzip)', shared, 'KB');
});
