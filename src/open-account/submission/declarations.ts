import type { KeyOf } from '../model/answers.ts';
import { codeOf } from '../model/country-rules.ts';
import { isQVLX, isQVNZ, isQVSG, isTUVO } from '../model/license.ts';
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

type Row = [answer: KeyOf<boolean>, key: string, details: KeyOf<string>];
const newZealand: Row[] = [
  ['regulatory_members', 'regulatory_members', 'regulatory_members_name'],
  ['regulatory_stk_holder', 'regulatory_stockholder', 'regulatory_stk_holder_symbol'],
];
const secondNewZealand: Row[] = [
  ...newZealand,
  ['regulatory_nzx_members', 'regulatory_prescribed', 'regulatory_nzx_members_name'],
];
const singapore: Row[] = [
  ['regulatory_members_sg', 'regulatory_members', 'regulatory_members_name_sg'],
  ['regulatory_stk_holder_sg', 'regulatory_stockholder', 'regulatory_stk_holder_symbol_sg'],
  ['regulatory_litigation_sg', 'regulatory_litigation', 'regulatory_litigation_detail_sg'],
  ['regulatory_pep_sg', 'regulatory_pep', 'regulatory_pep_detail_sg'],
  ['regulatory_high_risk_sg', 'regulatory_high_risk', 'regulatory_high_risk_detail_sg'],
];

/** The regulatory declarations that the applicant could not give, with the details. */
export function regulatory() {
  const rows = isQVNZ() ? newZealand : isTUVO() ? secondNewZealand : singapore;
  const asked = isQVNZ() || isTUVO() || isQVSG() || isQVLX() ? rows : [];
  return Object.fromEntries(
    asked
      .filter(([answer]) => field(answer) === false)
      .map(([, key, details]) => [key, field(details)]),
  );
}
