/** Settings of the build; `.env.example` explains each. */
// Read here alone: the build replaces each mention of it by an object with all settings.
const env = import.meta.env;

export const servicePhone: string = env.CORVAN_SERVICE_PHONE ?? '';

export type Environment = 'ONLINE' | 'TEST';

/** The address of a back end that the host app has no answer for. */
export const defaultHost = (environment: Environment, name: string): string =>
  env[`CORVAN_${environment}_${name}_HOST`] ?? '';

/** Prove to the OAuth back end that a request comes from the app. */
export const signingPair = (environment: Environment) => ({
  key: env[`CORVAN_${environment}_SIGN_KEY`] ?? '',
  secret: env[`CORVAN_${environment}_SIGN_SECRET`] ?? '',
});

/** The 16 characters with which bodies are encrypted, in both directions. */
export const bodyKey: string = env.CORVAN_BODY_KEY ?? '';

/** Opens a chat with the support: the messaging service's address with the support's number. */
export const clickToChat: string = env.CORVAN_CLICK_TO_CHAT ?? '';

/** The outside service that completes and takes apart addresses. */
export const addressFinder = (country: 'nz' | 'au') => ({
  host: env.CORVAN_ADDRESS_FINDER_HOST ?? '',
  key: env[`CORVAN_ADDRESS_FINDER_${country.toUpperCase()}_KEY`] ?? '',
  secret: env[`CORVAN_ADDRESS_FINDER_${country.toUpperCase()}_SECRET`] ?? '',
});

/** The outside service that knows places everywhere. */
export const places = { host: env.CORVAN_PLACES_HOST ?? '', key: env.CORVAN_PLACES_KEY ?? '' };
/** Documents for applicants, and the public web sites of two entities. */
export const mediaSite: string = env.CORVAN_MEDIA_SITE ?? '';
export const australianSite: string = env.CORVAN_AUSTRALIAN_SITE ?? '';
export const hongKongSite: string = env.CORVAN_HONG_KONG_SITE ?? '';

/** Pages that the tax forms refer to. */
export const taxPages = {
  w8ben: env.CORVAN_PAGE_W8BEN ?? '',
  crs: env.CORVAN_PAGE_CRS ?? '',
  taxResidency: env.CORVAN_PAGE_TAX_RESIDENCY ?? '',
  singaporeCrs: env.CORVAN_PAGE_SINGAPORE_CRS ?? '',
};

/** Where applicants from Singapore learn what complex products are: the exchange's course, and the banks'. */
export const coursePages = {
  exchange: env.CORVAN_PAGE_EXCHANGE_COURSE ?? '',
  banks: env.CORVAN_PAGE_BANKS_COURSE ?? '',
};

/** The broker's own numbers and addresses, named in several texts. */
export const contacts = {
  hotline: env.CORVAN_HOTLINE ?? '',
  phoneAu: env.CORVAN_PHONE_AU ?? '',
  phoneNz: env.CORVAN_PHONE_NZ ?? '',
  supportEmail: env.CORVAN_SUPPORT_EMAIL ?? '',
  termsSite: env.CORVAN_TERMS_SITE ?? '',
  clearingSite: env.CORVAN_CLEARING_SITE ?? '',
  clearingSiteHk: env.CORVAN_CLEARING_SITE_HK ?? '',
};
