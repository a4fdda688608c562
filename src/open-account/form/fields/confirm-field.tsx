/*
 * Draws a box beside a title or rich text and stores the answer as a boolean. The whole row
 * listens for clicks: the `Tick` gets no `onTap`, so a tap on the box bubbles up to the row and
 * toggles once, in the same handler as a tap on the text.
 */
import { useId } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import checkboxNormal from '../../../ui/pictures/ic_oa_checkbox_normal.svg?raw';
import checkboxSelect from '../../../ui/pictures/ic_oa_checkbox_select.svg?raw';
import { type FormItemConfirmField, nameOf } from '../items.ts';
import { RichText } from '../titles/rich-text.tsx';
import { useField } from '../use-field.ts';
import styles from './confirm-field.module.css';
import { FieldError, HelpButton, spaced } from './field-frame.tsx';
import { Tick } from './tick.tsx';

/** A box with a text. Taps on links in the text don't tick it. */
export function FormConfirmField({ item }: { item: FormItemConfirmField }) {
  const field = useField(item);
  const id = useId();
  const boxId = item.key ?? id;
  // An unset answer counts as unticked, so the first tap stores true.
  const checked = field.value.value === true;
  const state = checked ? 'selected' : 'normal';
  const toggle = (event: MouseEvent) => {
    const onControl = (event.target as Element).closest('a, button');
    // Links and the help button in the text are controls of their own, so a tap on them leaves the
    // answer alone. The box is a button too, which is why it is let through by its id. A tap on
    // plain text finds no control and toggles as well.
    if (!onControl || onControl.id === boxId) field.change(!checked);
  };
  return (
    <div style={spaced(item.padding)}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: widens the box, which takes the keyboard */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above */}
      <div class={styles.row} onClick={toggle}>
        <Tick
          role="checkbox"
          checked={checked}
          id={boxId}
          name={`${nameOf(item)}_${state}`}
          text={`${id}-text`}
          describedBy={`${id}-error`}
          class={styles.box}
        >
          <Picture svg={checked ? checkboxSelect : checkboxNormal} width={18} />
        </Tick>
        <div id={`${id}-text`} class={styles.text} style={item.textStyle}>
          {item.richTextSpans?.length ? <RichText spans={item.richTextSpans} /> : item.title}
          {!item.richTextSpans?.length && item.onClickFormField && (
            <HelpButton onTap={item.onClickFormField} />
          )}
        </div>
      </div>
      <FieldError of={field} id={`${id}-error`} />
    </div>
  );
}
