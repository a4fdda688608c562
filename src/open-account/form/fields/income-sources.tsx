/*
 * Edits a list of income sources that the form holds as one array. Each change builds a new array
 * and hands it to `field.change`; the rows don't write it themselves but call back with their
 * position. Handlers read the list through `rowsOf` at the time of the event, because the list of
 * the last render may be out of date by then. The kind of income comes from the dialog behind
 * `onPick`, the share and the description from filtered inputs.
 */
import { useId, useState } from 'preact/hooks';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import arrowRight from '../../../ui/pictures/ic_base_arrow_right.svg?raw';
import add from '../../../ui/pictures/ic_oa_add.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { type IncomeSource, OTHER_INCOME, shareOf } from '../../model/option-values.ts';
import type { Field } from '../field.ts';
import type { FormItemIncomeSourceField } from '../items.ts';
import text from '../text.module.css';
import { useField } from '../use-field.ts';
import { FieldError, judged, named, spaced } from './field-frame.tsx';
import styles from './income-sources.module.css';
import { digitsOnly, useTyping } from './typing.ts';

/**
 * A new row has no kind yet, which the null `index` says.
 */
const blank = (percent: number): IncomeSource => ({
  name: '',
  index: null,
  percent,
  description: '',
});

/** The applicant's sources of income, each with its share if `hasProportion`. */
export function FormIncomeSource({ item }: { item: FormItemIncomeSourceField }) {
  const field = useField(item);
  const message = `${useId()}-error`;
  const rows = field.value.value ?? [];
  const { maxCount, onPick } = item;

  // Swaps one row and keeps the others as the same objects, in the same order.
  const replace = (position: number, row: IncomeSource) =>
    field.change(rowsOf(field).map((other, index) => (index === position ? row : other)));

  // The rows may change while the dialog is open, so they are read again after the wait. Closing
  // it without an answer leaves the row as it was.
  const pickKind = async (position: number) => {
    const kind = await onPick?.(rowsOf(field)[position]!);
    if (!kind) return;
    const now = rowsOf(field);
    // A kind may appear once in the list, and the row being edited counts too. With kinds 2 and 5
    // in the list, picking 5 for the first row shows the toast and changes nothing.
    if (now.some(row => row.index === kind.index)) return showToast(t('oaIncomeSourceNotSame'));
    // The share stands after the spread so that the one already typed wins over any that comes
    // with the picked kind.
    replace(position, { ...kind, percent: now[position]?.percent ?? null });
    field.checkIfDue();
  };

  // Later rows move up: without position 0, the old rows 1 and 2 become 0 and 1. The components
  // are keyed by position, so the last one goes and the others get new props.
  const remove = (position: number) => {
    field.change(rowsOf(field).filter((_, index) => index !== position));
    field.checkIfDue();
  };

  return (
    <div style={spaced(item.padding)}>
      <div class={styles.rows}>
        {rows.map((row, position) => (
          <Row
            key={position}
            row={row}
            position={position}
            hasProportion={item.hasProportion}
            field={field}
            message={message}
            onPick={() => pickKind(position)}
            onChange={next => replace(position, next)}
            onDelete={rows.length > 1 ? () => remove(position) : undefined}
          />
        ))}
      </div>
      {(maxCount < 1 || rows.length < maxCount) && (
        <button
          type="button"
          class={styles.add}
          onClick={() => field.change([...rowsOf(field), blank(0)])}
        >
          <Picture svg={add} width={16} />
          {t('oaIncomeSourceAdd')}
        </button>
      )}
      <FieldError of={field} id={message} />
    </div>
  );
}

/**
 * `peek` reads the current value without subscribing to it. An unset answer counts as an empty
 * list.
 */
const rowsOf = (field: Field<readonly IncomeSource[]>) => field.value.peek() ?? [];

