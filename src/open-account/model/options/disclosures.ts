import type { TextKey } from '../../../strings/text.ts';
import type { KeyOf } from '../answers.ts';

interface Detail {
  /** The key in the server's record. */
  server: string;
  field: KeyOf<string>;
  /** The label of a text. Without one the detail is the address of a file. */
  label?: TextKey;
}

/** A question about the applicant's ties, and the details that one of its answers asks for. */
export interface Disclosure {
  /** The question's key in the server's record. */
  letter: string;
  question: TextKey;
  /** A list with one position: 0 is yes, 1 is no. */
  field: KeyOf<number[]>;
  detailsWhen?: 'YES' | 'NO';
  details: readonly Detail[];
  /** Asked for margin accounts only. */
  marginOnly: boolean;
}

type Details<N extends number> =
  KeyOf<string> extends infer K
    ? K extends `HK_COMPLIANCE_DISCLOSURE${N}_${infer Detail}`
      ? Detail
      : never
    : never;

/** The names of a question's details: their keys without the prefix. */
function disclosure<N extends 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9>(
  number: N,
  detailsWhen?: Disclosure['detailsWhen'],
  details: readonly (readonly [server: string, name: Details<N>, label?: TextKey])[] = [],
): Disclosure {
  const field = `HK_COMPLIANCE_DISCLOSURE${number}` as const;
  return {
    letter: 'ABCDEFGHI'[number - 1]!,
    question: `oaHkComplianceDisclosure${number}`,
    field,
    ...(detailsWhen && { detailsWhen }),
    details: details.map(([server, name, label]) => ({
      server,
      field: `${field}_${name}` as KeyOf<string>,
      ...(label && { label }),
    })),
    marginOnly: number > 7,
  };
}

const position = [
  ['real_name', 'NAME', 'oaName'],
  ['company', 'COMPANY_NAME', 'oaHkJobInfoCompanyName'],
  ['position', 'POSITION', 'oaHkComplianceDisclosurePosition'],
  ['relation', 'RELATIONSHIP', 'oaHkComplianceDisclosureRelationship'],
] as const;
const account = [
  ['real_name', 'ACCOUNT_NAME', 'oaHkComplianceDisclosureAccountName'],
  ['account_no', 'ACCOUNT_NUMBER', 'oaHkComplianceDisclosureAccountNumber'],
] as const;

export const disclosures = [
  disclosure(1, 'NO', [
    ['real_name', 'NAME', 'oaHkComplianceDisclosure1Name'],
    ['id_no', 'ID_NO', 'oaHkComplianceDisclosure1IdNo'],
  ]),
  disclosure(2, 'YES', [...position, ['confirmation_letter', 'CONSENT_LETTER_URL']]),
  disclosure(3, 'YES', position),
  disclosure(4, 'YES', [['pep', 'PEP_DETAILS', 'oaHkComplianceDisclosure4PepDetails']]),
  disclosure(5, 'YES', position),
  disclosure(6, 'YES', position),
  disclosure(7),
  disclosure(8, 'YES', account),
  disclosure(9, 'YES', account),
];
