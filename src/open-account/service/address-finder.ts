import { lookUp } from '../../common/look-up.ts';
import { bool, list, object, optional, type Reader, record, text } from '../../platform/record.ts';
import { addressFinder } from '../../platform/settings.ts';
import { isQVAU, isTUVO } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';

/** A completion of the typed text. The value identifies it. */
export interface Suggestion {
  text: string;
  value: string;
}

type Country = 'nz' | 'au';
const LIMIT_MS = 10_000;

const ask = (
  country: Country,
  action: 'autocomplete' | 'metadata',
  query: Record<string, string>,
) => {
  const { host, key, secret } = addressFinder(country);
  return {
    host,
    path: `/api/${country}/address/${action}/`,
    query: { key, secret, ...query },
    limit: LIMIT_MS,
  };
};

const suggestions: Record<Country, Reader<Suggestion>> = {
  nz: value => ({ text: text()(object()(value).a), value: text()(object()(value).pxid) }),
  au: value => ({
    text: text()(object()(value).full_address),
    value: text()(object()(value).canonical_address_id),
  }),
};

/** Knows the addresses of Australia and New Zealand, for the entities with applicants there alone. */
export const hasAddressFinder = () => isQVAU() || isTUVO();

/** Suggests addresses in the entity's country; none if the service doesn't answer. */
export async function getAddressSuggestions(query: string) {
  if (!hasAddressFinder()) return [];
  const country = isQVAU() ? 'au' : 'nz';
  const answer = await lookUp({
    ...ask(country, 'autocomplete', { q: query, format: 'json', strict: '0' }),
    read: record({ success: optional(bool()), completions: list(suggestions[country], []) }),
  });
  return answer?.success ? answer.completions : [];
}

/** The names of an address's parts in each country's answer. */
const partNames = {
  nz: {
    postcode: 'postcode',
    streetName: 'street_name',
    number: 'number',
    streetType: 'street_type',
    suburb: 'suburb',
    unit: 'unit_identifier',
    city: 'city',
  },
  au: {
    postcode: 'postcode',
    streetName: 'street_name',
    number: 'street_number_1',
    streetType: 'street_type',
    suburb: 'locality_name',
    unit: 'unit_identifier',
    state: 'state_territory',
  },
};
export type AddressParts = Partial<
  Record<keyof typeof partNames.nz | keyof typeof partNames.au, string | null>
>;

/**
 * The parts of a picked suggestion. The form of address decides which country is asked, the entity how
 * the answer is read.
 */
export async function getAddressMetaData(id: string): Promise<AddressParts | null> {
  const type = getFormField('home_address_type');
  if (type !== 'NZL' && type !== 'AUS') return null;
  const names = Object.entries(partNames[isQVAU() ? 'au' : 'nz']);
  const parts = Object.fromEntries(names.map(([, name]) => [name, optional(text())]));
  const answer = await lookUp({
    ...(type === 'NZL'
      ? ask('nz', 'metadata', { pxid: id, format: 'json' })
      : ask('au', 'metadata', { id, format: 'json', gnaf: '1', paf: '1' })),
    read: (value, where): AddressParts | null =>
      object()(value, where).success === true
        ? Object.fromEntries(names.map(([part, name]) => [part, record(parts)(value)[name]]))
        : null,
  });
  return answer;
}
