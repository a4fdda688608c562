export const NEW_YORK = 'America/New_York';

/** By time zone. A slow phone needs 0.1 s to make one. */
const formatters = new Map<string, Intl.DateTimeFormat>();

function formatterOf(timeZone: string) {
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

/** Year, month, day, hour, minute and second, as a clock in the zone shows them. */
function clockAt(ms: number, timeZone?: string): number[] {
  if (!timeZone) {
    const date = new Date(ms);
    const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
    return [...day, date.getHours(), date.getMinutes(), date.getSeconds()];
  }
  const parts = formatterOf(timeZone).formatToParts(ms);
  const part = (type: Intl.DateTimeFormatPartTypes) =>
    Number(parts.find(each => each.type === type)?.value);
  return [part('year'), part('month'), part('day'), part('hour'), part('minute'), part('second')];
}

/**
 * Formats a moment by a pattern of yyyy, MM, dd, HH (00-23), hh (01-12), mm and ss, in the zone given
 * or in the device's own.
 */
export function formatDateMs(ms: number, pattern = 'yyyy-MM-dd', timeZone?: string): string {
  const [yyyy = 0, MM = 0, dd = 0, HH = 0, mm = 0, ss = 0] = clockAt(ms, timeZone);
  const values: Record<string, number> = { yyyy, MM, dd, HH, hh: HH % 12 || 12, mm, ss };
  return pattern.replace(/yyyy|MM|dd|HH|hh|mm|ss/g, name =>
    String(values[name]).padStart(name.length, '0'),
  );
}
