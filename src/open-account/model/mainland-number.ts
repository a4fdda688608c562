const FORM = /^\d{6}((?:19|20)\d\d)(\d\d)(\d\d)\d\d(\d)[\dX]$/i;

/**
 * Birthday, such as "1990-12-07", and gender in a mainland identity number. Null if its form is wrong or
 * nobody can be born on that day; the check digit at its end isn't judged.
 */
export function readMainlandNumber(number: string | null) {
  const [, year, month, day, gender] = number?.match(FORM) ?? [];
  const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)));
  const birthday = `${year}-${month}-${day}`;
  const isReal = year && date.toISOString().startsWith(birthday) && date.getTime() < Date.now();
  // odd for men
  return isReal ? { birthday, gender: 1 - (Number(gender) % 2) } : null;
}
