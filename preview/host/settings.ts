import type { Start } from '../starts.ts';
import type { Place } from './position.ts';

/** What the simulated host opens and how, all of it from the page's address. */
export interface PhoneSettings {
  route: string;
  /** JSON of the parameters; "none" opens a plain route name. */
  params: string;
  /** Opens the account opening for one country or with an application that the back end holds. */
  start: Start;
  lang: string;
  colorMode: string;
  platform: 'android' | 'ios' | 'other';
  /** JSON of further fields of the configuration, such as {"accessToken":""}. */
  config: string;
  position: Place;
  /** What the back end misses of the opened application or of the next one: "none" or types joined by ",". */
  missing: string;
  /** Keeps one person's back end apart from another's. */
  session: string;
}

export const features = {
  'Account opening': ['OaPage', 'IpoHandSignature'],
  'Points mall': [
    'scoreMallHome',
    'scoreMallExchangeGift',
    'scoreMallCoinDetail',
    'scoreMallTaskRecords',
  ],
  Membership: ['membershipHome', 'membershipVip'],
};
export const routes = Object.values(features).flat();

export const defaults: PhoneSettings = {
  route: 'OaPage',
  params: '',
  start: '',
  lang: 'en_US',
  colorMode: '2',
  platform: 'android',
  config: '',
  position: 'hongKong',
  missing: '',
  session: '',
};

export const readSettings = (search: string): PhoneSettings => ({
  ...defaults,
  ...Object.fromEntries(new URLSearchParams(search)),
});

/** The phone's address, without settings that have their default. */
export function phoneAddress(settings: Partial<PhoneSettings>): string {
  const changed = Object.entries(settings).filter(
    ([key, value]) => value !== defaults[key as keyof PhoneSettings],
  );
  return `../index.html?${new URLSearchParams(Object.fromEntries(changed))}`;
}
