const percent = (char: string) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`;

/** Half an emoji can't be encoded. Device names may end with one where they were cut. */
const HALF_SIGN = /\p{Surrogate}/gu;

/** Encodes a value as the signature of requests needs it. */
const encodeValue = (value: string) =>
  encodeURIComponent(value.replace(HALF_SIGN, '\ufffd'))
    .replace(/[!'()*]/g, percent)
    .replaceAll('%20', '+');

/** The query of an address, and the line that is signed for it. Only values are encoded. */
export const queryText = (query: Iterable<readonly [string, string]>): string =>
  Array.from(query, ([name, value]) => `${name}=${encodeValue(value)}`).join('&');
