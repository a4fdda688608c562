import { afterEach, expect, test, vi } from 'vitest';
import * as db from './db-plugin.ts';
import { simulatedHost } from './simulated-host.ts';

afterEach(() => vi.restoreAllMocks());

test('an iOS host keeps the values, each read once', async () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('iPhone');
  const host = simulatedHost({ getLong: 0, getString: 'kept', setLong: true, removeByKey: true });
  expect([await db.getInt('a'), await db.getInt('a')]).toEqual([0, 0]);
  await db.setInt('b', 3);
  expect(await db.getInt('b')).toBe(3);
  expect(await db.getString('c')).toBe('kept');
  expect(await db.getLatestString('c')).toBe('kept');
  await db.setString('c', null);
  await db.getString('c');
  expect(host.calls.map(({ method, args }) => [method, args])).toEqual([
    ['getLong', { key: 'db.flutter.a', default: 0 }],
    ['setLong', { key: 'db.flutter.b', value: 3 }],
    ['getString', { key: 'db.flutter.c', default: '' }],
    ['getString', { key: 'db.flutter.c', default: '' }],
    ['removeByKey', { key: 'db.flutter.c' }],
    ['getString', { key: 'db.flutter.c', default: '' }],
  ]);
});

test('a value that an iOS host could not keep is a failure', async () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('iPhone');
  simulatedHost({ setString: false, removeByKey: false });
  await expect(db.setString('d', 'lost')).rejects.toThrow('refused');
  await expect(db.setString('d', null)).rejects.toThrow('refused');
});

test('elsewhere the web view does', async () => {
  expect(await db.getString('none')).toBe('');
  await db.setInt('n', 7);
  expect(await db.getInt('n')).toBe(7);
});
