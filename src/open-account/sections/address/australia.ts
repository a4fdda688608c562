/*
 * Describes an Australian address as separate answers and puts them together as one line. `parts`
 * builds the form items that store the answers, and `inOneLine` reads the same answers back. The
 * state and the street type are stored as objects, so each is turned into text first.
 */
import { t } from '../../../strings/text.ts';
import { choice, freeText } from '../../form/builders.ts';
import { ausStates } from '../../model/loaded/aus-state-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { type AddressRow, addressText, joined, postcode } from './plain.ts';
import type { AddressInParts } from './whole-line.ts';

const street: AddressRow[] = [
  ['oversea2_aus_address_no', 'oaUnitNo'],
  ['oversea2_aus_street_no', 'oaStreetNo', 'oaPleaseInputStreetNo'],
  ['oversea2_aus_street', 'oaStreetName', 'oaPleaseInputStreetName'],
];

export const australia: AddressInParts = {
  line: 'oversea2_aus_address',
  parts: () => [
    ...street.map(row => addressText(row)),
    streetType(),
    addressText(['oversea2_aus_district', 'oaSuburb', 'oaPleaseInputSuburb']),
    choice('oversea2_aus_state', t('oaState'), () => ausStates.list),
    postcode('oversea2_aus_zip_code'),
  ],

  /** For example "5 12 George Street, Sydney NSW 2000". */
  inOneLine() {
    // Only answers that hold plain text are listed here. State and street type would put an object
    // into the line.
    const part = (name: 'address_no' | 'street_no' | 'street' | 'district' | 'zip_code') =>
      getFormField(`oversea2_aus_${name}`);
    return joined(
      ', ',
      joined(' ', part('address_no'), part('street_no'), part('street'), streetTypeText()),
      joined(' ', part('district'), getFormField('oversea2_aus_state')?.abbr, part('zip_code')),
    );
  },
};

const streetTypeText = () => getFormField('oversea2_aus_street_type')?.streetType ?? null;

/** Typed as a text and stored as a choice. */
const streetType = () =>
  freeText(t('oaStreetType'), {
    name: 'oversea2_aus_street_type',
    value: streetTypeText(),
    required: t('oaPleaseSelect', t('oaStreetType')),
    // The typed text is wrapped in an object, as "Road" becomes `{ streetType: 'Road' }`;
    // `streetTypeText` unwraps it for the field and for the line.
    onChanged: streetType => saveFormField('oversea2_aus_street_type', { streetType }),
  });
