import { isQVNZCountryChina } from './country-rules.ts';
import { isFromMyInfo, isMainlandCard } from './identity-rules.ts';
import { getFormField } from './oa-model.ts';
import { display, serverOf } from './option-values.ts';

/** The birthday in a mainland identity number, such as "1990/01/31". */
export function getChineseBirthDayFromIdCard({ isOversea = false } = {}): string {
  const number = getFormField(isOversea ? 'oversea1_id_number' : 'id_number') ?? '';
  if (number.length < 15) return '';
  return [number.slice(6, 10), number.slice(10, 12), number.slice(12, 14)].join('/');
}

function storedBirthday(): string | null {
  if (isQVNZCountryChina()) return getFormField('birthday');
  const typed = serverOf(getFormField('oversea1_birthday')) as string | null;
  if (isFromMyInfo()) return getFormField('my_info_birthday') || typed;
  return isMainlandCard() ? getChineseBirthDayFromIdCard({ isOversea: true }) : typed;
}

/** As the server takes it, such as "1990-01-31". */
export const getBirthday = () => storedBirthday()?.replaceAll('/', '-') ?? null;

/** The age in completed years; 0 while the birthday is unknown. */
export function getAge(): number {
  const [year, month, day, more] = (getBirthday() ?? '').split('-').map(Number);
  if (!year || !month || !day || more !== undefined) return 0;
  const now = new Date();
  const isBefore = (now.getMonth() + 1 - month || now.getDate() - day) < 0;
  return now.getFullYear() - year - Number(isBefore);
}

/** For display; a typed one in the form's own format. */
export function getChineseOrOverseaBirthday(): string {
  const birthday = storedBirthday();
  const typed = getFormField('oversea1_birthday');
  if (birthday === null || birthday === serverOf(typed)) return display(typed) || '无';
  return birthday.replaceAll('-', '/');
}
