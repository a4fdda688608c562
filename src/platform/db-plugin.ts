import { isIOS } from './device.ts';
import { invokeMethod } from './method-channel.ts';
import { int, type Reader, text } from './record.ts';

/**
 * A small persistent store of integers and texts. On iOS the host keeps them, and a cache saves asking twice;
 * elsewhere the web view's own storage does.
 */
const CHANNEL = 'db_flutter';
const PREFIX = 'db.flutter.';
const cache = new Map<string, unknown>();

async function get<T>(
  type: 'Long' | 'String',
  key: string,
  fallback: T,
  reader: (fallback?: T) => Reader<T>,
) {
  if (!isIOS()) {
    const stored = localStorage.getItem(key);
    return stored === null ? fallback : reader()(type === 'Long' ? Number(stored) : stored);
  }
  if (!cache.has(key)) {
    const answer = await invokeMethod(CHANNEL, `get${type}`, {
      key: PREFIX + key,
      default: fallback as string,
    });
    if (!cache.has(key)) cache.set(key, reader(fallback)(answer));
  }
  return cache.get(key) as T;
}

/** Rejects if the value could not be kept. */
async function set(type: 'Long' | 'String', key: string, value: number | string | null) {
  if (!isIOS()) {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, String(value));
    return;
  }
  const hostKey = PREFIX + key;
  let isKept: unknown;
  if (value === null) {
    cache.delete(key);
    isKept = await invokeMethod(CHANNEL, 'removeByKey', { key: hostKey });
  } else {
    cache.set(key, value);
    isKept = await invokeMethod(CHANNEL, `set${type}`, { key: hostKey, value });
  }
  if (isKept === false) throw new Error(`the host's store refused a ${type}`);
}

export const getInt = (key: string) => get('Long', key, 0, int);
export const getString = (key: string) => get('String', key, '', text);
/** Passes over the cache: the module in another web view may have changed the value. */
export function getLatestString(key: string) {
  cache.delete(key);
  return getString(key);
}
export const setInt = (key: string, value: number | null) => set('Long', key, value);
export const setString = (key: string, value: string | null) => set('String', key, value);
