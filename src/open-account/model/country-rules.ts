import { isQVHK, isQVNZ, isTUVO } from './license.ts';
import { getFormField } from './oa-model.ts';

type CountryField =
  'country' | 'live_country' | 'born_country' | 'tax_country' | 'oversea1_issue_country';
export const codeOf = (field: CountryField) => getFormField(field)?.country_code ?? null;

/** The countries that decide which accounts are offered. */
export const chosenCountries = () =>
  [
    codeOf('country'),
    codeOf('live_country'),
    codeOf('born_country'),
    codeOf('tax_country'),
  ] as const;

/** Mainland Chinese can open an account only while they are abroad. */
export const isLocationChecked = () => chosenCountries().every(code => code === 'CHN');

const all = (code: string, ...fields: CountryField[]) =>
  fields.every(field => codeOf(field) === code);

export const isQVNZCountryChina = () => isQVNZ() && all('CHN', 'country');
/** QPNZ is another name of QVTUVO. */
export const isQPNZChina = () => isTUVO() && all('CHN', 'country', 'oversea1_issue_country');
export const isCountryChinaLiveCanada = () => all('CHN', 'country') && all('CAN', 'live_country');
/** Some Chinese abroad show their passport beside the identity card. */
export const hasSecondDocument = () => isQPNZChina() || (isQVNZ() && isCountryChinaLiveCanada());
/** Checks three countries, whatever the name says: that of birth doesn't count. */
export const isFourCountryChina = () => all('CHN', 'country', 'live_country', 'tax_country');

/** Residents of Hong Kong have steps of their own. */
export const isHkResident = () => isQVHK() && all('HKG', 'live_country');
