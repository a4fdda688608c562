/*
 * Puts two form items into one block: two pickers side by side, or a name input with a pill that
 * goes through the kinds of name. The pairs hold no answer themselves. They hand each part its own
 * item, and the part binds itself to the form.
 */
import { useId, useMemo } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import nameTypeSwitch from '../../../ui/pictures/ic_oa_name_type_switch.svg?raw';
import { sameOption } from '../../model/option-values.ts';
import {
  type FormItemNameTypeField,
  type FormItemNameTypePicker,
  type FormItemTwinsField,
  nameOf,
} from '../items.ts';
import { useField } from '../use-field.ts';
import { named, spaced } from './field-frame.tsx';
import styles from './pairs.module.css';
import { FormPicker } from './picker-row.tsx';
import { FormTextField } from './text-field.tsx';

/** The pair has the padding, not its parts. */
const inside = <I extends { padding?: string }>(part: I): I => ({ padding: '0', ...part });

/** Two pickers side by side. */
export function FormTwinsField({ item }: { item: FormItemTwinsField }) {
  // `inside` copies the items, so without the memo the parts would get new objects on every
  // render. A part that sets its own padding keeps it.
  const parts = useMemo(() => [item.first, item.second].map(inside), [item]);
  return (
    <div class={styles.twins} style={spaced(item.padding)}>
      {parts.map(part => (
        <FormPicker key={part.key} item={part} />
      ))}
    </div>
  );
}

/** A name, with the switch between full and separate names in its corner. */
export function FormNameTypeField({ item }: { item: FormItemNameTypeField }) {
  const name = useMemo(() => inside(item.textField), [item]);
  return (
    <div style={spaced(item.padding)}>
      <div class={styles.corner}>
        <FormNameTypePicker item={item.picker} />
      </div>
      <FormTextField key={name.key} item={name} />
    </div>
  );
}

/** A tap switches to the next kind of name. */
export function FormNameTypePicker({ item }: { item: FormItemNameTypePicker }) {
  const field = useField(item);
  const id = useId();
  const { nameTypes } = item;
  const next = () => {
    // A value that matches none gives -1, so the tap goes to the first kind. With three kinds the
    // last one leads back to the start: (2 + 1) % 3 = 0. The list must not be empty, as the
    // remainder would be NaN and the new value undefined.
    const position = nameTypes.findIndex(type => sameOption(type, field.value.peek()));
    field.change(nameTypes[(position + 1) % nameTypes.length]!);
  };
  return (
    <button
      type="button"
      {...named(item.key ?? id, nameOf(item), `${id}-text`)}
      class={styles.pill}
      style={item.padding ? { padding: item.padding } : undefined}
      onClick={next}
    >
      <span id={`${id}-text`}>{field.value.value?.value}</span>
      <Picture svg={nameTypeSwitch} width={12} />
    </button>
  );
}
