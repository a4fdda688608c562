import { defaultHost, type Environment } from '../platform/settings.ts';
import { isTestEnvironment } from './common-model.ts';

/** A back end: the key by which the host app knows its address, and the address when it has none. */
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

/** By licence code; the entities without a host of their own share the common one. */
const customers = (environment: Environment) =>
  new Map([
    ...['QVTUVO', 'QVSG', 'QVAU', 'QVHK', 'QVLX'].map(
      licence => [licence, defaultHost(environment, `CUSTOMER_${licence}`)] as const,
    ),
    ...['QVNZ_AFSL', 'COMMON', 'QVNZ'].map(
      licence => [licence, defaultHost(environment, 'CUSTOMER')] as const,
    ),
  ]);

const tables = {
  ONLINE: { roles: defaults('ONLINE'), customers: customers('ONLINE') },
  TEST: { roles: defaults('TEST'), customers: customers('TEST') },
};
const current = () => tables[isTestEnvironment.value ? 'TEST' : 'ONLINE'];

/** The entry of a role in the current environment. */
export const corvanHost = (role: HostRole): HostEntry => ({
  key: role,
  defaultUrl: current().roles[role],
});

/** The customer host of an entity; an unknown or missing licence has the common one. */
export function customerWithLicense(licence?: string | null): HostEntry {
  const { customers } = current();
  const known = licence && customers.has(licence) ? licence : 'COMMON';
  return { key: `customer.${known}`, defaultUrl: customers.get(known)! };
}

/** Remembers, for the current environment, where the host app says that an entity's host is. */
export function updateCustomerHost(licence: string, host: string) {
  current().customers.set(licence, host);
}
