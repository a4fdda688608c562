/*
 * Suggests addresses while the applicant types and fetches the parts of the one picked. The
 * `value` of a suggestion is the place id that `getGooglePlaceDetail` takes. Both requests go
 * through `lookUp`, and an answer that is missing or not "OK" gives an empty list or null, so
 * callers need no error handling for it.
 */
import { configuration } from '../../common/common-model.ts';
import { lookUp } from '../../common/look-up.ts';
import { list, optional, record, text } from '../../platform/record.ts';
import { places } from '../../platform/settings.ts';
import { type Entity, ofEntity } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import type { Suggestion } from './address-finder.ts';

/**
 * From three-letter codes to two-letter ones. A country that isn't listed ends as an empty code in
 * `searched`.
 */
const ALPHA2: Record<string, string> = {
  IDN: 'ID',
  VNM: 'VN',
  THA: 'TH',
  PHL: 'PH',
  IND: 'IN',
  KHM: 'KH',
  LAO: 'LA',
  BRA: 'BR',
};
const everywhere = () => '';
/** The two-letter code of the country in which places are looked for. */
const searched: Record<Entity, () => string> = {
  QVNZ: everywhere,
  QVTUVO: () => 'nz',
  QVAU: () => 'au',
  QVSG: everywhere,
  // Read for each search, since the applicant may change the country: "THA" gives "TH", while no
  // country or an unlisted one gives "".
  QVLX: () => ALPHA2[getFormField('live_country')?.country_code ?? ''] ?? '',
  QVHK: () => 'hk',
};

function language(): Record<string, string> {
  // Chinese stands in only if the language is null or undefined. An empty one stays empty, and the
  // parameter is left out.
  const lang = configuration.value?.lang ?? 'zh_CN';
  return lang ? { language: lang } : {};
}

const isOk = (status: string | null) => status?.toUpperCase() === 'OK';

const Predictions = record({
  status: optional(text()),
  predictions: list(record({ description: optional(text()), place_id: optional(text()) }), []),
});

/** Suggests places for the typed text; none if the service doesn't answer. */
export async function getGooglePlace(input: string): Promise<Suggestion[]> {
  const answer = await lookUp({
    host: places.host,
    path: '/maps/api/place/autocomplete/json',
    query: {
      input: input.trim(),
      key: places.key,
      components: `country:${ofEntity(searched)()}`,
      ...language(),
      types: 'address',
    },
    read: Predictions,
  });
  if (!answer || !isOk(answer.status)) return [];
  // Drops a prediction without text or id: it could not be shown or looked up later.
  return answer.predictions.flatMap(({ description, place_id }) =>
    description && place_id ? [{ text: description, value: place_id }] : [],
  );
}

const Details = record({
  status: optional(text()),
  result: optional(
    record({
      address_components: list(
        record({ long_name: optional(text()), types: list(text(), []) }),
        [],
      ),
    }),
  ),
});

/** Returns a part of the address by its type, such as "postal_code". */
export type PlaceDetail = (type: string) => string | null;

/** The address of a picked place; null if the service doesn't answer. */
export async function getGooglePlaceDetail(placeId: string): Promise<PlaceDetail | null> {
  const answer = await lookUp({
    host: places.host,
    path: '/maps/api/place/details/json',
    query: { key: places.key, place_id: placeId, ...language(), fields: 'name,address_component' },
    read: Details,
  });
  const parts = answer?.result?.address_components ?? [];
  // An answer without address parts counts as none, so a returned `PlaceDetail` has at least one
  // part to search.
  if (!parts.length || !isOk(answer?.status ?? null)) return null;
  // If several parts have the type, the last one wins. The lookup works on the loaded parts and
  // makes no further request.
  return type => parts.filter(part => part.types.includes(type)).at(-1)?.long_name ?? null;
}
