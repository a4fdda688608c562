import { type TextKey, t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { clearedUnless } from '../../form/asked.ts';
import { confirm, linkRow, picker, textItem } from '../../form/builders.ts';
import { digitsOnly } from '../../form/fields/typing.ts';
import type { Form } from '../../form/form.ts';
import type { FormItem, FormItemConfirmField, FormItemRadioGroup } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { lengthRange, required, valid } from '../../form/validators.ts';
import type { AnswerKey } from '../../model/answers.ts';
import { codeOf } from '../../model/country-rules.ts';
import { isQVHK } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { serverOf } from '../../model/option-values.ts';
import { isTaxAnswered, isTaxNumberCertain, taxAnswer } from '../../model/tax-answer.ts';
import { noTaxReasonList, type Residence, taxFields } from '../../model/tax-fields.ts';
import { trackEvent } from '../../model/track.ts';
import { plainNumber } from '../../model/without-blanks.ts';

/*
 * A tax residence: whether the applicant has a number there, and the number or why there is none. Each
 * entity asks in its own words:
 *
 *     items: [...taxQuestion(form, t('auTax3')), ...taxAnswerItems({ label: t('oaPleaseInputTaxNumber') })],
 *     onChange: (key, step) => followTax(key, step.state.form),
 */

/** Whether there is a number, as two answers: "Yes" and "No" by default. */
export function taxQuestion(
  form: Form,
  title: string,
  { residence = 0, ...extra }: { residence?: Residence } & Partial<FormItemRadioGroup> = {},
): FormItem[] {
  if (isTaxNumberCertain(residence)) return [];
  const { question, hasNumber, number } = taxFields(residence);
  return [
    {
      kind: 'radioGroup',
      name: question,
      title,
      firstOption: t('oaYes'),
      secondOption: t('oaNo'),
      value: taxAnswer(residence).hasNumber ? 0 : 1,
      ...extra,
      onChanged(place) {
        saveFormField(hasNumber, place === 0);
        // other entities keep it for those who change their mind
        if (isQVHK() && place === 1) saveFormField(number, null);
        form.refresh();
      },
    },
  ];
}

/** The same question as a box to tick. */
export const taxSwitch = (label: string, extra: Partial<FormItemConfirmField> = {}): FormItem =>
  clearedUnless(
    !isTaxNumberCertain(),
    confirm('tax_number_switch', label, { value: taxAnswer().hasNumber, ...extra }),
  );

const followed = ([0, 1, 2] as const).flatMap(residence => {
  const { hasNumber, reason, country } = taxFields(residence);
  return [hasNumber, reason, country];
});

/** For the step's `onChange`: makes the items follow the answers about every tax residence. */
export function followTax(key: AnswerKey | undefined, form: Form) {
  if (followed.some(each => each === key)) form.refresh();
}

interface TaxWords {
  residence?: Residence;
  /** The label of the number. */
  label: string;
  /** Options of the number's field. It is required by default. */
  number?: Parameters<typeof textItem>[2];
  /** The title of the picker of reasons. */
  reasonTitle?: string;
  /** The section in tracking events; none are sent by default. */
  section?: string;
}

/** The number, or why there is none. */
export function taxAnswerItems({
  residence = 0,
  label,
  number: rules = {},
  reasonTitle = t('oaSelectNoTaxReason'),
  section,
}: TaxWords): FormItem[] {
  const fields = taxFields(residence);
  const { hasNumber, number, reason } = taxAnswer(residence);
  if (hasNumber)
    return [
      textItem(fields.number, label, {
        value: getFormField(fields.number) ?? number,
        required: t('oaPleaseInputTaxNumber'),
        inputFormatters: [plainNumber],
        ...rules,
      }),
    ];
  return [
    picker(
      fields.reason,
      reasonTitle,
      current => {
        if (section) trackEvent(section, '选择没有纳税号原因');
        return showSinglePickerDialog(reasonTitle, noTaxReasonList(), current);
      },
      {
        value: reason,
        optional: true,
        validators: [required(reasonTitle)],
        ...(section && { trackKey: section }),
      },
    ),
    clearedUnless(
      serverOf(reason) === 'other',
      textItem(fields.description, t('oaNoTaxReason2Description'), {
        required: true,
        maxLength: 100,
      }),
    ),
  ];
}

/** For entities that check Australian tax file numbers, by their check digit. */
export function withAustralianCheck(section: string): Omit<TaxWords, 'label'> {
  const message = t('oaTaxNumberTips');
  if (codeOf('tax_country') !== 'AUS') return { section, number: { trackKey: section } };
  return {
    section,
    reasonTitle: t('oaSelectNoTaxReasonAus'),
    number: {
      trackKey: section,
      keyboardType: 'number',
      inputFormatters: [digitsOnly],
      required: t('oaPleaseInputTaxNumberAus'),
      validators: [lengthRange(8, 9, message), valid(isTaxFileNumber, message)],
    },
  };
}

const WEIGHTS = [1, 4, 3, 7, 5, 8, 6, 9, 10];

export function isTaxFileNumber(number: string | null): boolean {
  const sum = WEIGHTS.reduce(
    (sum, weight, place) => sum + weight * Number(number?.[place] ?? 0),
    0,
  );
  return sum > 0 && sum % 11 === 0;
}

/** A row that opens a tax form, once there are enough answers to fill it in. */
export const taxFormRow = (
  form: TaxForm,
  isReady: () => boolean,
  open: () => void,
  message: TextKey = 'oaPleaseInputTaxCode',
): FormItem => linkRow(form, () => (isReady() ? open() : showToast(t(message))));

type TaxForm = 'W-8BEN' | 'CRS';
const pages: Record<TaxForm, [page: string, event: string]> = {
  'W-8BEN': ['OaW8Page', 'W-8BEW'],
  CRS: ['OaCrsPage', 'CRS'],
};

/** The same for a tax form that is a step of its own. */
export function taxPageRow(
  form: TaxForm,
  step: Pick<StackEntry, 'push'>,
  section: string,
  event = pages[form][1],
): FormItem {
  return taxFormRow(form, isTaxAnswered, () => {
    step.push(pages[form][0]);
    trackEvent(section, `税务信息-${event}`);
  });
}
