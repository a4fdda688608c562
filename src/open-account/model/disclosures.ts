/** The questions about the applicant's ties, and the details that one of the answers asks for. */
export interface Disclosure {
  /** With the server. */
  letter: string;
  /** The answer: a list of one position, 0 for yes and 1 for no. */
  field: string;
  detailsWhen?: 'YES' | 'NO';
  /** Fields by their key with the server. */
  details: Record<string, string>;
  /** Asked for a margin account alone. */
  marginOnly?: boolean;
}

const disclosure = (
  letter: string,
  detailsWhen?: Disclosure['detailsWhen'],
  details: Record<string, string> = {},
): Disclosure => {
  const field = `HK_COMPLIANCE_DISCLOSURE${letter.charCodeAt(0) - 64}`;
  const named = Object.entries(details).map(([key, name]) => [key, `${field}_${name}`]);
  return {
    letter,
    field,
    ...(detailsWhen && { detailsWhen }),
    details: Object.fromEntries(named),
    marginOnly: letter > 'G',
  };
};

const position = {
  real_name: 'NAME',
  company: 'COMPANY_NAME',
  position: 'POSITION',
  relation: 'RELATIONSHIP',
};
const account = { real_name: 'ACCOUNT_NAME', account_no: 'ACCOUNT_NUMBER' };

export const disclosures = [
  disclosure('A', 'NO', { real_name: 'NAME', id_no: 'ID_NO' }),
  disclosure('B', 'YES', { ...position, confirmation_letter: 'CONSENT_LETTER_URL' }),
  disclosure('C', 'YES', position),
  disclosure('D', 'YES', { pep: 'PEP_DETAILS' }),
  disclosure('E', 'YES', position),
  disclosure('F', 'YES', position),
  disclosure('G'),
  disclosure('H', 'YES', account),
  disclosure('I', 'YES', account),
];
