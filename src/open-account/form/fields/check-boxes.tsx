import { useId } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import checkboxDisabled from '../../../ui/pictures/ic_oa_checkbox_disabled.svg?raw';
import checkboxNormal from '../../../ui/pictures/ic_oa_checkbox_normal.svg?raw';
import checkboxSelect from '../../../ui/pictures/ic_oa_checkbox_select.svg?raw';
import checkgroupNormal from '../../../ui/pictures/ic_oa_checkgroup_normal.svg?raw';
import checkgroupSelect from '../../../ui/pictures/ic_oa_checkgroup_select.svg?raw';
import {
  asListed,
  display,
  type InvestExp,
  type Option,
  serverOf,
} from '../../model/option-values.ts';
import type { Field } from '../field.ts';
import { type FormItemCheckBox, type FormItemChoiceList, nameOf } from '../items.ts';
import text from '../text.module.css';
import { useField } from '../use-field.ts';
import styles from './check-boxes.module.css';
import { FieldError, named, spaced } from './field-frame.tsx';
import { radioKeys } from './radio-keys.ts';
import { Tick } from './tick.tsx';

const tickOf = (option: string | Option, position: number) =>
  typeof option === 'string'
    ? position
    : Number(serverOf(option as Exclude<Option, InvestExp>) ?? 0);

/** Options to tick. The value lists them in the order in which they were ticked. */
export function FormCheckBox({ item }: { item: FormItemCheckBox }) {
  const field = useField(item);
  const tap = (value: number) => {
    const now = field.value.peek() ?? [];
    if (item.isMultiple === false) field.change([value]);
    else if (now.includes(value)) field.change(now.filter(other => other !== value));
    else field.change([...now, value]);
  };
  return <Options item={item} of={field} ticked={field.value.value ?? []} onTap={tap} />;
}

/** Options of which one is chosen. */
export function FormChoiceList({ item }: { item: FormItemChoiceList }) {
  const field = useField(item);
  const { options, onBeforeEdit } = item;
  const chosen = asListed(options, field.value.value);
  const tap = (place: number) => {
    const choose = () => field.change(options[place]!);
    onBeforeEdit ? onBeforeEdit(choose) : choose();
  };
  return (
    <Options
      item={{ ...item, options: options.map(display), isMultiple: false }}
      isLined
      of={field}
      ticked={chosen ? [options.indexOf(chosen)] : []}
      onTap={tap}
    />
  );
}

interface OptionsProps {
  item: Omit<FormItemCheckBox, 'kind' | 'value' | 'validators' | 'onChanged'>;
  /** Draws a line under each option, and its mark at the end. False by default. */
  isLined?: boolean;
  of: Pick<Field<never>, 'error' | 'isSpoken'>;
  ticked: readonly number[];
  onTap(value: number): void;
}

function Options({ item, isLined = false, of: field, ticked, onTap }: OptionsProps) {
  const id = useId();
  const { isMultiple = true, disableValue = [] } = item;
  const wrong = !!field.error.value;

  const free = item.options.map(tickOf).filter(value => !disableValue.includes(value));
  const stop = free.find(value => ticked.includes(value)) ?? free[0];

  return (
    <div
      {...(isMultiple ? { role: 'group' } : radioKeys)}
      {...named(item.key ?? id, nameOf(item), `${id}-title`)}
      aria-describedby={wrong ? `${id}-error` : undefined}
      style={spaced(item.padding)}
    >
      <div id={`${id}-title`} class={`${text.value} ${styles.title}`} style={item.titleStyle}>
        {item.title}
      </div>
      {item.options.map((option, position) => {
        const value = tickOf(option, position);
        const selected = ticked.includes(value);
        const disabled = disableValue.includes(value);
        const state = disabled ? 'disabled' : selected ? 'selected' : 'normal';
        const name = `${id}-${value}`;
        return (
          <div key={value} class={isLined ? styles.lined : undefined}>
            <Tick
              role={isMultiple ? 'checkbox' : 'radio'}
              checked={selected}
              id={name}
              name={`${nameOf(item)}_${state}`}
              text={`${name}-text`}
              disabled={disabled}
              tabIndex={isMultiple || value === stop ? 0 : -1}
              class={`${styles.option} ${isLined ? styles.atRight : ''}`}
              onTap={() => (isMultiple || !selected) && onTap(value)}
            >
              <Picture svg={pictureOf(state, isMultiple)} width={18} />
              <span
                id={`${name}-text`}
                class={`${styles.text} ${isMultiple ? text.label : text.value}`}
                style={item.itemTextStyle}
              >
                {typeof option === 'string' ? option : display(option)}
              </span>
            </Tick>
            {item.itemDetails?.[position] && (
              <div class={styles.detail}>{item.itemDetails[position]}</div>
            )}
          </div>
        );
      })}
      {item.isShowLine && <div class={`${styles.lined} ${wrong ? styles.wrong : ''}`} />}
      <FieldError of={field} id={`${id}-error`} />
    </div>
  );
}

function pictureOf(state: 'disabled' | 'selected' | 'normal', isMultiple: boolean): string {
  if (state === 'disabled') return checkboxDisabled;
  if (isMultiple) return state === 'selected' ? checkboxSelect : checkboxNormal;
  return state === 'selected' ? checkgroupSelect : checkgroupNormal;
}
