/*
 * Checks that `listFromJson` drops null items, gives null when nothing is left, and still throws
 * for a wrong type, naming its place.
 */
import { expect, test } from 'vitest';
import { record, text } from '../platform/record.ts';
import { listFromJson } from './http-service.ts';

test('a list loses its missing items, and an empty one is none', () => {
  const read = listFromJson(record({ name: text() }));
  expect(read([{ name: 'a' }, null, { name: 'b' }])).toEqual([{ name: 'a' }, { name: 'b' }]);
  for (const none of [[], [null]]) expect(read(none)).toBeNull();
  expect(() => read([{ name: 1 }])).toThrow('text expected at [0].name');
});