interface RowProps {
  row: IncomeSource;
  position: number;
  hasProportion: boolean;
  field: Field<readonly IncomeSource[]>;
  /** The id of the field's message. */
  message: string;
  onPick(): void;
  /**
   * Takes the whole row, not just the changed part, so callers spread the old row first.
   */
  onChange(row: IncomeSource): void;
  /**
   * Undefined for a sole row, which hides its button: the list can't be emptied by deleting.
   */
  onDelete: (() => void) | undefined;
}

function Row({
  row,
  position,
  hasProportion,
  field,
  message,
  onPick,
  onChange,
  onDelete,
}: RowProps) {
  const id = useId();
  // These keys count from 0 and the visible title from 1, so the row titled 1 has the keys that
  // end in 0.
  const shareKey = `income_source_percent_${position}`;
  const descriptionKey = `income_source_description_${position}`;
  // True while the share input has the focus.
  const [typing, setTyping] = useState(false);
  const title = `${t('oaIncomeSource')} ${position + 1}`;
  // The error belongs to the whole list, so it marks the input lines of all rows, not just the one
  // at fault.
  const line = `${styles.line} ${field.error.value ? styles.wrong : ''}`;
  // Lets the applicant delete the last digit and see an empty input. Without it the text of
  // `shareOf` would come back at once, in the middle of typing.
  const emptied = row.percent === null && typing;

  const share = useTyping<HTMLInputElement>({
    text: emptied ? '' : `${shareOf(row)}`,
    formatters: [digitsOnly],
    maxLength: 3,
    typed(text) {
      // An empty input is null and not 0, which `Number('')` would give. "05" becomes 5. With
      // digits alone and at most three of them, the number lies between 0 and 999; no tighter
      // limit is applied here.
      const percent = text ? Number(text) : null;
      if (percent !== row.percent) onChange({ ...row, percent });
    },
  });
  const description = useTyping<HTMLInputElement>({
    text: row.description,
    // A report of the text that the row already has is dropped, so it doesn't count as a change.
    typed: description => description !== row.description && onChange({ ...row, description }),
  });

  return (
    <div>
      <div class={styles.header}>
        <span id={`${id}-title`}>{title}</span>
        {onDelete && (
          <button
            type="button"
            aria-describedby={`${id}-title`}
            class={styles.delete}
            onClick={onDelete}
          >
            {t('oaIncomeSourceDelete')}
          </button>
        )}
      </div>
      <button
        type="button"
        aria-labelledby={row.name ? `${id}-title ${id}-kind` : `${id}-kind`}
        aria-haspopup="dialog"
        class={styles.line}
        onClick={onPick}
      >
        <span id={`${id}-kind`} class={`${styles.kind} ${row.name ? text.value : text.hint}`}>
          {row.name || t('oaPleaseSelect', title)}
        </span>
        <Picture class={styles.arrow} svg={arrowRight} width={12} />
      </button>
      {hasProportion && (
        <>
          <div id={`${id}-share-title`} class={`${text.label} ${styles.label}`}>
            {t('oaIncomeSourceProportion')}
          </div>
          <div class={line}>
            <input
              {...named(shareKey, shareKey, `${id}-title`, `${id}-share-title`)}
              {...judged(field, message)}
              {...share}
              class={text.value}
              inputMode="numeric"
              autoComplete="off"
              onFocus={() => setTyping(true)}
              onBlur={() => {
                // From here on a null share shows what `shareOf` makes of it, no longer an empty
                // input.
                setTyping(false);
                field.checkIfDue();
              }}
            />
            %
          </div>
        </>
      )}
      {row.index === OTHER_INCOME && (
        <div class={line}>
          <input
            {...named(descriptionKey, descriptionKey, `${id}-title`)}
            {...judged(field, message)}
            {...description}
            class={text.value}
            placeholder={t('oaIncomeSourceDescription')}
            autoComplete="off"
            onBlur={field.checkIfDue}
          />
        </div>
      )}
    </div>
  );
}
