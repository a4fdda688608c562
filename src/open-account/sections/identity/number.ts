import { t } from '../../../strings/text.ts';
import { textItem } from '../../form/builders.ts';
import { valid } from '../../form/validators.ts';
import type { KeyOf } from '../../model/answers.ts';
import { readMainlandNumber } from '../../model/mainland-number.ts';
import { plainNumber, withoutBlanks } from '../../model/without-blanks.ts';

/** The number of a document, without blanks. Required, and checked with the whole form, by default. */
export const numberItem = (
  key: KeyOf<string>,
  label: string,
  { inputFormatters = [], ...extra }: Parameters<typeof textItem>[2] = {},
) =>
  textItem(key, label, {
    required: true,
    autoValidate: false,
    inputFormatters: [...inputFormatters, plainNumber, withoutBlanks],
    ...extra,
  });

/** Refuses a mainland identity number of the wrong form, or without a real birthday. */
export const mainlandNumber = (label: string) =>
  valid<string | null>(number => readMainlandNumber(number) !== null, t('oaInvalidError', label));
