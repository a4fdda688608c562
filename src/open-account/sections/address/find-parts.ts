import { success } from '../../../common/result.ts';
import { inTime } from '../../../platform/in-time.ts';
import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import type { AnswerKey, KeyOf } from '../../model/answers.ts';
import { type AddressForm, addressForm } from '../../model/home-address.ts';
import { fromShortName } from '../../model/loaded/aus-state-model.ts';
import { getFormField, givenAnswers, saveFormField } from '../../model/oa-model.ts';
import { emptyRegion } from '../../model/recognised-identity.ts';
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

/** How long the form is blocked while the parts are looked up. Parts that come later are filled in, too. */
const WAIT_MS = 1500;

/**
 * Fills the form from the suggestion that was picked in a field. Fields for which the new address has no part are
 * emptied: they hold the previous address. Fields that were edited during the look-up stay as they are. An address
 * in parts stays as it is if none are found.
 */
export async function fillAddress(
  id: string,
  picked: KeyOf<string>,
  { load, isOnTop, state }: SectionStep,
) {
  const form = addressForm();
  const isInParts = form in fields;
  if (!isInParts) {
    // the suggestion has become the street: nothing of the old one may go with it
    emptyRegion();
    saveFormField('oversea2_zip_code', '');
    state.form.refresh();
  }
  const before = new Map<string, unknown>(givenAnswers());
  const isUntouched = (key: AnswerKey) => getFormField(key) === (before.get(key) ?? null);
  const save: typeof saveFormField = (key, value) => {
    if (isUntouched(key)) saveFormField(key, value);
  };

  const find = isInParts && hasAddressFinder() ? getAddressMetaData : placeParts;
  const filled = find(id).then((parts: Parts | null) => {
    if (!isOnTop() || !isUntouched(picked)) return;
    const isFound = (part: string) => !!parts?.[part as keyof Parts];
    if (parts && Object.keys(fields[form] ?? postcodeOnly).some(isFound)) {
      saveParts(form, parts, save);
      // an empty line shows the address that the parts make up
      if (isInParts) saveFormField(picked, '');
      state.form.refresh();
    } else if (isInParts) showToast(t('oaAddressIsInParts'));
  });
  await load(() => inTime(filled, WAIT_MS).then(success, success), 'silent');
}

function saveParts(form: AddressForm, parts: Parts, save: typeof saveFormField) {
  for (const [part, field] of Object.entries(fields[form] ?? postcodeOnly)) {
    const text = parts[part as keyof Parts] || null;
    // Hong Kong's address is in capitals
    save(field, form === 'HKG' ? text?.toUpperCase() : text);
  }
  if (form !== 'AUS') return;
  save('oversea2_aus_state', parts.state ? fromShortName(parts.state) : null);
  save('oversea2_aus_street_type', null);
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
