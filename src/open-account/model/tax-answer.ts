import { codeOf, isFourCountryChina } from './country-rules.ts';
import { isFromMyInfo } from './identity-rules.ts';
import { type Entity, ofEntity } from './license.ts';
import { isMasked } from './loaded/customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import { type FormDataString, isIdType, isStudent, noJob, serverOf } from './option-values.ts';
import { getAnswer } from './questions.ts';
import { noTaxReasonList, noTaxReasonOf, type Residence, taxFields } from './tax-fields.ts';

const taxedIn = (residence: Residence) =>
  getFormField(taxFields(residence).country)?.country_code ?? '';

/** Countries without tax numbers. */
const WITHOUT_NUMBERS = ['ARE', 'SAU', 'BRN'];

/** The number of an identity card is also the tax number in the country that issued it. */
function numberOnCard(country: 'SGP' | 'IDN', residence: Residence): string | null {
  const type = getFormField('oversea1_id_type_model')?.id_type ?? 'national_ids';
  const isOwn = codeOf('oversea1_issue_country') === country && isIdType(type, 'national_ids');
  return isOwn && taxedIn(residence) === country ? getAnswer('oversea1_id_number') : null;
}

function presumedInSingapore(residence: Residence) {
  const status = getAnswer('employment_status');
  const hasNone = WITHOUT_NUMBERS.includes(codeOf('live_country') ?? '');
  if (hasNone || noJob(status) || isStudent(status)) return false;
  return numberOnCard('SGP', residence);
}

function presumedInHongKong(residence: Residence) {
  const number = taxedIn(residence) === 'HKG' ? getAnswer('oversea1_id_number') : null;
  return isMasked(number, 'mask_id_no') ? null : number;
}

interface TaxQuestion {
  /** Whether the applicant is asked for a tax number at all. */
  isAsked: () => boolean;
  /** The country where everybody has a tax number: there only the number is asked for. */
  certainIn?: string;
  /**
   * Presumed from other answers: the number of an identity document, or false for no number. Never stored,
   * so it follows those answers until the applicant says otherwise.
   */
  presumed: (residence: Residence) => string | false | null;
}
const usual: TaxQuestion = {
  isAsked: () => !isFromMyInfo() && !isFourCountryChina(),
  presumed: () => null,
};
const taxQuestions: Record<Entity, TaxQuestion> = {
  QVNZ: usual,
  QVTUVO: { isAsked: () => true, presumed: () => null },
  QVAU: usual,
  QVSG: { ...usual, presumed: presumedInSingapore },
  QVLX: {
    isAsked: () => ['IND', 'IDN', 'BRA'].includes(taxedIn(0)),
    certainIn: 'BRA',
    presumed: residence =>
      noJob(getAnswer('employment_status')) && !toldNumber(residence)
        ? false
        : numberOnCard('IDN', residence),
  },
  QVHK: { isAsked: () => true, certainIn: 'HKG', presumed: presumedInHongKong },
};

export const isTaxAsked = () => ofEntity(taxQuestions).isAsked();
export const isTaxNumberCertain = (residence: Residence = 0) =>
  taxedIn(residence) === ofEntity(taxQuestions).certainIn;

/** The tax number of those who aren't asked: that of a card from Singapore or mainland China. */
const knownNumber = () =>
  isFromMyInfo() && taxedIn(0) !== 'SGP'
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
  const presumed = ofEntity(taxQuestions).presumed(residence);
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
  if (!taxedIn(residence)) return false;
  if (hasNumber) return number !== null;
  return reason !== null && (serverOf(reason) !== 'other' || description !== null);
}
