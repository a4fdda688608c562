import { type TextKey, t } from '../../../strings/text.ts';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { hint, line } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getMediumTextStyle } from '../../form/text-styles.ts';
import { codeOf, isFourCountryChina } from '../../model/country-rules.ts';
import { isFromMyInfo } from '../../model/identity-rules.ts';
import { isQVSG } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { isStudent, noJob } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { isIbAccount } from '../../model/store-rules.ts';
import { addTrack } from '../../model/track.ts';
import {
  hasTaxNumber,
  isTaxAnswered,
  noTaxReasonItems,
  presumeIdentityNumber,
  presumeNoTaxNumber,
  taxFormEntry,
  taxNumberItem,
  taxQuestionItem,
} from '../../sections/tax-number.ts';

const SECTION = '资产信息';
const heading = getMediumTextStyle('B1', 16);

/** Not of mainland Chinese, nor where the national e-ID has told it. */
const shouldShowTaxNumber = () => !isFromMyInfo() && !isFourCountryChina();

/** Countries that give out no tax numbers. */
const WITHOUT_NUMBERS = ['ARE', 'SAU', 'BRN'];

/** In Singapore much is known already. */
export function prepareTax() {
  if (!isQVSG() || !shouldShowTaxNumber()) return;
  const status = getFormField('employment_status');
  const lives = codeOf('live_country') ?? '';
  if (WITHOUT_NUMBERS.includes(lives) || noJob(status) || isStudent(status)) presumeNoTaxNumber();
  else if (lives === 'SGP') presumeIdentityNumber();
}

const numberLabels: Record<string, TextKey> = {
  AUS: 'oaPleaseInputTaxNumberAus',
  SGP: 'oaPleaseInputTaxNumberSgp',
  MYS: 'oaPleaseInputTaxNumberMys',
};

/** The tax number or the reason for none, and the two tax forms. */
export const taxItems = (step: FormStepEntry): FormItem[] => [
  ...(shouldShowTaxNumber() ? numberItems() : []),
  hint(t('oaTaxInformation'), { titleStyle: heading }),
  formEntry('W-8BEN', 'OaW8Page', 'W-8BEW', step),
  ...(isIbAccount() ? [] : [formEntry('CRS', 'OaCrsPage', 'W-CRS', step)]),
];

const numberItems = () =>
  shown(
    [
      session.noSelectCountryPage,
      () =>
        line(t('oaTaxCountry'), getFormField('tax_country')?.country ?? '', {
          name: 'tax_country',
        }),
    ],
    [true, () => taxQuestionItem(t('auTax3'), { titleStyle: heading })],
    [
      hasTaxNumber(),
      () =>
        taxNumberItem(t(numberLabels[codeOf('tax_country') ?? ''] ?? 'oaPleaseInputTaxNumber'), {
          trackKey: SECTION,
        }),
    ],
    [!hasTaxNumber(), () => noTaxReasonItems({ section: SECTION })],
  );

const formEntry = (form: 'W-8BEN' | 'CRS', page: string, event: string, step: FormStepEntry) =>
  taxFormEntry(
    form,
    () => !shouldShowTaxNumber() || isTaxAnswered(),
    () => {
      step.push(page);
      addTrack(`开户-${SECTION}`, `${SECTION}-税务信息-${event}`);
    },
  );
