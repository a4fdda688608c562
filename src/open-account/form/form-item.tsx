import type { FunctionComponent } from 'preact';
import { FormPicker } from './fields/picker-row.tsx';
import { FormTextField } from './fields/text-field.tsx';
import { type FormItem as AnyItem, nameOf } from './items.ts';
import { later } from './later.ts';
import {
  FormCustomContent,
  FormHint,
  FormPrimaryTitleFoldable,
  FormText,
  FormTextDesc,
  SectionTitle,
} from './titles/titles.tsx';

/** What draws the kinds of items that stand among the first question's or cost little. */
const first = {
  primaryTitle: SectionTitle,
  foldableTitle: FormPrimaryTitleFoldable,
  hint: FormHint,
  text: FormText,
  textDesc: FormTextDesc,
  customContent: FormCustomContent,
  unasked: () => null,
  textField: FormTextField,
  picker: FormPicker,
} satisfies Partial<Drawings>;

/** What draws each kind of item. */
export type Drawings = {
  [K in AnyItem['kind']]: FunctionComponent<{ item: Extract<AnyItem, { kind: K }> }>;
};
export type LaterDrawings = Omit<Drawings, keyof typeof first>;

export function FormItem({ item }: { item: AnyItem }) {
  const drawings = { ...later?.drawings, ...first } as Drawings;
  const Component = drawings[item.kind] as FunctionComponent<{ item: AnyItem }>;
  return <Component item={item} />;
}

/** A field keeps its state as long as its kind and key stay in the list, wherever they move. */
export function FormItemList({ items }: { items: readonly AnyItem[] }) {
  const seen = new Map<string, number>();
  return (
    <>
      {items.map(item => {
        const name = `${item.kind} ${nameOf(item)}`;
        const occurrence = seen.get(name) ?? 0;
        seen.set(name, occurrence + 1);
        return <FormItem key={`${name} ${occurrence}`} item={item} />;
      })}
    </>
  );
}
