import { success } from '../../../common/result.ts';
import type { KeyOf } from '../../model/answers.ts';
import { type AddressForm, addressForm } from '../../model/home-address.ts';
import { fromShortName } from '../../model/loaded/aus-state-model.ts';
import { saveFormField } from '../../model/oa-model.ts';
import {
  type AddressParts,
  getAddressMetaData,
  hasAddressFinder,
} from '../../service/address-finder.ts';
import { getGooglePlaceDetail, type PlaceDetail } from '../../service/places.ts';
import type { SectionStep } from '../section-step.ts';
import { joined, plainPostcode } from './plain.ts';

type Parts = AddressParts & Partial<Record<'room' | 'floor' | 'streetAndNumber', string | null>>;
type Fields = Partial<Record<keyof Parts, KeyOf<string>>>;

/** The answers that store the parts of a found address. */
const fields: Partial<Record<AddressForm, Fields>> = {
  NZL: {
    unit: 'oversea2_nzl_address_no',
    number: 'oversea2_nzl_street_no',
    streetName: 'oversea2_nzl_street',
    streetType: 'oversea2_nzl_street_type',
    city: 'oversea2_nzl_city',
    suburb: 'oversea2_nzl_suburb',
    postcode: 'oversea2_nzl_zip_code',
  },
  AUS: {
    unit: 'oversea2_aus_address_no',
    number: 'oversea2_aus_street_no',
    streetName: 'oversea2_aus_street',
    suburb: 'oversea2_aus_district',
    postcode: 'oversea2_aus_zip_code',
  },
  HKG: {
    room: 'home_flat',
    floor: 'home_floor',
    unit: 'home_estate',
    streetAndNumber: 'home_street',
  },
};
const postcodeOnly: Fields = { postcode: 'oversea2_zip_code' };

/**
 * Fills the form from a picked suggestion. The parts are emptied first: those of the previous address must not
 * stay when the look-up finds fewer or fails. `line` then shows what was found.
 */
export async function fillAddress(id: string, { load, state }: SectionStep, line?: KeyOf<string>) {
  const isKnown = hasAddressFinder() && addressForm() in fields;
  saveParts({});
  await load(async () => {
    const parts = await (isKnown ? getAddressMetaData(id) : placeParts(id));
    if (parts) {
      saveParts(parts);
      if (line) saveFormField(line, '');
    }
    return success();
  }, 'silent');
  state.form.refresh();
}

function saveParts(parts: Parts) {
  const form = addressForm();
  for (const [part, field] of Object.entries(fields[form] ?? postcodeOnly)) {
    const text = parts[part as keyof Parts] || null;
    // Hong Kong's address is in capitals
    saveFormField(field, form === 'HKG' ? text?.toUpperCase() : text);
  }
  if (form !== 'AUS') return;
  saveFormField('oversea2_aus_state', parts.state ? fromShortName(parts.state) : null);
  saveFormField('oversea2_aus_street_type', null);
}

/** Most entities suggest places, whose parts have other names. */
async function placeParts(id: string): Promise<Parts | null> {
  const part: PlaceDetail | null = await getGooglePlaceDetail(id);
  if (!part) return null;
  const [, streetName, streetType] = part('route')?.match(/^(.+) (\S+)$/) ?? [];
  return {
    room: part('room'),
    floor: part('floor'),
    unit: part('subpremise'),
    number: part('street_number'),
    streetAndNumber: joined(' ', part('route'), part('street_number')),
    streetName: streetName ?? part('route'),
    streetType: streetType ?? null,
    suburb: part('sublocality') ?? part('locality'),
    city: part('locality'),
    postcode: plainPostcode(part('postal_code') ?? ''),
  };
}
