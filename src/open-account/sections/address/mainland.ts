import { t } from '../../../strings/text.ts';
import { picker, textItem } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { showCnAddressPickerDialog } from '../../form/pickers/chinese-address.tsx';
import type { KeyOf } from '../../model/answers.ts';
import type { FormDataString } from '../../model/option-values.ts';

interface MainlandAddress {
  /** False only shows the address. */
  enable?: boolean;
  /** Asks for the street where it is missing. */
  required?: string;
  trackKey?: string;
}

/** Province, city and district, and the street. */
export const mainlandAddress = (
  areaKey: KeyOf<FormDataString>,
  detailKey: KeyOf<string>,
  { enable = true, required, trackKey }: MainlandAddress = {},
): FormItem[] => [
  picker(
    areaKey,
    t('oaUserChineseHomeAddress'),
    enable ? showCnAddressPickerDialog : undefined,
    trackKey ? { trackKey } : {},
  ),
  textItem(detailKey, t('oaUserChineseHomeAddressDetail'), { enable, required: required ?? true }),
];
