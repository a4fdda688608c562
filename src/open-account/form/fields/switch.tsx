/*
 * Shows a title with an on-off switch and stores a boolean. The title lies outside the switch, so
 * a tap on it changes nothing, and it names the switch for screen readers by its id. This leaves
 * room for a help button next to the title with an action of its own.
 */
import { useId } from 'preact/hooks';
import { type FormItemRadioField, nameOf } from '../items.ts';
import text from '../text.module.css';
import { useField } from '../use-field.ts';
import { FieldError, HelpButton, spaced } from './field-frame.tsx';
import styles from './switch.module.css';
import { Tick } from './tick.tsx';

/** A title with a switch. */
export function FormRadioField({ item }: { item: FormItemRadioField }) {
  const field = useField(item);
  const id = useId();
  // An unset answer looks off, though false is not stored for it here; the first tap stores true.
  const on = field.value.value === true;
  const flowing = item.mainAxisAlignment === 'end';
  return (
    <div style={spaced(item.padding)}>
      <div
        class={`${styles.row} ${flowing ? styles.flowing : ''} ${field.error.value ? styles.wrong : ''}`}
      >
        <div class={`${text.value} ${styles.title}`} style={item.textStyle}>
          <span id={`${id}-title`}>{item.title}</span>
          {item.onClickFormField && <HelpButton onTap={item.onClickFormField} />}
        </div>
        <Tick
          role="switch"
          checked={on}
          id={item.key ?? id}
          name={`${nameOf(item)}_${on ? 'on' : 'off'}`}
          text={`${id}-title`}
          describedBy={`${id}-error`}
          disabled={item.enabled === false}
          class={styles.switch}
          onTap={() => field.change(!on)}
        >
          <span class={styles.track} />
        </Tick>
      </div>
      <FieldError of={field} id={`${id}-error`} />
    </div>
  );
}
