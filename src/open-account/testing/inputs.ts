import { effect, untracked } from '@preact/signals';
import { createField, type Field } from '../form/field.ts';
import type { Form } from '../form/form.ts';
import { type FormItem, type InputItem, nameOf } from '../form/items.ts';

export interface Input {
  item: InputItem;
  field: Field<unknown>;
}

const isInput = (item: FormItem): item is InputItem => 'value' in item || 'validators' in item;

/** Pairs and names are several inputs in one item. */
const inputsIn = (item: FormItem): InputItem[] => {
  if (item.kind === 'twinsField') return [item.first, item.second];
  if (item.kind === 'nameTypeField') return [item.textField, item.picker];
  return isInput(item) ? [item] : [];
};

/** For tests: the inputs of a form that nobody draws. They follow its items as on the screen. */
export function inputsOf(form: Form) {
  let inputs = new Map<string, Input>();
  const stop = effect(() => {
    const { main = [], items = [], foot = [] } = form.items.value;
    const before = inputs;
    inputs = new Map();
    form.fields.clear();
    for (const item of [...main, ...items, ...foot].flatMap(inputsIn)) {
      const name = `${item.kind} ${nameOf(item)}`;
      const field = before.get(name)?.field ?? createField(item, form.changed);
      untracked(() => field.renew(item));
      inputs.set(name, { item, field: field as Field<unknown> });
      form.fields.add(field as Field<never>);
    }
  });
  return {
    names: () => [...inputs.keys()],
    all: () => [...inputs.values()],
    find: (name: string) => inputs.get(name),
    /** What stands on the screen. */
    shown: () =>
      [...inputs].map(([name, { item, field }]) => {
        // a box that was never ticked looks like one whose tick was taken away
        const empty = item.kind === 'confirmField' ? false : null;
        return [name, field.value.peek() ?? empty] as const;
      }),
    stop,
  };
}
export type Inputs = ReturnType<typeof inputsOf>;
