const percent = (char: string) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`;

/** A device's name may have been cut in the middle of an emoji, of which no address can be made. */
const HALF_SIGN = /\p{Surrogate}/gu;

/** A value as the back ends' signature expects it. */
const encodeValue = (value: string) =>
  encodeURIComponent(value.replace(HALF_SIGN, '\ufffd'))
    .replace(/[!'()*]/g, percent)
    .replaceAll('%20', '+');

/** The query of an address and the query line of its signature: names as they are, values encoded. */
export const queryText = (query: Iterable<readonly [string, string]>): string =>
  Array.from(query, ([name, value]) => `${name}=${encodeValue(value)}`).join('&');
