/*
 * Builds the form rows about tax: the country, the question and answer about the number, a hint
 * and the rows for the tax form pages. Each entry pairs a condition with a function that builds
 * its rows, so the order of the entries is the order on the page.
 */
import { type TextKey, t } from '../../../strings/text.ts';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { hint, line } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { subtitleTextStyle } from '../../form/text-styles.ts';
import { isIbAccount } from '../../model/account-type.ts';
import { codeOf } from '../../model/country-rules.ts';
import { getFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { isTaxAsked } from '../../model/tax-answer.ts';
import {
  taxAnswerItems,
  taxPageRow,
  taxQuestion,
  withAustralianCheck,
} from '../../sections/tax/tax-number.ts';

/**
 * One value for the Australian check and both form rows, so that they name the same section.
 */
const SECTION = '资产信息';

/**
 * Countries with a label of their own; NZL, or no country yet, falls back to
 * oaPleaseInputTaxNumber.
 */
const numberLabels: Record<string, TextKey> = {
  AUS: 'oaPleaseInputTaxNumberAus',
  SGP: 'oaPleaseInputTaxNumberSgp',
  MYS: 'oaPleaseInputTaxNumberMys',
};

/** The tax number or why there is none, and the two tax forms. */
export const taxItems = (step: FormStepEntry): FormItem[] =>
  shown(
    [isTaxAsked() && session.noSelectCountryPage, taxCountry],
    [
      isTaxAsked(),
      () => taxQuestion(step.state.form, t('auTax3'), { titleStyle: subtitleTextStyle }),
    ],
    [
      isTaxAsked(),
      () =>
        taxAnswerItems({
          label: t(numberLabels[codeOf('tax_country') ?? ''] ?? 'oaPleaseInputTaxNumber'),
          ...withAustralianCheck(SECTION),
        }),
    ],
    [true, () => hint(t('oaTaxInformation'), { titleStyle: subtitleTextStyle })],
    [true, () => taxPageRow('W-8BEN', step, SECTION)],
    [!isIbAccount(), () => taxPageRow('CRS', step, SECTION, 'W-CRS')],
  );

/**
 * The text is empty while no tax country is stored.
 */
const taxCountry = () =>
  line(t('oaTaxCountry'), getFormField('tax_country')?.country ?? '', { name: 'tax_country' });
