import { type Reader, text } from '../../platform/record.ts';

/** Drops blanks, and the invisible marks that phones copy along with a number. */
export const withoutBlanks = (text: string) =>
  text.replace(/[\s\u200B\u202A-\u202E\u2066-\u2069]/g, '');

/** Reads the number of a document, and drops its blanks. */
export const DocumentNumber: Reader<string> = (value, where) => withoutBlanks(text()(value, where));
