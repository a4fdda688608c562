import { type TextKey, t } from '../../../strings/text.ts';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { hint, line } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { codeOf } from '../../model/country-rules.ts';
import { getFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { isIbAccount } from '../../model/store-rules.ts';
import { isTaxAnswered, isTaxAsked } from '../../model/tax-answer.ts';
import { addTrack } from '../../model/track.ts';
import {
  taxAnswerItems,
  taxFormEntry,
  taxQuestion,
  withAustralianCheck,
} from '../../sections/tax-number.ts';

const SECTION = '资产信息';
const heading = getMediumTextStyle('B1', 16);

const numberLabels: Record<string, TextKey> = {
  AUS: 'oaPleaseInputTaxNumberAus',
  SGP: 'oaPleaseInputTaxNumberSgp',
  MYS: 'oaPleaseInputTaxNumberMys',
};

/** The tax number or the reason for none, and the two tax forms. */
export const taxItems = (step: FormStepEntry): FormItem[] =>
  shown(
    [isTaxAsked() && session.noSelectCountryPage, taxCountry],
    [isTaxAsked(), () => taxQuestion(t('auTax3'), { titleStyle: heading })],
    [
      isTaxAsked(),
      () =>
        taxAnswerItems({
          label: t(numberLabels[codeOf('tax_country') ?? ''] ?? 'oaPleaseInputTaxNumber'),
          ...withAustralianCheck(SECTION),
        }),
    ],
    [true, () => hint(t('oaTaxInformation'), { titleStyle: heading })],
    [true, () => formEntry('W-8BEN', 'OaW8Page', 'W-8BEW', step)],
    [!isIbAccount(), () => formEntry('CRS', 'OaCrsPage', 'W-CRS', step)],
  );

const taxCountry = () =>
  line(t('oaTaxCountry'), getFormField('tax_country')?.country ?? '', { name: 'tax_country' });

const formEntry = (form: 'W-8BEN' | 'CRS', page: string, event: string, step: FormStepEntry) =>
  taxFormEntry(form, isTaxAnswered, () => {
    step.push(page);
    addTrack(`开户-${SECTION}`, `${SECTION}-税务信息-${event}`);
  });
