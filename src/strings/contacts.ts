/** The broker's own numbers and addresses, named in several texts; a build sets them. */
const env = import.meta.env;

export const contacts = {
  hotline: env.CORVAN_HOTLINE ?? '',
  phoneAu: env.CORVAN_PHONE_AU ?? '',
  phoneNz: env.CORVAN_PHONE_NZ ?? '',
  supportEmail: env.CORVAN_SUPPORT_EMAIL ?? '',
  termsSite: env.CORVAN_TERMS_SITE ?? '',
  clearingSite: 'www.interactivebrokers.com',
  clearingSiteHk: 'www.interactivebrokers.com.hk',
};
