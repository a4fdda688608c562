import { t } from '../../../strings/text.ts';
import { choiceList, date } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import {
  type DateFormat,
  dateOf,
  formatDateTime,
  toDateTime,
} from '../../form/pickers/date-text.ts';
import { genders, isMainlandCard } from '../../model/identity-rules.ts';
import { isOcr, isQVAU, isTUVO } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { type FormDataString, option, sameOption } from '../../model/option-values.ts';
import { recordEdit, warned } from './recognised.ts';

/** The number of a mainland identity card contains both. */
export function birthdayAndGender(): FormItem[] {
  if (!getFormField('oversea1_issue_country') || isMainlandCard()) return [];
  const items = [birthday(), gender()];
  return isOcr() ? items.reverse() : items;
}

const OLDEST = 120;

function birthday(): FormItem {
  const dateFormat: DateFormat = isTUVO() ? 'dd/MM/yyyy' : 'yyyy/MM/dd';
  const name = t('oaHkBasicInfoDateOfBirth');
  const stored = getFormField('oversea1_birthday');
  return date('oversea1_birthday', isTUVO() ? t('oaDateOfBirthDayFirst') : name, {
    dateFormat,
    ...(isQVAU() && { minDate: dateOf(new Date().getFullYear() - OLDEST, 1, 1) }),
    value: stored && inFormat(stored, dateFormat),
    onBeforeEdit: warned('birthday', name),
    onChanged: next => {
      if (!sameOption(next, stored)) recordEdit('birthday');
    },
  });
}

const inFormat = ({ server }: FormDataString, dateFormat: DateFormat) =>
  option(formatDateTime(toDateTime(String(server ?? '')), dateFormat), server);

const gender = () =>
  choiceList('oversea1_gender', t('oaGender'), genders(), {
    optional: isTUVO(),
    onBeforeEdit: warned('gender', t('oaGender')),
    onChanged: () => recordEdit('gender'),
  });
