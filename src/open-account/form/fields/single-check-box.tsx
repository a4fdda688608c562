/*
 * Draws a box with its sentence and stores a boolean. The sentence lies inside the button, so a
 * tap on either toggles through `onTap`, and no handler is needed around them. The item's hint is
 * shown for as long as the box is unticked.
 */
import { useId } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import checkboxNormal from '../../../ui/pictures/ic_oa_checkbox_normal.svg?raw';
import checkboxSelect from '../../../ui/pictures/ic_oa_checkbox_select.svg?raw';
import { type FormItemSingleCheckBox, nameOf } from '../items.ts';
import { useField } from '../use-field.ts';
import styles from './check-boxes.module.css';
import { FieldError, spaced } from './field-frame.tsx';
import { Tick } from './tick.tsx';

/** One box with a sentence. */
export function FormSingleCheckBox({ item }: { item: FormItemSingleCheckBox }) {
  const field = useField(item);
  const id = useId();
  // An unset answer looks unticked and shows the hint; the first tap stores true.
  const checked = field.value.value === true;
  const state = checked ? 'selected' : 'normal';
  // The box is described by both the error and the hint. Either may be absent from the page, and
  // browsers skip ids that they don't find.
  return (
    <div style={spaced(undefined)}>
      <Tick
        role="checkbox"
        checked={checked}
        id={item.key ?? id}
        name={`${nameOf(item)}_${state}`}
        text={`${id}-text`}
        describedBy={`${id}-error ${id}-hint`}
        class={styles.single}
        onTap={() => field.change(!checked)}
      >
        <Picture svg={checked ? checkboxSelect : checkboxNormal} width={18} />
        <span id={`${id}-text`} class={styles.text} style={item.titleTextStyle}>
          {item.title}
        </span>
      </Tick>
      <FieldError of={field} id={`${id}-error`} />
      {item.hintText && !checked && (
        <p id={`${id}-hint`} class={styles.warning}>
          {item.hintText}
        </p>
      )}
    </div>
  );
}
