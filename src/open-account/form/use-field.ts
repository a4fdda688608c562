/*
 * Keeps one field for as long as the component is mounted, passes each new item on to it, and
 * lists it in the surrounding form, if there is one, until unmounting.
 */
import { useContext, useLayoutEffect, useState } from 'preact/hooks';
import { createField, type Field, type ValueOf } from './field.ts';
import { FormContext } from './form.ts';
import type { InputItem } from './items.ts';

/** Connects an input's component with its field and the form around it. */
export function useField<I extends InputItem>(item: I): Field<ValueOf<I>> {
  const form = useContext(FormContext);
  // The initializer runs only on the first render, so later items reach the field through renew.
  const [field] = useState(() => createField(item, key => form?.changed(key)));
  useLayoutEffect(() => field.renew(item), [field, item]);
  useLayoutEffect(() => {
    const member = field as unknown as Field<never>;
    form?.fields.add(member);
    return () => void form?.fields.delete(member);
  }, [form, field]);
  return field;
}
