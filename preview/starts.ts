/** How the host app may open the account opening, beside the usual way; the back end holds the customers. */

/** For applicants of one country. */
const countries = { AUS: 'Australia', NZL: 'New Zealand', HKG: 'Hong Kong', CHN: 'Mainland China' };

interface HeldCustomer {
  title: string;
  id: string;
  license: string;
  /** What the back end still misses of the application. */
  missing: string[];
}
export const heldCustomers = {
  hongKong: { title: 'Hong Kong', id: '700001', license: 'QVHK', missing: ['SIGNATURE'] },
  hongKongAbroad: {
    title: 'Hong Kong, lives in Britain',
    id: '700007',
    license: 'QVHK',
    missing: ['SIGNATURE'],
  },
  mainland: {
    title: 'Mainland China, identity card',
    id: '700002',
    license: 'QVNZ',
    missing: ['PROOF_OF_EXEMPTION', 'PICTURE_ID', 'PROOF_OF_ADDRESS', 'SIGNATURE'],
  },
  mainlandBankCard: {
    title: 'Mainland China, the phone check fails',
    id: '700006',
    license: 'QVNZ',
    missing: [],
  },
  passport: {
    title: 'New Zealand, passport',
    id: '700003',
    license: 'QVNZ',
    missing: ['PICTURE_ID', 'PROOF_OF_ADDRESS', 'SIGNATURE'],
  },
  singapore: {
    title: 'Singapore, lives elsewhere than the card says',
    id: '700004',
    license: 'QVSG',
    missing: ['PICTURE_ID', 'PROOF_OF_ADDRESS'],
  },
  singaporeCard: {
    title: 'Singapore, lives where the card says',
    id: '700005',
    license: 'QVSG',
    missing: ['PICTURE_ID', 'PROOF_OF_ADDRESS'],
  },
} satisfies Record<string, HeldCustomer>;

const customers: Record<string, HeldCustomer> = heldCustomers;

export type Start = '' | keyof typeof countries | keyof typeof heldCustomers;

/** In groups, for a person to choose from. */
export const starts: Record<string, [start: string, title: string][]> = {
  'For one country': Object.entries(countries),
  'Reopened application': Object.entries(customers).map(([name, { title }]) => [name, title]),
};

/** What is missing as chosen, "none" or types joined by ","; else what the back end misses of its own. */
export function missingTypes({ start, missing }: { start: string; missing: string }): string[] {
  if (missing === 'none') return [];
  return missing ? missing.split(',') : (customers[start]?.missing ?? []);
}

/** Whom the back end holds. */
export const customerOf = ({ start }: { start: string }) => customers[start]?.id;

/** The parameters of the route. */
export function paramsOf(settings: { start: string; missing: string }) {
  const { start } = settings;
  const held = customers[start];
  if (!held) return start ? { limited_country: start } : null;
  const missing = missingTypes(settings).map(type => ({ type }));
  return { customer_id: held.id, license: held.license, missing };
}
