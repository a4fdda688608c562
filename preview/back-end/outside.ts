/*
 * Plays the address searches and serves two media files that the page would otherwise fetch from
 * elsewhere. A request loses its /outside prefix, is looked up among the files and then among the
 * JSON answers, and goes on to the next handler if neither knows it. A search returns full
 * addresses that double as ids, so the later details request can be answered by splitting the id,
 * with no state in between.
 */
import type { Connect } from 'vite';

/**
 * Each name has exactly two words, as partsOf expects. Three begin with 'Qu', so typing that much
 * gives several suggestions.
 */
const streets = ['Queen Street', 'Queens Road', 'Quay Street', 'King Street', 'George Street'];
const suburb = 'Central';
/**
 * Put in front of a street and later cut off again, so the closing comma and space belong to it.
 */
const HONG_KONG_FLAT = 'Flat B, 12/F, Harbour House, ';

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
    // Taken out of the spread because this service names the number street_number_1.
    const { number, ...parts } = partsOf(query.get('id'));
    return {
      success: true,
      ...parts,
      street_number_1: number,
      locality_name: suburb,
      state_territory: 'NSW',
    };
  },
  '/places/maps/api/place/autocomplete/json': query => {
    // flats are known in Hong Kong alone
    const flat = query.get('components') === 'country:hk' ? HONG_KONG_FLAT : '';
    return {
      status: 'OK',
      predictions: found(query.get('input')).map(street => ({
        description: flat + street,
        place_id: flat + street,
      })),
    };
  },
  '/places/maps/api/place/details/json': query => {
    const place = query.get('place_id') ?? '';
    // The flat has to go first: partsOf matches only an address that begins with its number.
    const { number, street_name, street_type } = partsOf(place.replace(HONG_KONG_FLAT, ''));
    const flat = [
      { long_name: 'B', types: ['room'] },
      { long_name: '12', types: ['floor'] },
      { long_name: 'Harbour House', types: ['subpremise'] },
    ];
    // The flat's components appear just when the id starts with the flat, so an address chosen
    // outside Hong Kong has none.
    return {
      status: 'OK',
      result: {
        address_components: [
          ...(place.startsWith(HONG_KONG_FLAT) ? flat : []),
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
  // Splits '12 qu' into 12 and 'qu', which finds 12 Queen Street, 12 Queens Road and 12 Quay
  // Street. Without digits the number is an empty string, not undefined, so its default does not
  // apply and the later || 1 is needed. Null or empty text finds all five streets, at number 1.
  const [, number = '1', street = ''] = typed?.match(/^\s*(\d*)\s*(.*?)\s*$/) ?? [];
  return streets
    .filter(name => name.toLowerCase().startsWith(street.toLowerCase()))
    .map(name => `${number || 1} ${name}, ${suburb}`);
}

function partsOf(address: string | null) {
  // '12 Queen Street, Central' gives 12, Queen and Street. An address of another form gives empty
  // strings, though the postcode stays.
  const [, number = '', street_name = '', street_type = ''] =
    address?.match(/^(\d+) (\w+) (\w+)/) ?? [];
  return { number, street_name, street_type, postcode: '1010', unit_identifier: null };
}

const licensee =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 58 58"><path fill="#cfe0f5" d="M0 0h58v58H0z"/><path fill="#2c3e50" d="M9 58a20 20 0 0 1 40 0z"/><circle cx="29" cy="24" r="11" fill="#e8c39e"/></svg>';

/** Three seconds of a voice that only hums. */
function recording(): Buffer {
  // Samples per second; at one byte a sample it is the number of bytes per second as well.
  const rate = 8000;
  const header = Buffer.alloc(44);
  // The four spaces keep room for the size that the next line writes at offset 4.
  header.write('RIFF    WAVEfmt ');
  // A RIFF size leaves out its own first eight bytes: the other 36 of the header plus 24000 of
  // sound.
  header.writeUInt32LE(36 + 3 * rate, 4);
  header.writeUInt32LE(16, 16);
  // Format 1 is uncompressed PCM; the next line sets a single channel.
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(rate, 24);
  header.writeUInt32LE(rate, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(3 * rate, 40);
  // Eight-bit WAV samples are unsigned with silence at 128, so this tone of 196 Hz swings between
  // 104 and 152.
  const hum = Buffer.from(
    Array.from(
      { length: 3 * rate },
      (_, at) => 128 + 24 * Math.sin((at / rate) * 2 * Math.PI * 196),
    ),
  );
  return Buffer.concat([header, hum]);
}

/**
 * The content is a function, so the recording is computed only when it is asked for.
 */
const files: Record<string, [type: string, content: () => string | Buffer]> = {
  '/licensee.svg': ['image/svg+xml', () => licensee],
  '/risks.wav': ['audio/wav', recording],
};

/** The services that are nobody's back end here; they answer below "/outside" on the page's own address. */
export const outside: Connect.NextHandleFunction = (request, response, next) => {
  // The request has just a path, and URL needs some base to parse it; the host is not used
  // afterwards.
  const url = new URL(request.url ?? '/', 'http://outside');
  const path = url.pathname.replace(/^\/outside/, '');
  const [type, content] = files[path] ?? [
    'application/json',
    answers[path] && (() => JSON.stringify(answers[path]!(url.searchParams))),
  ];
  // Content is undefined for an unknown path, and the header must not be set before that is known.
  if (!content) return next();
  response.setHeader('Content-Type', type);
  response.end(content());
};
