export type DateFormat = 'dd/MM/yyyy' | 'yyyy/MM/dd';

const padded = (part: number, length: number) => `${part}`.padStart(length, '0');

export function formatDateTime(date: Date, format: DateFormat = 'yyyy/MM/dd') {
  const parts = [
    padded(date.getFullYear(), 4),
    padded(date.getMonth() + 1, 2),
    padded(date.getDate(), 2),
  ];
  return (format === 'dd/MM/yyyy' ? parts.reverse() : parts).join('/');
}

/** Parses year, month and day in either order. Anything else is now. */
export function toDateTime(text: string): Date {
  const parts = text.split(/[-/]/).slice(0, 3);
  if (parts.length < 3 || !parts.every(part => /^\s*[+-]?\d+\s*$/.test(part))) return new Date();
  const [a, month, b] = parts.map(Number) as [number, number, number];
  return a > 99 ? dateOf(a, month, b) : dateOf(b, month, a);
}

/** The `Date` constructor would put years below 100 into the 20th century. */
export function dateOf(year: number, month: number, day: number): Date {
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month - 1, day);
  return date;
}
