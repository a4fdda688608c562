import { isQVNZCountryChina } from './country-rules.ts';
import { isFromMyInfo, isMainlandCard } from './identity-rules.ts';
import { readMainlandNumber } from './mainland-number.ts';
import { getFormField } from './oa-model.ts';
import { display, serverOf } from './option-values.ts';

const birthdayIn = (number: string | null) => readMainlandNumber(number)?.birthday ?? null;

function storedBirthday(): string | null {
  if (isQVNZCountryChina()) return birthdayIn(getFormField('id_number'));
  const typed = serverOf(getFormField('oversea1_birthday')) as string | null;
  if (isFromMyInfo()) return getFormField('my_info_birthday') || typed;
  return isMainlandCard() ? birthdayIn(getFormField('oversea1_id_number')) : typed;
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

/** The birthday as the applicant reads it; a typed one in the form's own format. */
export function getChineseOrOverseaBirthday(): string {
  const birthday = storedBirthday();
  const typed = getFormField('oversea1_birthday');
  if (birthday === null || birthday === serverOf(typed)) return display(typed) || '无';
  return birthday.replaceAll('-', '/');
}
