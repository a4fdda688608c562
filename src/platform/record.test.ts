/*
 * Checks the record readers through tables that other modules define: what they fill in, what they
 * refuse and what is left after serializing.
 */
import { expect, test } from 'vitest';
import { CommonConfiguration, FlutterInitRoute } from './host-records.ts';
import { StreamPopupMaterial } from './materials.ts';

test('missing and null are the same, a wrong type anywhere fails the whole read', () => {
  expect(FlutterInitRoute({ name: 'x', colorMode: null, other: 1 })).toEqual({
    name: 'x',
    params: null,
    colorMode: 1,
    configuration: null,
  });
  // Text and a fraction both fail the integer check, a fault deep inside `configuration` fails the
  // outer read as well, and a list or null isn't an object. 'expected' is matched as a part of the
  // message of `RecordError`.
  for (const wrong of [
    { colorMode: '2' },
    { colorMode: 2.5 },
    { configuration: { screenW: 1080 } },
    { configuration: { hostMap: { a: 'h', b: 2 } } },
    [],
    null,
  ])
    expect(() => FlutterInitRoute(wrong)).toThrow('expected');
});

test('a record is written back with every known key in its order', () => {
  const written = JSON.stringify(CommonConfiguration({}));
  expect(Object.keys(JSON.parse(written))).toHaveLength(26);
  expect(written).toMatch(/"buildType":0.*"enableCorvanEncryption":false}$/);
  expect(JSON.stringify(StreamPopupMaterial({ extra: 1 }))).toBe(
    '{"materialInfo":null,"materialSettings":null}',
  );
  // A nested record that is present gets its own defaults, while an absent one such as `abGroup`
  // stays null.
  expect(
    StreamPopupMaterial({ materialSettings: { displaySettings: {} } }).materialSettings,
  ).toEqual({
    materialId: '',
    concurrent: null,
    order: null,
    displaySettings: { type: '', maxTimes: null, forceClose: 0 },
    abGroup: null,
  });
});
