import { picker } from '../form/builders.ts';
import type { FormItemPicker } from '../form/items.ts';
import { showSinglePickerDialog } from '../form/pickers/single-choice.tsx';
import type { KeyOf } from '../model/answers.ts';
import { getAge } from '../model/birthday.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { type FormDataString, sameOption } from '../model/option-values.ts';

/** The band that applicants of this age are mostly in. */
export const usualBand = () => 1 + [30, 40, 50].filter(age => getAge() > age).length;

/** Takes away a band that is not offered here; without one the usual band is stored, if there is one. */
export function prepareBand(
  key: KeyOf<FormDataString>,
  bands: readonly FormDataString[],
  { hasUsual = true } = {},
) {
  const stored = getFormField(key);
  if (bands.some(band => sameOption(band, stored))) return;
  if (hasUsual) saveFormField(key, bands[usualBand()]);
  else if (stored) saveFormField(key, null);
}

export const bandItem = (
  key: KeyOf<FormDataString>,
  title: string,
  bands: readonly FormDataString[],
  extra: Partial<Omit<FormItemPicker<FormDataString>, 'kind' | 'key'>> = {},
) =>
  picker(key, title, current => showSinglePickerDialog(title, bands, current), {
    autoValidate: true,
    ...extra,
  });
