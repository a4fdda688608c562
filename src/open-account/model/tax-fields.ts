import { t } from '../../strings/text.ts';
import { type FormDataString, option } from './option-values.ts';

/** The fields of a tax residence: 0 is the main one, the further ones count from 1. */
export function taxFields(residence: number) {
  const number = residence || '';
  return {
    country: `tax_country${number}`,
    hasNumber: `tax_number_switch${number}`,
    number: `tax_number${number}`,
    reason: `no_tax_reason${number}`,
    description: `no_tax_reason_description${number}`,
  };
}

/** How many further ones there are. */
export const OTHER_TAX_COUNTRIES = 'HK_OTHER_TAX_COUNTRY_COUNT';

/** Why somebody has no tax number; the last reason asks for a text. */
export const noTaxReasonList = (): FormDataString[] => [
  option(t('oaNoTaxReason0'), '1'),
  option(t('oaNoTaxReason1'), '2'),
  option(t('oaNoTaxReason2'), 'other'),
];

export const noTaxReasonOf = (code: unknown) =>
  noTaxReasonList().find(({ server }) => server === code) ?? null;
