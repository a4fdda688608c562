export const NEW_YORK = 'America/New_York';

/** Making one takes far longer than using it. */
const formatters = new Map<string | undefined, Intl.DateTimeFormat>();

function formatterOf(timeZone?: string) {
  let formatter = formatters.get(timeZone);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat('en-US', {
      timeZone,
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      second: '2-digit',
      hourCycle: 'h23',
    });
    formatters.set(timeZone, formatter);
  }
  return formatter;
}

/**
 * Formats a moment by a pattern of yyyy, MM, dd, HH (00-23), hh (01-12), mm and ss, in the zone given
 * or in the device's own.
 */
export function formatDateMs(ms: number, pattern = 'yyyy-MM-dd', timeZone?: string): string {
  const parts = formatterOf(timeZone).formatToParts(ms);
  const part = (type: Intl.DateTimeFormatPartTypes) =>
    parts.find(each => each.type === type)?.value ?? '';
  const hour = part('hour');
  const values: Record<string, string> = {
    yyyy: part('year').padStart(4, '0'),
    MM: part('month'),
    dd: part('day'),
    HH: hour,
    hh: String(Number(hour) % 12 || 12).padStart(2, '0'),
    mm: part('minute'),
    ss: part('second'),
  };
  return pattern.replace(/yyyy|MM|dd|HH|hh|mm|ss/g, name => values[name]!);
}
