import { session } from '../session.ts';
import { sharedState } from '../shared-state.ts';

/** The submitted application, as the server holds it. */
export const customerInfo = sharedState(() => ({
  data: {} as Record<string, unknown>,
  /** Codes of nationality, residence, tax residence and the document's issuer. */
  country: null as string | null,
  liveCountry: null as string | null,
  taxCountry: null as string | null,
  issueCountry: 'CHN' as string | null,
  homeState: null as string | null,
  homeCity: null as string | null,
  homeDistrict: null as string | null,
  homeDetail: null as string | null,
  /** 1: the residence is the address on the identity card. */
  sameResidenceAddress: null as number | null,
  idType: null as string | null,
}));

/** Takes over a record. A field of the wrong type counts as missing. */
export function setCustomerInfo(data: Record<string, unknown>) {
  const text = (key: string) => (typeof data[key] === 'string' ? data[key] : null);
  const same = data.same_residence_addr;
  Object.assign(customerInfo, {
    data,
    country: text('country'),
    liveCountry: text('legal_residence_country'),
    taxCountry: text('tax_residence_country'),
    issueCountry: text('issue_country'),
    homeState: text('home_state'),
    homeCity: text('home_city'),
    homeDistrict: text('home_district'),
    homeDetail: text('home_detail'),
    sameResidenceAddress: typeof same === 'number' ? same : null,
    idType: text('id_type'),
  } satisfies typeof customerInfo);
}

/** Whether a number is still the masked one of the submitted application. */
export function isMasked(number: string | null, key: 'mask_id_no' | 'mask_id_no2'): boolean {
  const { [key]: mask } = customerInfo.data;
  // the phone may remember it from an earlier launch, and the server send no record now
  return session.isContinueStatus && (mask ? number === mask : !!number?.includes('*'));
}

/** Whether a number could be the one that the server masks, for example as "****(7)". */
export function fitsMask(number: string | null, key: 'mask_id_no' | 'mask_id_no2'): boolean {
  const mask = `${customerInfo.data[key] ?? ''}`.split('*');
  const [start = '', end = ''] = [mask[0], mask.at(-1)];
  return !!number && !!(start + end) && number.startsWith(start) && number.endsWith(end);
}

export const isCountryChina = () =>
  [customerInfo.country, customerInfo.liveCountry, customerInfo.taxCountry].every(
    code => code === 'CHN',
  );
