import { t } from '../../../strings/text.ts';
import { asked } from '../../form/asked.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { session } from '../../model/session.ts';
import { canadianAddress } from '../address/plain.ts';
import type { SectionStep } from '../section-step.ts';
import { secondNumber } from './document.ts';
import { cardNumber, correction } from './mainland-card.ts';

/** For Chinese who live in Canada: identity card, passport and Canadian address. */
export const chineseInCanada = (step: SectionStep): FormItem[] =>
  shown(
    [true, cardNumber],
    [!session.enableModified, () => correction(step)],
    [true, () => asked(secondNumber(t('chnPassport')))],
    [true, canadianAddress],
  );
