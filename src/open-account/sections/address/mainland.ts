import { t } from '../../../strings/text.ts';
import { picker, textItem } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { showCnAddressPickerDialog } from '../../form/pickers/chinese-address.tsx';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import type { KeyOf } from '../../model/answers.ts';
import type { FormDataString } from '../../model/option-values.ts';

interface MainlandAddress {
  /** False makes it read-only. True by default. */
  enabled?: boolean;
  /** The message for a missing street. */
  required?: string;
  trackKey?: string;
}

/** Province, city and district, and the street. */
export const mainlandAddress = (
  areaKey: KeyOf<FormDataString>,
  detailKey: KeyOf<string>,
  { enabled = true, required, trackKey }: MainlandAddress = {},
): FormItem[] => [
  picker(
    areaKey,
    t('oaUserChineseHomeAddress'),
    enabled ? showCnAddressPickerDialog : undefined,
    trackKey ? { trackKey } : {},
  ),
  textItem(detailKey, t('oaUserChineseHomeAddressDetail'), { enabled, required: required ?? true }),
];

/** Asks whether the home address differs from the identity card's. */
export const notOnCard = (value: boolean): FormItem => ({
  kind: 'switch',
  key: 'chinese_home_address_no_same_id_card',
  title: t('oaUserChineseHomeAddressSameId'),
  value,
  textStyle: getRegularTextStyle('B3', 12),
  mainAxisAlignment: 'end',
});
