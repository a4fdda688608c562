import { getFormField, saveFormField } from '../oa-model.ts';
import type { CountryInfo } from '../option-values.ts';
import { sharedState } from '../shared-state.ts';
import type { CountryGroup } from './server-records.ts';

export const countries = sharedState(() => ({
  list: [] as CountryInfo[],
  recommended: [] as CountryInfo[],
}));

/** The first group holds the recommended countries, which the lettered groups list again. */
export function setCountryList([first, ...others]: CountryGroup[]) {
  countries.recommended = first?.items ?? [];
  countries.list = others.flatMap(group => group.items);
}

export const isCountryListReady = () => countries.list.length > 0;

export const countryOf = (code: unknown): CountryInfo | null =>
  (code ? countries.list.find(country => country.country_code === code) : null) ?? null;

const COUNTRIES = [
  'country',
  'born_country',
  'live_country',
  'tax_country',
  'tax_country1',
  'tax_country2',
  'oversea1_issue_country',
  'employment_cpy_country',
  'work_country',
] as const;

/** Gives the chosen countries the names of the list: they may have been chosen in another language. */
export function nameCountries() {
  for (const key of COUNTRIES) {
    const chosen = getFormField(key);
    const known = countryOf(chosen?.country_code);
    if (known && known.country !== chosen?.country) saveFormField(key, known);
  }
}

/** The country of the first known code. If `code` is given and neither is known, Singapore. */
export const getDefaultCountry = (code?: string | null, fallback?: string | null) =>
  countryOf(code) ?? countryOf(fallback) ?? (code ? countryOf('SGP') : null);

/** The possible issuers of the identity document: the countries of tax residence and of nationality. */
export function getIssueCountryList(): CountryInfo[] {
  const tax = getFormField('tax_country');
  const nationality = getFormField('country');
  const other = nationality?.country_code === tax?.country_code ? null : nationality;
  return [tax, other].filter(country => country !== null);
}
