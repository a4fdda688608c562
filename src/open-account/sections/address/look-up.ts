import { success } from '../../../common/result.ts';
import type { KeyOf } from '../../model/answers.ts';
import { fromShortName } from '../../model/loaded/aus-state-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import {
  type AddressParts,
  getAddressMetaData,
  hasAddressFinder,
} from '../../service/address-finder.ts';
import { getGooglePlaceDetail, type PlaceDetail } from '../../service/places.ts';
import type { SectionStep } from '../section-step.ts';
import { plainPostcode } from './plain.ts';

type Fields = Partial<Record<keyof AddressParts, KeyOf<string>>>;

/** The answers that store the parts of a found address. */
const fields: Record<string, Fields> = {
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
};
const postcodeOnly: Fields = { postcode: 'oversea2_zip_code' };

/**
 * Fills the form from a picked suggestion. Parts that the suggestion lacks are emptied: what stands there is from
 * the previous address.
 */
export async function fillAddress(id: string, { load, state }: SectionStep) {
  await load(async () => {
    const type = getFormField('home_address_type') ?? '';
    const parts = await (hasAddressFinder() && fields[type]
      ? getAddressMetaData(id)
      : placeParts(id));
    saveParts(parts ?? {}, fields[type] ?? postcodeOnly);
    if (type === 'AUS') {
      saveFormField('oversea2_aus_state', parts?.state ? fromShortName(parts.state) : null);
      saveFormField('oversea2_aus_street_type', null);
    }
    return success();
  }, 'silent');
  state.form.refresh();
}

function saveParts(parts: AddressParts, fields: Fields) {
  for (const [part, field] of Object.entries(fields))
    saveFormField(field, parts[part as keyof AddressParts] || null);
}

/** The parts of a picked place, which is what most entities' suggestions are. */
async function placeParts(id: string): Promise<AddressParts | null> {
  const part: PlaceDetail | null = await getGooglePlaceDetail(id);
  if (!part) return null;
  const [, streetName, streetType] = part('route')?.match(/^(.+) (\S+)$/) ?? [];
  return {
    unit: part('subpremise'),
    number: part('street_number'),
    streetName: streetName ?? part('route'),
    streetType: streetType ?? null,
    suburb: part('sublocality') ?? part('locality'),
    city: part('locality'),
    postcode: plainPostcode(part('postal_code') ?? ''),
  };
}
