import { t } from '../../../strings/text.ts';
import { choice, freeText } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { ausStates } from '../../model/loaded/aus-state-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { type AddressRow, addressText, postcode } from './plain.ts';

const street: AddressRow[] = [
  ['oversea2_aus_address_no', 'oaUnitNo'],
  ['oversea2_aus_street_no', 'oaStreetNo', 'oaPleaseInputStreetNo'],
  ['oversea2_aus_street', 'oaStreetName', 'oaPleaseInputStreetName'],
];
const suburb: AddressRow = ['oversea2_aus_district', 'oaSuburb', 'oaPleaseInputSuburb'];

/** The parts of an Australian address. A change of one makes the whole line anew. */
export function australianAddress(refresh: () => void): FormItem[] {
  const onChanged = () => {
    saveFormField('oversea2_aus_address', inOneLine());
    refresh();
  };
  return [
    ...street.map(row => addressText(row, { onChanged })),
    streetType(onChanged),
    addressText(suburb, { onChanged }),
    choice('oversea2_aus_state', t('oaState'), () => ausStates.list, { onChanged }),
    postcode('oversea2_aus_zip_code', { onChanged }),
  ];
}

/** Typed as a text and stored as a choice. */
const streetType = (onChanged: () => void) =>
  freeText(t('oaStreetType'), {
    name: 'oversea2_aus_street_type',
    value: getFormField('oversea2_aus_street_type')?.streetType ?? null,
    required: t('oaPleaseSelect', t('oaStreetType')),
    onChanged(streetType) {
      saveFormField('oversea2_aus_street_type', { streetType });
      onChanged();
    },
  });

/** For example "5 12 George Street, Sydney NSW 2000". */
function inOneLine(): string {
  const part = (name: 'address_no' | 'street_no' | 'street' | 'district' | 'zip_code') =>
    getFormField(`oversea2_aus_${name}`);
  const followed = (...texts: (string | null | undefined)[]) =>
    texts.map(text => (text ? `${text} ` : '')).join('');

  const first =
    followed(part('address_no'), part('street_no'), part('street')) +
    (getFormField('oversea2_aus_street_type')?.streetType ?? '');
  const line =
    (first.trim() ? `${first}, ` : first) +
    followed(part('district'), getFormField('oversea2_aus_state')?.abbr);
  return part('zip_code') ? line + part('zip_code') : line.trimEnd();
}
