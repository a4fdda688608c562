/**
 * Readers that turn decoded JSON into typed records. A table of fields is both the reader and its
 * TypeScript type: `const Route = record({ name: optional(text()), colorMode: int(1) })`,
 * `type Route = Read<typeof Route>`. A missing key and null are the same, a value of a wrong type
 * fails the whole read, unknown keys are ignored. Records keep the keys and the order of the table,
 * so that `JSON.stringify` writes them back with null for what is absent.
 */
export type Reader<T> = (value: unknown, where?: string) => T;
export type Read<R> = R extends Reader<infer T> ? T : never;

/** Names the place, never the value: it may be a secret. */
export class RecordError extends Error {
  constructor(expected: string, where = '') {
    super(`${expected} expected${where && ` at ${where}`}`);
    this.name = 'RecordError';
  }
}

const scalar =
  <T>(expected: string, fits: (value: unknown) => value is T) =>
  (fallback?: T): Reader<T> =>
  (value, where) => {
    if (value == null && fallback !== undefined) return fallback;
    if (fits(value)) return value;
    throw new RecordError(expected, where);
  };

/** Each takes the value for a missing or null field; without one the field is required. */
export const text = scalar('text', (v): v is string => typeof v === 'string');
export const int = scalar('integer', (v): v is number => Number.isInteger(v));
export const number = scalar('number', (v): v is number => typeof v === 'number');
export const bool = scalar('truth value', (v): v is boolean => typeof v === 'boolean');
export const bytes = scalar('bytes', (v): v is Uint8Array => v instanceof Uint8Array);
export const object = scalar('object', isObject);

/** Any JSON value as it stands, null when missing. */
export const json: Reader<unknown> = value => value ?? null;

export const optional =
  <T>(reader: Reader<T>): Reader<T | null> =>
  (value, where) =>
    value == null ? null : reader(value, where);

export const list =
  <T>(element: Reader<T>, fallback?: T[]): Reader<T[]> =>
  (value, where = '') => {
    if (value == null && fallback) return [...fallback];
    if (!Array.isArray(value)) throw new RecordError('list', where);
    return value.map((item, index) => element(item, `${where}[${index}]`));
  };

/** A list without its missing elements. */
export const present =
  <T>(element: Reader<T>): Reader<T[]> =>
  (value, where) =>
    list(optional(element))(value, where).filter(item => item !== null);

export const record =
  <F extends Record<string, Reader<unknown>>>(
    fields: F,
  ): Reader<{ readonly [K in keyof F]: Read<F[K]> }> =>
  (value, where = '') => {
    if (!isObject(value)) throw new RecordError('object', where);
    const result: Record<string, unknown> = {};
    for (const key in fields)
      result[key] = fields[key]!(value[key], where ? `${where}.${key}` : key);
    return result as { [K in keyof F]: Read<F[K]> };
  };

/** An object whose values are all of one kind. */
export const mapOf =
  <T>(element: Reader<T>): Reader<Readonly<Record<string, T>>> =>
  (value, where = '') => {
    if (!isObject(value)) throw new RecordError('object', where);
    return Object.fromEntries(
      Object.entries(value).map(([key, item]) => [key, element(item, `${where}.${key}`)]),
    );
  };

/** Reads the JSON text of a value. */
export const jsonText =
  <T>(reader: Reader<T>): Reader<T> =>
  (value, where) =>
    reader(JSON.parse(text()(value, where)), where);

export function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
