/*
 * Builds the birthday and gender questions of the identity section. Both go through warnBefore
 * ahead of an edit and report a change to recordEdit. The two calls must use the same mark,
 * because the confirmation is kept by mark.
 */
import { t } from '../../../strings/text.ts';
import { choiceList, date } from '../../form/builders.ts';
import {
  type DateFormat,
  dateOf,
  formatDateTime,
  toDateTime,
} from '../../form/pickers/date-text.ts';
import { genders } from '../../model/identity-rules.ts';
import { isQVAU, isTUVO } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { type FormDataString, option, sameOption } from '../../model/option-values.ts';
import { recordEdit, warnBefore } from './recognised.ts';

/**
 * In years: during 2025 the QVAU minimum falls in 1905.
 */
const OLDEST = 120;

export function birthday() {
  const dateFormat: DateFormat = isTUVO() ? 'dd/MM/yyyy' : 'yyyy/MM/dd';
  const name = t('oaHkBasicInfoDateOfBirth');
  const stored = getFormField('oversea1_birthday');
  return date('oversea1_birthday', isTUVO() ? t('oaDateOfBirthDayFirst') : name, {
    dateFormat,
    ...(isQVAU() && { minDate: dateOf(new Date().getFullYear() - OLDEST, 1, 1) }),
    value: stored && inFormat(stored, dateFormat),
    onBeforeEdit: warnBefore('birthday', name),
    // Compares with the value read when the item was built, so picking the stored date again
    // records no edit.
    onChanged: next => {
      if (!sameOption(next, stored)) recordEdit('birthday');
    },
  });
}

/**
 * Only the shown text follows the format; the server value is carried over unchanged.
 */
const inFormat = ({ server }: FormDataString, dateFormat: DateFormat) =>
  option(formatDateTime(toDateTime(String(server ?? '')), dateFormat), server);

export const gender = () =>
  choiceList('oversea1_gender', t('oaGender'), genders(), {
    optional: isTUVO(),
    onBeforeEdit: warnBefore('gender', t('oaGender')),
    onChanged: () => recordEdit('gender'),
  });
