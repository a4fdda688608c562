import { t } from '../../strings/text.ts';
import { type FormDataString, option } from './option-values.ts';

/** 0 is the main tax residence. */
export type Residence = 0 | 1 | 2;
export const OTHER_RESIDENCES = [1, 2] as const;

/** The keys of the answers about a tax residence. */
export function taxFields(residence: Residence) {
  const number = residence || '';
  return {
    country: `tax_country${number}`,
    hasNumber: `tax_number_switch${number}`,
    /** The name of the yes-no question. Older applications store its answer here: 0 for yes, 1 for no. */
    question: `tax_number_switch${number}_new`,
    number: `tax_number${number}`,
    reason: `no_tax_reason${number}`,
    description: `no_tax_reason_description${number}`,
  } as const;
}

/** Why somebody has no tax number; the last reason asks for a text. */
export const noTaxReasonList = (): FormDataString[] => [
  option(t('oaNoTaxReason0'), '1'),
  option(t('oaNoTaxReason1'), '2'),
  option(t('oaNoTaxReason2'), 'other'),
];

export const noTaxReasonOf = (code: unknown) =>
  noTaxReasonList().find(({ server }) => server === code) ?? null;
