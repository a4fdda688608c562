/** The broker's own numbers and addresses, named in several texts; a build sets them. */
const env = import.meta.env;

export const contacts = {
  hotline: env.CORVAN_HOTLINE ?? '400 000 0000',
  phoneAu: env.CORVAN_PHONE_AU ?? '+61 2 0000 0000',
  phoneNz: env.CORVAN_PHONE_NZ ?? '+64 9 000 0000',
  supportEmail: env.CORVAN_SUPPORT_EMAIL ?? 'support@corvan.example',
  termsSite: env.CORVAN_TERMS_SITE ?? 'www.corvan.example/terms',
  clearingSite: 'www.interactivebrokers.com',
  clearingSiteHk: 'www.interactivebrokers.com.hk',
};
