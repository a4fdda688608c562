import { type TextKey, t } from '../../strings/text.ts';
import { line } from '../form/builders.ts';
import { type FormItem, FormPadding } from '../form/items.ts';
import type { KeyOf } from '../model/answers.ts';
import { codeOf, isFourCountryChina } from '../model/country-rules.ts';
import { combinedHomeDetail } from '../model/hk-home-address.ts';
import { isFromMyInfo } from '../model/identity-rules.ts';
import { isQVHK, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import {
  type AusStatesInfo,
  type AusStreetTypeItem,
  display,
  type FormDataString,
  serverOf,
} from '../model/option-values.ts';
import { getChineseHomeAddress, getChineseHomeAddressDetail } from '../model/store-rules.ts';

/** What the tax forms say of the applicant, taken from the answers of earlier steps. */
const text = (key: KeyOf<string>) => getFormField(key) ?? '';
const joined = (...parts: string[]) => parts.filter(Boolean).join(' ');
const chosen = (key: KeyOf<FormDataString | AusStatesInfo | AusStreetTypeItem>) =>
  display(getFormField(key));

/** It goes on with the line above. */
export const regionLine = (region: string): FormItem =>
  line('', region, { name: t('oaAddress'), padding: FormPadding.noTop });

interface Name {
  /** Exactly what the signature has to be. */
  full: string;
  lines: [label: TextKey, value: string][];
}

const inOne = (full: string): Name => ({ full, lines: [['oaUserFullName', full]] });

/** In one piece or in parts, as it was given. */
export function applicantName(): Name {
  const ofHongKong = isQVHK();
  if (isFromMyInfo()) return inOne(text('my_info_name'));
  if (codeOf('country') === 'CHN' || ofHongKong) {
    const [surname, given] = [text('chinese_first_name'), text('chinese_last_name')];
    return {
      full: [surname, given].join(ofHongKong ? ' ' : ''),
      lines: [
        ['oaUserChineseFirstName', surname],
        ['oaUserChineseSecondName', given],
      ],
    };
  }
  const type = getFormField('name_type');
  if (!type) return { full: '', lines: [] };
  if (serverOf(type) !== 0) return inOne(text('chinese_name'));
  const middle = text('oversea1_middle_name');
  const [first, last] = [text('oversea1_first_name'), text('oversea1_last_name')];
  const full = [first, ...(middle ? [middle] : []), last].join(' ');
  return {
    full,
    lines: [
      ['oaUserFullName', full],
      ['oaFirstName', first],
      ...(middle ? [['oaMiddleNameIfApplicable', middle] as [TextKey, string]] : []),
      ['oaGivenName', last],
    ],
  };
}

export const nameItems = ({ lines }: Name): FormItem[] =>
  lines.map(([label, value]) => line(t(label), value));

/** Where the applicant lives: the part of the country, and the rest. */
export function applicantAddress(): [region: string, detail: string] {
  if (isFourCountryChina()) return [getChineseHomeAddress(), getChineseHomeAddressDetail() ?? ''];
  if (isFromMyInfo())
    return [joined(text('my_info_state'), text('my_info_city')), text('my_info_detail')];
  switch (codeOf('live_country')) {
    case 'CHN':
      return [chosen('oversea2_cn_address'), text('oversea2_cn_address_detail')];
    case 'AUS':
      return [
        joined(chosen('oversea2_aus_state'), text('oversea2_aus_district')),
        joined(...streetOf('aus'), chosen('oversea2_aus_street_type')),
      ];
  }
  if (isTUVO())
    return [
      joined(text('oversea2_nzl_city'), text('oversea2_nzl_suburb')),
      joined(...streetOf('nzl'), text('oversea2_nzl_street_type')),
    ];
  if (isQVHK()) return ['', combinedHomeDetail()];
  return [joined(text('oversea2_state'), text('oversea2_city')), text('oversea2_address_detail')];
}

const streetOf = (country: 'aus' | 'nzl') =>
  (['address_no', 'street_no', 'street'] as const).map(part => text(`oversea2_${country}_${part}`));
