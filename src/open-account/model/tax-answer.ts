import { codeOf, isFourCountryChina } from './country-rules.ts';
import { isFromMyInfo } from './identity-rules.ts';
import { isQVHK, isQVLX, isQVSG, isTUVO } from './license.ts';
import { isMasked } from './loaded/customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import { type FormDataString, isIdType, isStudent, noJob, serverOf } from './option-values.ts';
import { getAnswer } from './questions.ts';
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

/** The number of an identity card that the country of tax residence has issued is also the tax number there. */
function numberOnCard(country: 'SGP' | 'IDN', residence: Residence): string | null {
  const type = getFormField('oversea1_id_type_model')?.id_type ?? 'national_ids';
  const isOwn = codeOf('oversea1_issue_country') === country && isIdType(type, 'national_ids');
  return isOwn && countryOf(residence) === country ? getAnswer('oversea1_id_number') : null;
}

/**
 * Presumed from other answers: the number of an identity document, or false for no number. Never stored,
 * so it follows those answers until the applicant says otherwise.
 */
function presumedNumber(residence: Residence): string | false | null {
  const status = getFormField('employment_status');
  if (isQVSG()) {
    const lives = codeOf('live_country') ?? '';
    if (WITHOUT_NUMBERS.includes(lives) || noJob(status) || isStudent(status)) return false;
    return numberOnCard('SGP', residence);
  }
  if (isQVLX()) return noJob(status) ? false : numberOnCard('IDN', residence);
  if (!isQVHK() || countryOf(residence) !== 'HKG') return null;
  const number = getAnswer('oversea1_id_number');
  return isMasked(number, 'mask_id_no') ? null : number;
}

/** The tax number of those who aren't asked: that of a card from Singapore or mainland China. */
const knownNumber = () =>
  isFromMyInfo() && countryOf(0) !== 'SGP'
    ? null
    : (getAnswer('my_info_id_card') ?? getAnswer('id_number'));

interface TaxAnswer {
  hasNumber: boolean;
  number: string | null;
  /** Why there is no number; "other" has a description. */
  reason: FormDataString | null;
  description: string | null;
}

/** Whether the applicant has said to have a number; null without an answer. */
function toldNumber(residence: Residence): boolean | null {
  const { hasNumber, question } = taxFields(residence);
  const place = getFormField(question);
  return getFormField(hasNumber) ?? (place === null ? null : place === 0);
}

/** What the applicant says of a tax residence. The same is shown, signed and sent. */
export function taxAnswer(residence: Residence = 0): TaxAnswer {
  const none = { number: null, reason: null, description: null };
  if (!isTaxAsked()) return { ...none, hasNumber: true, number: knownNumber() };
  const fields = taxFields(residence);
  const [number, reason] = [getAnswer(fields.number), getFormField(fields.reason)];
  const presumed = presumedNumber(residence);
  const hasNumber =
    isTaxNumberCertain(residence) ||
    (toldNumber(residence) ?? (number !== null || (reason === null && presumed !== false)));
  if (hasNumber) return { ...none, hasNumber, number: (number ?? (presumed || null)) || null };
  // in today's language
  const told = noTaxReasonOf(serverOf(reason)) ?? reason;
  const given = told ?? (presumed === false ? noTaxReasonList()[0]! : null);
  const isOther = serverOf(given) === 'other';
  return {
    ...none,
    hasNumber,
    reason: given,
    description: (isOther && getAnswer(fields.description)) || null,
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
