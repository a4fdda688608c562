import { useState } from 'preact/hooks';
import { textLanguage } from '../../../strings/language.ts';
import { t } from '../../../strings/text.ts';
import { openSheet } from '../../../ui/sheet.tsx';
import { type FormDataString, option } from '../../model/option-values.ts';
import styles from './date.module.css';
import { type DateFormat, dateOf, formatDateTime, toDateTime } from './date-text.ts';
import { showSinglePickerDialog } from './single-choice.tsx';
import { Wheel, Wheels } from './wheel.tsx';

export interface DateOptions {
  dateFormat?: DateFormat | undefined;
  /** The earliest date offered; 1900/01/01 by default. */
  minDate?: Date | undefined;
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
    date && option(formatDateTime(date, dateFormat), formatDateTime(date).replaceAll('/', '-'))
  );
}

type Parts = Record<'year' | 'month' | 'day', number>;
const partsOf = (date: Date): Parts => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});
const lastDay = (year: number, month: number) => dateOf(year, month + 1, 0).getDate();

interface DatePickerProps {
  start: Date;
  earliest: Date;
  close(date?: Date): void;
}

function DatePicker({ start, earliest, close }: DatePickerProps) {
  const within = (date: Date) => (date < earliest ? earliest : date > LATEST ? LATEST : date);
  const turned = (date: Date, parts: Partial<Parts>) => {
    const { year, month, day } = { ...partsOf(date), ...parts };
    return within(dateOf(year, month, Math.min(day, lastDay(year, month))));
  };

  const [date, setDate] = useState(() => within(start));
  // "Done" may be tapped while a wheel still turns
  const [moving] = useState(() => new Map<keyof Parts, number>());
  const turn = (part: keyof Parts) => (value: number, isAtRest: boolean) => {
    moving.set(part, value);
    if (!isAtRest) return;
    moving.delete(part);
    setDate(date => turned(date, { [part]: value }));
  };

  const { year, month, day } = partsOf(date);
  const first = partsOf(earliest);
  const isFirstYear = year === first.year;
  const isFirstMonth = isFirstYear && month === first.month;
  const isLastYear = year === LATEST.getFullYear();
  const format = (part: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(textLanguage.value, { calendar: 'gregory', ...part }).format;
  const yearText = format({ year: 'numeric' });
  const monthText = format({ month: 'short' });
  const dayText = format({ day: 'numeric' });

  return (
    <>
      <header class={styles.header}>
        <button type="button" class={styles.cancel} onClick={() => close()}>
          {t('baseCancel')}
        </button>
        <button
          type="button"
          class={styles.done}
          onClick={() => close(turned(date, Object.fromEntries(moving)))}
        >
          {t('oaDatePickerDone')}
        </button>
      </header>
      <div class={Wheels}>
        <Wheel
          label={t('labelYear')}
          first={first.year}
          last={LATEST.getFullYear()}
          value={year}
          textOf={year => yearText(dateOf(year, 1, 1))}
          turn={turn('year')}
        />
        <Wheel
          label={t('labelMonth')}
          first={isFirstYear ? first.month : 1}
          last={isLastYear ? 1 : 12}
          value={month}
          textOf={month => monthText(dateOf(2000, month, 1))}
          turn={turn('month')}
        />
        <Wheel
          label={t('labelDay')}
          first={isFirstMonth ? first.day : 1}
          last={isLastYear ? 1 : lastDay(year, month)}
          value={day}
          textOf={day => dayText(dateOf(2000, 1, day))}
          turn={turn('day')}
        />
      </div>
    </>
  );
}

const YEARS = Array.from({ length: 150 }, (_, place) => 1950 + place);

/** Always opens at 1990, whatever was chosen before. */
export const showYearPickerDialog = (): Promise<number | undefined> =>
  showSinglePickerDialog(t('oaCarCstQuaYear'), YEARS, 1990);
