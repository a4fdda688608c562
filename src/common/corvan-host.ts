import { getHostNameByKey } from '../platform/corvan-trade-plugin.ts';
import { inTime } from '../platform/in-time.ts';
import { defaultHost, type Environment } from '../platform/settings.ts';
import { isTestEnvironment } from './common-model.ts';

/** A back end: the key under which the host app knows its address, and the default address. */
export interface HostEntry {
  key: string;
  defaultUrl: string;
}

export type HostRole =
  | 'community'
  | 'communityService'
  | 'customerSupport'
  | 'oauth'
  | 'biStream'
  | 'marketing'
  | 'membership'
  | 'iCorvan';

const defaults = (environment: Environment): Record<HostRole, string> => {
  const address = (name: string) => defaultHost(environment, name);
  return {
    community: address('COMMUNITY'),
    communityService: address('COMMUNITY_SERVICE'),
    customerSupport: `${address('CUSTOMER')}/support`,
    oauth: address('OAUTH'),
    biStream: address('BI_STREAM'),
    marketing: address('MARKETING'),
    membership: address(environment === 'ONLINE' ? 'MARKETING' : 'PORTAL'),
    iCorvan: address('PORTAL'),
  };
};

/** By licence code, the setting in `.env.example`. Entities without a back end of their own share one. */
const customerHosts = {
  QVTUVO: 'CUSTOMER_QVTUVO',
  QVSG: 'CUSTOMER_QVSG',
  QVAU: 'CUSTOMER_QVAU',
  QVHK: 'CUSTOMER_QVHK',
  QVLX: 'CUSTOMER_QVLX',
  QVNZ_AFSL: 'CUSTOMER',
  COMMON: 'CUSTOMER',
  QVNZ: 'CUSTOMER',
};
export type Licence = keyof typeof customerHosts;

const customers = (environment: Environment) =>
  new Map(
    Object.entries(customerHosts).map(([licence, setting]) => [
      licence,
      defaultHost(environment, setting),
    ]),
  );

const table = (environment: Environment) => ({
  roles: defaults(environment),
  customers: customers(environment),
  webSite: defaultHost(environment, 'WEB_SITE'),
  regionalWebSite: defaultHost(environment, 'REGIONAL_WEB_SITE'),
  communitySite: defaultHost(environment, 'COMMUNITY_SITE'),
});
const tables = { ONLINE: table('ONLINE'), TEST: table('TEST') };
const current = () => tables[isTestEnvironment.value ? 'TEST' : 'ONLINE'];

/** The entry of a role in the current environment. */
export const corvanHost = (role: HostRole): HostEntry => ({
  key: role,
  defaultUrl: current().roles[role],
});

/** The latest address that the host app has named for each key, also if it came too late for the caller. */
const named = new Map<string, string | null>();

async function askHost(key: string): Promise<void> {
  const asked = getHostNameByKey(key).then(address => {
    named.set(key, address);
    if (address && key.startsWith('customer.'))
      updateCustomerHost(key.slice('customer.'.length), address);
  });
  await inTime(asked).catch(() => {});
}

/** Asks the host app for the address of a back end. */
export async function hostAddress({ key, defaultUrl }: HostEntry): Promise<string> {
  await askHost(key);
  return named.get(key) || defaultUrl;
}

/** Returns a function that finds the address of a back end. It asks the host app once. */
export function futureHost(role: HostRole): () => Promise<string> {
  let asked: Promise<void> | undefined;
  return async () => {
    asked ??= askHost(role);
    await asked;
    return named.get(role) || corvanHost(role).defaultUrl;
  };
}

/** The broker's public web site. */
export const webSite = () => current().webSite;
/** The web site for the app's fundamental edition. */
export const regionalWebSite = () => current().regionalWebSite;
/** The web site of the users' community. */
export const communitySite = () => current().communitySite;

/** The back end of an entity; the common one if the licence is unknown or missing. */
export function customerWithLicense(licence?: string | null): HostEntry {
  const { customers } = current();
  const known = licence && customers.has(licence) ? licence : 'COMMON';
  return { key: `customer.${known}`, defaultUrl: customers.get(known)! };
}

/** Stores the address of an entity's back end for the current environment. */
export function updateCustomerHost(licence: string, host: string) {
  current().customers.set(licence, host);
}
