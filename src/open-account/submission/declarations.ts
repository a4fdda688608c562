import { codeOf } from '../model/country-rules.ts';
import { isQVLX } from '../model/license.ts';
import { regulatoryDeclarations } from '../model/regulatory-declarations.ts';
import { type Applicant, field, server, when } from './applicant.ts';

/** A Chinese who lives in China is not asked. */
export function tax({ isChinese, livesInChina }: Applicant) {
  if (isChinese && livesInChina) return {};
  // There every applicant has a number, and no switch to say otherwise.
  const isBrazil = isQVLX() && codeOf('tax_country') === 'BRA';
  if (isBrazil || field('tax_number_switch') !== false)
    return { tax_identification_number: field('tax_number') };
  const reason = server('no_tax_reason') ?? '';
  return {
    tax_identification_reason: reason,
    ...when(reason === 'other', () => ({
      tax_identification_description: field('no_tax_reason_description'),
    })),
  };
}

/** The regulatory declarations that the applicant could not give, with the details. */
export const regulatory = () =>
  Object.fromEntries(
    regulatoryDeclarations()
      .filter(({ answer }) => field(answer) === false)
      .map(({ server, details }) => [server, field(details)]),
  );
