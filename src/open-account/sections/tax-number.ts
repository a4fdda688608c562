import { type TextKey, t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import { entry, picker, textItem, yesNo } from '../form/builders.ts';
import { digitsOnly } from '../form/fields/typing.ts';
import type { Form } from '../form/form.ts';
import type { FormItem, FormItemRadioGroup } from '../form/items.ts';
import { showSinglePickerDialog } from '../form/pickers/single-choice.tsx';
import { lengthRange, required, valid } from '../form/validators.ts';
import type { AnswerKey } from '../model/answers.ts';
import { codeOf } from '../model/country-rules.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { display, type FormDataString } from '../model/option-values.ts';
import { noTaxReasonList, type Residence, taxFields } from '../model/tax-fields.ts';
import { addTrack } from '../model/track.ts';

/** Who has not said otherwise has a number. */
export const hasTaxNumber = (residence: Residence = 0) =>
  getFormField(taxFields(residence).hasNumber) !== false;

/** Whether the applicant has a number; its answer is kept by `followTaxQuestion`. */
export const taxQuestionItem = (title: string, extra: Partial<FormItemRadioGroup> = {}): FormItem =>
  yesNo('tax_number_switch_new', title, { value: hasTaxNumber() ? 0 : 1, ...extra });

/** For the step's `onChange`: the items follow the answer. */
export function followTaxQuestion(key: AnswerKey | undefined, form: Form) {
  if (key !== 'tax_number_switch_new') return;
  saveFormField('tax_number_switch', getFormField(key) === 0);
  form.refresh();
}

const isAustralian = () => codeOf('tax_country') === 'AUS';

/** An Australian number proves itself. */
export function taxNumberItem(
  label: string,
  extra: { trackKey: string; maxLength?: number },
): FormItem {
  if (!isAustralian())
    return textItem('tax_number', label, { ...extra, required: t('oaPleaseInputTaxNumber') });
  const message = t('oaTaxNumberTips');
  return textItem('tax_number', label, {
    ...extra,
    keyboardType: 'number',
    inputFormatters: [digitsOnly],
    required: t('oaPleaseInputTaxNumberAus'),
    validators: [lengthRange(8, 9, message), valid(isTaxFileNumber, message)],
  });
}

const WEIGHTS = [1, 4, 3, 7, 5, 8, 6, 9, 10];

export function isTaxFileNumber(number: string | null): boolean {
  const sum = WEIGHTS.reduce(
    (sum, weight, place) => sum + weight * Number(number?.[place] ?? 0),
    0,
  );
  return sum > 0 && sum % 11 === 0;
}

/** How the reason is recognised that asks for a text: by the words in the current language, or by its code. */
type OtherReason = 'text' | 'code';

function isOther(reason: FormDataString | null, by: OtherReason) {
  return by === 'code' ? reason?.server === 'other' : display(reason) === t('oaNoTaxReason2');
}

interface NoTaxReason {
  otherBy?: OtherReason;
  /** The section that records the choice. */
  section?: string;
  /** Of the description, in characters. */
  maxLength?: number;
}

/** Why there is no number. */
export function noTaxReasonItems({
  otherBy = 'text',
  section,
  maxLength,
}: NoTaxReason): FormItem[] {
  const title = t(isAustralian() ? 'oaSelectNoTaxReasonAus' : 'oaSelectNoTaxReason');
  const pick = (current: FormDataString | null) => {
    if (section) addTrack(`开户-${section}`, `${section}-选择没有纳税号原因`);
    return showSinglePickerDialog(title, noTaxReasonList(), current);
  };
  const reason = picker('no_tax_reason', title, pick, {
    optional: true,
    validators: [required(title)],
    trackKey: section,
  });
  const description = t('oaNoTaxReason2Description');
  return isOther(getFormField('no_tax_reason'), otherBy)
    ? [reason, textItem('no_tax_reason_description', description, { required: true, maxLength })]
    : [reason];
}

/** Stores that there is no number, unless the applicant has answered. */
export function presumeNoTaxNumber() {
  if (getFormField('tax_number_switch') !== null) return;
  saveFormField('tax_number_switch', false);
  saveFormField('no_tax_reason', noTaxReasonList()[0]);
}

/** Takes the number of a national identity card, where that is the tax number, too. */
export function presumeIdentityNumber() {
  const idType = getFormField('oversea1_id_type_model')?.id_type ?? 'national_ids';
  if (getFormField('tax_number') === null && idType === 'national_ids')
    saveFormField('tax_number', getFormField('oversea1_id_number'));
}

/** Whether a tax residence has its number, or the reason for none. */
export function isTaxAnswered({
  residence = 0,
  otherBy = 'text',
}: {
  residence?: Residence;
  otherBy?: OtherReason;
} = {}): boolean {
  const fields = taxFields(residence);
  if (hasTaxNumber(residence)) return !!getFormField(fields.number);
  const reason = getFormField(fields.reason);
  return !!reason && (!isOther(reason, otherBy) || !!getFormField(fields.description));
}

/** A row that opens a tax form, once there is enough to fill it with. */
export const taxFormEntry = (
  form: 'W-8BEN' | 'CRS',
  isReady: () => boolean,
  open: () => void,
  message: TextKey = 'oaPleaseInputTaxCode',
): FormItem => entry(form, () => (isReady() ? open() : showToast(t(message))));
