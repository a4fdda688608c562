import { readFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { expect, test } from 'vitest';

const sources = import.meta.glob<string>(
  ['/src/**/*.{ts,tsx}', '!/src/**/*.test.*', '!/src/open-account/testing/**'],
  { query: '?raw', import: 'default', eager: true },
);

const named = (text: string) => Array.from(text.matchAll(/`([\w/-]+\/)`/g), ([, name]) => name!);
/** The folders of the README's list, from top to bottom. Folders on one line must not import each other. */
const lines = readFileSync('README.md', 'utf8')
  .split('\n')
  .filter(row => row.startsWith('| `src/'))
  .flatMap(row => {
    const [, folders = '', inside = ''] = row.split('|');
    const rooms = inside.split('→').map(part => named(part).map(name => named(folders)[0] + name));
    return [named(folders), ...rooms];
  });

function placeOf(file: string) {
  const isIn = (room: string) => file.startsWith(`/${room}`);
  const line = lines.map(rooms => rooms.some(isIn)).lastIndexOf(true);
  return { line, room: lines[line]?.find(isIn) };
}

test('every source file is in a folder of the list', () => {
  expect(Object.keys(sources).filter(file => !placeOf(file).room)).toEqual([]);
});

test('imports only ever point down the list of folders', () => {
  const imports = Object.entries(sources).flatMap(([file, source]) =>
    Array.from(source.matchAll(/\b(?:from|import|import\() ?'(\.[^']+)'/g), ([, path]) => ({
      file,
      imported: join(file, '..', path!),
    })),
  );
  expect(imports.length).toBeGreaterThan(1000);
  const upwards = imports.filter(({ file, imported }) => {
    const [from, to] = [placeOf(file), placeOf(imported)];
    return from.room !== to.room && from.line >= to.line;
  });
  expect(upwards).toEqual([]);
});
