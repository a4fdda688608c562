/*
 * Shows the chosen option in a row that opens the dialog supplied by the item. A tap first goes to
 * `onBeforeEdit`, if there is one, which receives `pick` and decides when to run it. `pick` waits
 * for the answer and writes it to the field. Without `onPick` the row only displays: it has no
 * arrow, and `pick` returns at once.
 */
import { useId, useRef } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import arrowDown from '../../../ui/pictures/ic_base_arrow_down.svg?raw';
import arrowRight from '../../../ui/pictures/ic_base_arrow_right.svg?raw';
import { display, type Option } from '../../model/option-values.ts';
import { type FormItemPicker, nameOf } from '../items.ts';
import text from '../text.module.css';
import { trackFill } from '../track-fill.ts';
import { useField } from '../use-field.ts';
import { FieldError, named, spaced } from './field-frame.tsx';
import styles from './picker-row.module.css';

export function FormPicker({ item }: { item: FormItemPicker }) {
  const field = useField(item);
  const id = useId();
  const { title = '', onPick, onBeforeEdit } = item;
  // While this is empty, the title stands in the row as a hint and the label above has no text.
  const chosen = display(field.value.value);
  const wrong = !!field.error.value;

  // a second tap may come before the dialog covers the row
  const isOpen = useRef(false);
  const pick = async () => {
    if (!onPick || isOpen.current) return;
    isOpen.current = true;
    // `finally` frees the row even when the dialog fails; otherwise the row would ignore all later
    // taps. A failure still skips the two steps below.
    const answer = await onPick(field.value.peek()).finally(() => {
      isOpen.current = false;
    });
    // Counts a closed dialog even if nothing was chosen in it.
    if (item.trackKey) trackFill(item.trackKey);
    // No answer keeps the former choice.
    if (answer) field.change(answer as Option);
  };

  return (
    <div style={spaced(item.padding)}>
      <div id={`${id}-title`} hidden={item.hidesTitle} class={`${text.label} ${styles.title}`}>
        {chosen && title}
      </div>
      {item.subject && (
        <span id={`${id}-subject`} hidden>
          {item.subject}
        </span>
      )}
      <button
        type="button"
        {...named(item.key ?? id, nameOf(item), `${id}-subject`, `${id}-title`, `${id}-value`)}
        class={`${styles.row} ${onPick ? styles.open : ''} ${onPick && wrong ? styles.wrong : ''}`}
        aria-haspopup={onPick ? 'dialog' : undefined}
        aria-disabled={!onPick}
        aria-describedby={wrong ? `${id}-error` : undefined}
        onClick={() => (onBeforeEdit ? onBeforeEdit(pick) : pick())}
      >
        <span
          id={`${id}-value`}
          class={`${styles.text} ${chosen || !title ? text.value : text.hint}`}
          style={chosen ? item.textStyle : undefined}
        >
          {chosen || title}
        </span>
        {onPick && (
          <Picture class={styles.arrow} width={14} svg={item.arrowRight ? arrowRight : arrowDown} />
        )}
      </button>
      <FieldError of={field} id={`${id}-error`} />
    </div>
  );
}
