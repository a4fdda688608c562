import type { KeyOf } from './answers.ts';

/** The questions about the applicant's ties, and the details that one of the answers asks for. */
export interface Disclosure {
  /** With the server. */
  letter: string;
  /** The answer: a list of one position, 0 for yes and 1 for no. */
  field: KeyOf<number[]>;
  detailsWhen?: 'YES' | 'NO';
  /** Fields by their key with the server. */
  details: Record<string, KeyOf<string>>;
  /** Asked for a margin account alone. */
  marginOnly?: boolean;
}

type Details<N extends number> =
  KeyOf<string> extends infer K
    ? K extends `HK_COMPLIANCE_DISCLOSURE${N}_${infer Detail}`
      ? Detail
      : never
    : never;

/** The details are keys of the table of answers, without what they begin with. */
function disclosure<N extends 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9>(
  number: N,
  detailsWhen?: Disclosure['detailsWhen'],
  details: Record<string, Details<N>> = {},
): Disclosure {
  const field = `HK_COMPLIANCE_DISCLOSURE${number}` as const;
  const named = Object.entries(details).map(([key, name]) => [key, `${field}_${name}`]);
  return {
    letter: 'ABCDEFGHI'[number - 1]!,
    field,
    ...(detailsWhen && { detailsWhen }),
    details: Object.fromEntries(named),
    marginOnly: number > 7,
  };
}

const position = {
  real_name: 'NAME',
  company: 'COMPANY_NAME',
  position: 'POSITION',
  relation: 'RELATIONSHIP',
} as const;
const account = { real_name: 'ACCOUNT_NAME', account_no: 'ACCOUNT_NUMBER' } as const;

export const disclosures = [
  disclosure(1, 'NO', { real_name: 'NAME', id_no: 'ID_NO' }),
  disclosure(2, 'YES', { ...position, confirmation_letter: 'CONSENT_LETTER_URL' }),
  disclosure(3, 'YES', position),
  disclosure(4, 'YES', { pep: 'PEP_DETAILS' }),
  disclosure(5, 'YES', position),
  disclosure(6, 'YES', position),
  disclosure(7),
  disclosure(8, 'YES', account),
  disclosure(9, 'YES', account),
];
