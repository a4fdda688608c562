/*
 * Builds the questions about the chosen identity document, with documentItems as the entry point
 * for the full set. Titles, checks and the choice of items are worked out from the stored answers
 * at each call, so the list has to be built again when the document type or the issuing country
 * changes. The number fields share numberItem, which makes them required by default.
 */
import { t } from '../../../strings/text.ts';
import { asked } from '../../form/asked.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { valid } from '../../form/validators.ts';
import { codeOf } from '../../model/country-rules.ts';
import { hasIdExpiredDate, isMainlandCard } from '../../model/identity-rules.ts';
import { getFormField } from '../../model/oa-model.ts';
import { display, isDriver, isPassport } from '../../model/option-values.ts';
import type { SectionStep } from '../section-step.ts';
import { australianLicence } from './australian-licence.tsx';
import { documentDates } from './document-dates.ts';
import { mainlandNumber, numberItem } from './number.ts';
import { recognisedText } from './recognised.ts';

/**
 * An empty string stands for no chosen type, so the checks below get a string in either case.
 */
const idType = () => getFormField('oversea1_id_type_model')?.id_type ?? '';

/** Number, state of issue, version and expiry date, as far as the chosen document has them. */
export function documentItems(step: SectionStep): FormItem[] {
  return [
    documentNumber(step),
    ...australianLicence(step),
    ...asked(licenceVersion()),
    ...shown([hasIdExpiredDate(), documentDates]),
    ...asked(secondNumber(display(getFormField('oversea1_id_type_model2')))),
  ];
}

function numberTitle(): string {
  if (isDriver(idType())) return t('oaDocumentNumberDriver');
  return t(isPassport(idType()) ? 'oaDocumentNumberPassport' : 'oaDocumentNumber');
}

/** The form is checked for New Zealand's driving licences and mainland identity cards. */
export function documentNumber(step: SectionStep): FormItem {
  const title = numberTitle();
  // Both conditions must hold; for another country's licence the pattern is left out. With it,
  // 'AB123456' passes and 'AB12345' is refused.
  const isNewZealands = isDriver(idType()) && codeOf('oversea1_issue_country') === 'NZL';
  return numberItem('oversea1_id_number', title, {
    keyboardType: 'visiblePassword',
    upperCase: true,
    validators: [
      ...(isNewZealands
        ? [matches(/^[A-Za-z]{2}[0-9]{6}$/, t('correctFormatDrivingLicence'))]
        : []),
      ...(isMainlandCard() ? [mainlandNumber(title)] : []),
    ],
    ...recognisedText('id_no', title, step),
  });
}

/**
 * A null value is tested as empty text, which both patterns used here refuse.
 */
const matches = (pattern: RegExp, message: string) =>
  valid<string | null>(text => pattern.test(text ?? ''), message);

const licenceVersion = () =>
  numberItem('oversea1_id_version', t('oaIdVersion'), {
    keyboardType: 'visiblePassword',
    required: t('oaPleaseInputIdVersion'),
    validators: [matches(/^[0-9]{3}$/, t('drivingLicenceVerNumber'))],
  });

/**
 * chineseInCanada uses it too, with the passport title; in documentItems the title is the text of
 * the second document type.
 */
export const secondNumber = (name: string) =>
  numberItem('oversea1_id_number2', name, { keyboardType: 'multiline' });
