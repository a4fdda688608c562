/*
 * Turns the server's tree of mainland provinces, cities and districts into one sorted list and two
 * maps, which the getters read without walking the tree again. `Provinces` reads the reply, then
 * `setChineseAreas` fills the shared state; until then every getter gives an empty list. The names
 * chosen at one level are the keys for the next.
 */
import { list, record, text } from '../../../platform/record.ts';
import { type ChineseArea, indexLetter } from '../option-values.ts';
import { sharedState } from '../shared-state.ts';

const District = record({ district: text(''), pinyin: text('') });
const City = record({ city: text(''), pinyin: text(''), district: list(District, []) });
/** The provinces of mainland China with their cities and districts, as the server lists them. */
export const Provinces = list(
  record({ province: text(''), pinyin: text(''), city: list(City, []) }),
);

const areas = sharedState(() => ({
  provinces: [] as ChineseArea[],
  cities: new Map<string, ChineseArea[]>(),
  /** By province and city: several provinces have cities of the same name. */
  districts: new Map<string, ChineseArea[]>(),
}));
/**
 * The line break keeps the names apart: without it "ab" with "c" and "a" with "bc" would share a
 * key.
 */
const cityKey = (province: string, city: string) => `${province}\n${city}`;

/** By letter, those without one last. */
const rank = (area: ChineseArea) => indexLetter(area).replace('#', '~');
/**
 * Sorts in place, so it needs an array of its own, such as the `map` results below. Areas under
 * the same letter compare as 0 and keep the server's order.
 */
const sorted = (list: ChineseArea[]) =>
  list.sort((a, b) => (rank(a) < rank(b) ? -1 : Number(rank(a) > rank(b))));

/**
 * Builds new maps and assigns them whole, so a second call leaves no entries of the first.
 */
export function setChineseAreas(provinces: ReturnType<typeof Provinces>) {
  const cities = new Map<string, ChineseArea[]>();
  const districts = new Map<string, ChineseArea[]>();
  for (const { province, city: citiesOf } of provinces) {
    cities.set(province, sorted(citiesOf.map(({ city, pinyin }) => ({ name: city, pinyin }))));
    for (const { city, district: districtsOf } of citiesOf) {
      const named = districtsOf.map(({ district, pinyin }) => ({ name: district, pinyin }));
      districts.set(cityKey(province, city), sorted(named));
    }
  }
  areas.provinces = sorted(provinces.map(({ province, pinyin }) => ({ name: province, pinyin })));
  areas.cities = cities;
  areas.districts = districts;
}

export const isReady = () => areas.provinces.length > 0;
export const getProvinceList = () => areas.provinces;
export const getCityList = (province: string) => areas.cities.get(province) ?? [];
export const getDistrictList = (province: string, city: string) =>
  areas.districts.get(cityKey(province, city)) ?? [];
