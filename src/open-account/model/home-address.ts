import { codeOf } from './country-rules.ts';
import { type Entity, ofEntity } from './license.ts';

/** How a home address is asked for: as in one country, with city and state, or with the postcode alone. */
export type AddressForm = 'CHN' | 'HKG' | 'SGP' | 'AUS' | 'NZL' | 'COMMON' | 'SIMPLE2';

/** The forms of address: those of single countries by their code, then the one for all others. */
const addressForms: Record<Entity, readonly AddressForm[]> = {
  QVNZ: ['CHN', 'AUS', 'NZL', 'COMMON'],
  QVTUVO: ['NZL', 'COMMON'],
  QVAU: ['AUS', 'COMMON'],
  QVSG: ['SGP', 'CHN', 'NZL', 'AUS', 'COMMON'],
  QVLX: ['SIMPLE2'],
  QVHK: ['CHN', 'HKG', 'COMMON'],
};

/** The form of address for the country of residence. */
export function addressForm(): AddressForm {
  const forms = ofEntity(addressForms);
  return forms.find(form => form === codeOf('live_country')) ?? forms.at(-1)!;
}
