import { lookUp } from '../../common/look-up.ts';
import { bool, list, object, optional, type Reader, record, text } from '../../platform/record.ts';
import { addressFinder } from '../../platform/settings.ts';
import { type Entity, ofEntity } from '../model/license.ts';

/** A completion of the typed text. The value identifies it. */
export interface Suggestion {
  text: string;
  value: string;
}

type Country = 'nz' | 'au';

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
  };
};

const suggestions: Record<Country, Reader<Suggestion>> = {
  nz: value => ({ text: text()(object()(value).a), value: text()(object()(value).pxid) }),
  au: value => ({
    text: text()(object()(value).full_address),
    value: text()(object()(value).canonical_address_id),
  }),
};

/** The service knows two countries. It serves the entities whose applicants live in one of them. */
const served: Record<Entity, Country | null> = {
  QVNZ: null,
  QVTUVO: 'nz',
  QVAU: 'au',
  QVSG: null,
  QVLX: null,
  QVHK: null,
};
const servedCountry = () => ofEntity(served);
export const hasAddressFinder = () => servedCountry() !== null;

/** Suggests addresses in the entity's country; none if the service doesn't answer. */
export async function getAddressSuggestions(query: string) {
  const country = servedCountry();
  if (!country) return [];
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

/** The parts of a picked suggestion; null if the service doesn't know them. */
export async function getAddressMetaData(id: string): Promise<AddressParts | null> {
  const country = servedCountry();
  if (!country) return null;
  const query: Record<string, string> =
    country === 'nz' ? { pxid: id } : { id, gnaf: '1', paf: '1' };
  return lookUp({
    ...ask(country, 'metadata', { ...query, format: 'json' }),
    read(value, where): AddressParts | null {
      const answer = object()(value, where);
      if (answer.success !== true) return null;
      const names = Object.entries(partNames[country]);
      return Object.fromEntries(
        names.map(([part, name]) => [part, optional(text())(answer[name], name)]),
      );
    },
  });
}
