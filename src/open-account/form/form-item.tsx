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

/** Components that the first question needs, and small ones. The others load later. */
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

/** The component of each kind of item. */
type Drawings = {
  [K in AnyItem['kind']]: FunctionComponent<{ item: Extract<AnyItem, { kind: K }> }>;
};
export type LaterDrawings = Omit<Drawings, keyof typeof first>;

export function FormItem({ item }: { item: AnyItem }) {
  const drawings = { ...later?.drawings, ...first } as Drawings;
  const Component = drawings[item.kind] as FunctionComponent<{ item: AnyItem }>;
  return <Component item={item} />;
}

/** Fields keep their state while their kind and key stay in the list, also when they move. */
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
