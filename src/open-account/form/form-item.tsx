import type { FunctionComponent } from 'preact';
import { FormAccountTypePicker } from './fields/account-type-picker.tsx';
import { FormCheckBox } from './fields/check-boxes.tsx';
import { FormConfirmField } from './fields/confirm-field.tsx';
import { FormIncomeSource } from './fields/income-sources.tsx';
import { FormNameTypeField, FormNameTypePicker, FormTwinsField } from './fields/pairs.tsx';
import { FormPicker } from './fields/picker-row.tsx';
import { FormRadioGroup } from './fields/radio-group.tsx';
import { FormSingleCheckBox } from './fields/single-check-box.tsx';
import { FormRadioField } from './fields/switch.tsx';
import { FormTextField } from './fields/text-field.tsx';
import { type FormItem as AnyItem, nameOf } from './items.ts';
import {
  FormCustomContent,
  FormHint,
  FormPrimaryTitleFoldable,
  FormText,
  FormTextDesc,
  SectionTitle,
} from './titles/titles.tsx';

/** What draws each kind of item. */
const components: {
  [K in AnyItem['kind']]: FunctionComponent<{ item: Extract<AnyItem, { kind: K }> }>;
} = {
  primaryTitle: SectionTitle,
  foldableTitle: FormPrimaryTitleFoldable,
  hint: FormHint,
  text: FormText,
  textDesc: FormTextDesc,
  customContent: FormCustomContent,
  unasked: () => null,
  textField: FormTextField,
  picker: FormPicker,
  twinsField: FormTwinsField,
  nameTypeField: FormNameTypeField,
  nameTypePicker: FormNameTypePicker,
  accountTypePicker: FormAccountTypePicker,
  radioField: FormRadioField,
  radioGroup: FormRadioGroup,
  checkBox: FormCheckBox,
  singleCheckBox: FormSingleCheckBox,
  confirmField: FormConfirmField,
  incomeSourceField: FormIncomeSource,
};

export function FormItem({ item }: { item: AnyItem }) {
  const Component = components[item.kind] as FunctionComponent<{ item: AnyItem }>;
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
