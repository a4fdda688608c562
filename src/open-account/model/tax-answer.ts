import { codeOf, isFourCountryChina } from './country-rules.ts';
import { isFromMyInfo } from './identity-rules.ts';
import { isQVHK, isQVLX, isQVSG, isTUVO } from './license.ts';
import { isMasked } from './loaded/customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import { type FormDataString, isIdType, isStudent, noJob, serverOf } from './option-values.ts';
import { noTaxReasonList, noTaxReasonOf, type Residence, taxFields } from './tax-fields.ts';

const countryOf = (residence: Residence) =>
  getFormField(taxFields(residence).country)?.country_code ?? '';

/** Whether the applicant is asked for a tax number at all. */
export function isTaxAsked(): boolean {
  if (isQVLX()) return ['IND', 'IDN', 'BRA'].includes(countryOf(0));
  return isTUVO() || isQVHK() || (!isFromMyInfo() && !isFourCountryChina());
}

/** Where everybody has a tax number, and only the number is asked for. */
export const isTaxNumberCertain = (residence: Residence = 0) =>
  (isQVLX() && countryOf(residence) === 'BRA') || (isQVHK() && countryOf(residence) === 'HKG');

/** Countries without tax numbers. */
const WITHOUT_NUMBERS = ['ARE', 'SAU', 'BRN'];

/**
 * Presumed from other answers: the number of an identity document, or false for no number. Never stored,
 * so it follows those answers until the applicant says otherwise.
 */
function presumedNumber(residence: Residence): string | false | null {
  const status = getFormField('employment_status');
  const idType = getFormField('oversea1_id_type_model')?.id_type ?? 'national_ids';
  const idNumber = getFormField('oversea1_id_number');
  const cardNumber = isIdType(idType, 'national_ids') ? idNumber : null;
  if (isQVSG()) {
    const lives = codeOf('live_country') ?? '';
    if (WITHOUT_NUMBERS.includes(lives) || noJob(status) || isStudent(status)) return false;
    return lives === 'SGP' ? cardNumber : null;
  }
  if (isQVLX()) {
    if (noJob(status)) return false;
    return countryOf(residence) === 'IDN' ? cardNumber : null;
  }
  if (!isQVHK() || countryOf(residence) !== 'HKG') return null;
  return isMasked(idNumber, 'mask_id_no') ? null : idNumber;
}

interface TaxAnswer {
  hasNumber: boolean;
  number: string | null;
  /** Why there is no number; "other" has a description. */
  reason: FormDataString | null;
  description: string | null;
}

const filled = (text: string | null) => text?.trim() || null;

/** What the applicant says of a tax residence. The same is shown, signed and sent. */
export function taxAnswer(residence: Residence = 0): TaxAnswer {
  const none = { number: null, reason: null, description: null };
  if (!isTaxAsked()) return { hasNumber: true, ...none };
  const fields = taxFields(residence);
  const [number, reason] = [getFormField(fields.number), getFormField(fields.reason)];
  const presumed = presumedNumber(residence);
  const hasNumber =
    isTaxNumberCertain(residence) ||
    (getFormField(fields.hasNumber) ??
      (number !== null || (reason === null && presumed !== false)));
  if (hasNumber) return { hasNumber, ...none, number: filled(number ?? (presumed || null)) };
  // in today's language
  const told = noTaxReasonOf(serverOf(reason)) ?? reason;
  const given = told ?? (presumed === false ? noTaxReasonList()[0]! : null);
  const isOther = serverOf(given) === 'other';
  return {
    hasNumber,
    number: null,
    reason: given,
    description: isOther ? filled(getFormField(fields.description)) : null,
  };
}

/** Whether a tax residence has its number or a reason for none. True if nothing is asked. */
export function isTaxAnswered(residence: Residence = 0): boolean {
  if (!isTaxAsked()) return true;
  const { hasNumber, number, reason, description } = taxAnswer(residence);
  if (!countryOf(residence)) return false;
  if (hasNumber) return number !== null;
  return reason !== null && (serverOf(reason) !== 'other' || description !== null);
}
