import type { Connect } from 'vite';

const streets = ['Queen Street', 'Queens Road', 'Quay Street', 'King Street', 'George Street'];
const suburb = 'Central';

/** What the outside services know: a few streets, with the number that was typed. */
const answers: Record<string, (query: URLSearchParams) => unknown> = {
  '/address-finder/api/nz/address/autocomplete/': query => ({
    success: true,
    completions: found(query.get('q')).map(a => ({ a, pxid: a })),
  }),
  '/address-finder/api/au/address/autocomplete/': query => ({
    success: true,
    completions: found(query.get('q')).map(a => ({ full_address: a, canonical_address_id: a })),
  }),
  '/address-finder/api/nz/address/metadata/': query => ({
    success: true,
    ...partsOf(query.get('pxid')),
    suburb,
    city: 'Auckland',
  }),
  '/address-finder/api/au/address/metadata/': query => {
    const { number, ...parts } = partsOf(query.get('id'));
    return {
      success: true,
      ...parts,
      street_number_1: number,
      locality_name: suburb,
      state_territory: 'NSW',
    };
  },
  '/places/maps/api/place/autocomplete/json': query => ({
    status: 'OK',
    predictions: found(query.get('input')).map(description => ({
      description,
      place_id: description,
    })),
  }),
  '/places/maps/api/place/details/json': query => {
    const { number, street_name, street_type } = partsOf(query.get('place_id'));
    return {
      status: 'OK',
      result: {
        address_components: [
          { long_name: number, types: ['street_number'] },
          { long_name: `${street_name} ${street_type}`, types: ['route'] },
          { long_name: suburb, types: ['sublocality_level_1', 'sublocality', 'political'] },
          { long_name: 'Auckland', types: ['locality', 'political'] },
          { long_name: '1010', types: ['postal_code'] },
        ],
      },
    };
  },
};

function found(typed: string | null): string[] {
  const [, number = '1', street = ''] = typed?.match(/^\s*(\d*)\s*(.*?)\s*$/) ?? [];
  return streets
    .filter(name => name.toLowerCase().startsWith(street.toLowerCase()))
    .map(name => `${number || 1} ${name}, ${suburb}`);
}

function partsOf(address: string | null) {
  const [, number = '', street_name = '', street_type = ''] =
    address?.match(/^(\d+) (\w+) (\w+)/) ?? [];
  return { number, street_name, street_type, postcode: '1010', unit_identifier: null };
}

/** The services that are nobody's back end here; they answer below "/outside" on the page's own address. */
export const outside: Connect.NextHandleFunction = (request, response, next) => {
  const url = new URL(request.url ?? '/', 'http://outside');
  const answer = answers[url.pathname.replace(/^\/outside/, '')];
  if (!answer) return next();
  response.setHeader('Content-Type', 'application/json');
  response.end(JSON.stringify(answer(url.searchParams)));
};
