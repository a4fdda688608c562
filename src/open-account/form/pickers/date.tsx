import { useState } from 'preact/hooks';
import { isEnglish } from '../../../common/common-model.ts';
import { t } from '../../../strings/text.ts';
import { openSheet } from '../../../ui/sheet.tsx';
import { type FormDataString, option } from '../../model/option-values.ts';
import styles from './date.module.css';
import { type DateFormat, dateOf, formatDateTime, toDateTime } from './date-text.ts';
import { showSinglePickerDialog } from './single-choice.tsx';
import { Wheel, Wheels } from './wheel.tsx';

export interface DateOptions {
  dateFormat?: DateFormat;
  /** The earliest date offered. */
  minDate?: Date;
}

const LATEST = dateOf(2100, 1, 1);

/** The date as the applicant reads it, and as "yyyy-MM-dd" for the server. */
export async function showDatePickerDialog(
  current: FormDataString | null,
  { dateFormat, minDate = dateOf(1900, 1, 1) }: DateOptions = {},
): Promise<FormDataString | undefined> {
  const date = await openSheet<Date>(
    close => (
      <DatePicker
        start={toDateTime(current?.value ?? '1990/01/01')}
        earliest={minDate}
        close={close}
      />
    ),
    { label: t('labelDate') },
  );
  return (
    date &&
    option(
      formatDateTime(date, dateFormat && { dateFormat }),
      formatDateTime(date).replaceAll('/', '-'),
    )
  );
}

interface DatePickerProps {
  start: Date;
  earliest: Date;
  close(date?: Date): void;
}

function DatePicker({ start, earliest, close }: DatePickerProps) {
  const within = (date: Date) => (date < earliest ? earliest : date > LATEST ? LATEST : date);
  const [date, setDate] = useState(() => within(start));
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  const lastDay = (year: number, month: number) => dateOf(year, month + 1, 0).getDate();
  const turn = (year: number, month: number, day: number) =>
    setDate(within(dateOf(year, month, Math.min(day, lastDay(year, month)))));

  const isFirstYear = year === earliest.getFullYear();
  const isFirstMonth = isFirstYear && month === earliest.getMonth() + 1;
  const isLastYear = year === LATEST.getFullYear();
  const locale = isEnglish.value ? 'en' : 'zh-CN';
  const format = (parts: Intl.DateTimeFormatOptions, date: Date) =>
    new Intl.DateTimeFormat(locale, parts).format(date);

  return (
    <>
      <header class={styles.header}>
        <button type="button" class={styles.cancel} onClick={() => close()}>
          {t('baseCancel')}
        </button>
        <button type="button" class={styles.done} onClick={() => close(date)}>
          {t('oaDatePickerDone')}
        </button>
      </header>
      <div class={Wheels}>
        <Wheel
          label={t('labelYear')}
          first={earliest.getFullYear()}
          last={LATEST.getFullYear()}
          value={year}
          textOf={year => format({ year: 'numeric' }, dateOf(year, 1, 1))}
          turn={year => turn(year, month, day)}
        />
        <Wheel
          label={t('labelMonth')}
          first={isFirstYear ? earliest.getMonth() + 1 : 1}
          last={isLastYear ? 1 : 12}
          value={month}
          textOf={month => format({ month: 'short' }, dateOf(2000, month, 1))}
          turn={month => turn(year, month, day)}
        />
        <Wheel
          label={t('labelDay')}
          first={isFirstMonth ? earliest.getDate() : 1}
          last={isLastYear ? 1 : lastDay(year, month)}
          value={day}
          textOf={day => format({ day: 'numeric' }, dateOf(2000, 1, day))}
          turn={day => turn(year, month, day)}
        />
      </div>
    </>
  );
}

const YEARS = Array.from({ length: 150 }, (_, place) => 1950 + place);

/** Always opens at 1990, whatever was chosen before. */
export const showYearPickerDialog = (): Promise<number | undefined> =>
  showSinglePickerDialog(t('oaCarCstQuaYear'), YEARS, 1990);
