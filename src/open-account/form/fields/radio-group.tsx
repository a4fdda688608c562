/*
 * Offers two answers as radios and stores the position of the chosen one, 0 or 1, with -1 for
 * none. Taps and arrow keys end in the same place: `radioKeys` moves the focus and clicks the
 * radio it lands on, which runs `tap`.
 */
import { useId } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import checkgroupNormal from '../../../ui/pictures/ic_oa_checkgroup_normal.svg?raw';
import checkgroupSelect from '../../../ui/pictures/ic_oa_checkgroup_select.svg?raw';
import { type FormItemRadioGroup, nameOf } from '../items.ts';
import text from '../text.module.css';
import { useField } from '../use-field.ts';
import styles from './check-boxes.module.css';
import { FieldError, named, spaced } from './field-frame.tsx';
import { radioKeys } from './radio-keys.ts';
import { Tick } from './tick.tsx';

/** Two answers side by side. */
export function FormRadioGroup({ item }: { item: FormItemRadioGroup }) {
  const field = useField(item);
  const id = useId();
  const { firstOption, secondOption, enabled = true, enableCancel = false } = item;
  const chosen = field.value.value ?? -1;
  // The radio that the Tab key reaches: the chosen one, or the first if there is no answer, as
  // max(-1, 0) is 0. Without this both would have a `tabIndex` of -1 and the keyboard couldn't
  // enter the group.
  const stop = Math.max(chosen, 0);
  const tap = (option: number) => {
    // A second tap on the chosen answer takes it back if `enableCancel` is set and does nothing
    // otherwise. Arrow keys can't take it back, since `radioKeys` doesn't click a radio that is
    // already checked.
    if (option !== chosen) field.change(option);
    else if (enableCancel) field.change(-1);
  };
  // without a title the group is named by its answers
  const texts = item.title ? [`${id}-title`] : [`${id}-0-text`, `${id}-1-text`];
  return (
    <div
      {...radioKeys}
      {...named(item.key ?? id, nameOf(item), ...texts)}
      aria-disabled={!enabled}
      aria-describedby={`${id}-error`}
      style={spaced(item.padding)}
    >
      <div id={`${id}-title`} class={text.label} style={item.titleStyle}>
        {item.title}
      </div>
      <div class={styles.pair}>
        {[firstOption, secondOption].map((label, option) => {
          const state = option === chosen ? 'selected' : 'normal';
          const name = `${id}-${option}`;
          return (
            <Tick
              key={name}
              role="radio"
              checked={option === chosen}
              id={name}
              name={`${nameOf(item)}_radio${option}_${state}`}
              text={`${name}-text`}
              disabled={!enabled}
              tabIndex={option === stop ? 0 : -1}
              onTap={() => tap(option)}
            >
              <Picture svg={option === chosen ? checkgroupSelect : checkgroupNormal} width={18} />
              <span id={`${name}-text`} class={text.label}>
                {label}
              </span>
            </Tick>
          );
        })}
      </div>
      <FieldError of={field} id={`${id}-error`} />
    </div>
  );
}
