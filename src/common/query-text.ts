const percent = (char: string) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`;

/** A value as the back ends' signature expects it. */
const encodeValue = (value: string) =>
  encodeURIComponent(value)
    .replace(/[!'()*]/g, percent)
    .replaceAll('%20', '+');

/** The query of an address and the query line of its signature: names as they are, values encoded. */
export const queryText = (query: Iterable<readonly [string, string]>): string =>
  Array.from(query, ([name, value]) => `${name}=${encodeValue(value)}`).join('&');
