/*
 * Defines the investment step, which takes one of two shapes. For QVTUVO it is a list of rows
 * about years of experience, and picking one stores the answers and moves on. For the others it
 * loads the products, prepares the permissions and the experience, and shows them below the choice
 * between cash and margin. There the user continues with the button, which also records the kind
 * of account.
 */
import { type TextKey, t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { linkRow, subtitle, title, warning } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { isMargin } from '../../model/account-capability.ts';
import { isIbAccount } from '../../model/account-type.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { isTUVO } from '../../model/license.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { option } from '../../model/option-values.ts';
import { trackEvent } from '../../model/track.ts';
import { accountTypeItem } from '../../sections/finance/cash-or-margin.ts';
import {
  followAccountType,
  loadTradeProducts,
  prepareTradeProducts,
  tradeProductItems,
} from '../../sections/finance/product-items.ts';
import { experienceItems, experienceKeys, prepareExperiences } from './invest-experience.ts';

const SECTION = '投资信息';

/** The kind of account, the products, and the experience with them. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: `${SECTION}--` },

  loads: loadTradeProducts,

  // QVTUVO shows neither products nor their experience, so nothing is stored for them.
  prepare() {
    if (isTUVO()) return;
    prepareTradeProducts();
    prepareExperiences();
  },

  // An "ib" account sees neither the choice between cash and margin nor the warning about cash
  // accounts. The warning needs an account that is not margin and not "ib".
  form: step =>
    isTUVO()
      ? {
          title: title(t('oaCarInvestExp'), {
            subtitle: `${t('tuvoInvestmentExperience10')}\n${t('tuvoInvestmentExperience11')}`,
          }),
          main: yearsOfExperience.map(row => yearsRow(row, step)),
        }
      : {
          title: title(t('oaInvestInfo'), {
            narrow: true,
            subtitle: isQVNZCountryChina() ? t('oaInvestInfoTipsCn') : null,
          }),
          main: shown([!isIbAccount(), () => accountTypeItem(FormPadding.cardItem)]),
          items: [
            subtitle(t('oaTradeTypes'), { padding: '20px 20px 10px' }),
            ...shown([
              !isMargin() && !isIbAccount(),
              () => warning(t('oaCashCanNot', t('oaOptions'), t('oaFutures'))),
            ]),
            ...tradeProductItems({ more: experienceItems }),
          ],
        },
  refreshOn: [
    'stk_perm',
    'opt_perm',
    'fut_perm',
    'enhance_perm',
    'treasury_perm',
    ...experienceKeys,
  ],
  onChange: followAccountType,

  // The QVTUVO rows call next themselves, so a button would be a second way on without an answer.
  hasNext: () => !isTUVO(),
  // Never holds the user back, since it always returns true. It runs for the record, and reads the
  // kind at that moment so that the last choice is the one reported.
  check() {
    const kind = isMargin() ? '保证金账户' : '现金账户';
    trackEvent(SECTION, `选择${kind}`);
    return true;
  },
  next: step => step.next(),
});

/** QVTUVO asks a single question, whose answer leads on at once. */
const yearsOfExperience: [text: TextKey, capability: 'CASH' | 'MARGIN', code: number][] = [
  ['tuvoInvestmentExperience3', 'MARGIN', 10],
  ['tuvoInvestmentExperience4', 'MARGIN', 11],
  ['tuvoInvestmentExperience5', 'MARGIN', 12],
  ['tuvoInvestmentExperience6', 'CASH', 13],
];

/**
 * The last row, for example, stores CASH, the code 13 and the click number 13 - 9 = 4, so the
 * codes 10 to 13 give 1 to 4. A new row has to keep its code above 9 for the number to stay
 * positive.
 */
const yearsRow = ([text, account, code]: (typeof yearsOfExperience)[number], step: FormStepEntry) =>
  linkRow(t(text), () => {
    saveFormField('account_capability', account);
    saveFormField('stk_trade_year', option(t(text), code));
    saveFormField('oa_form_investment_click', code - 9);
    trackEvent(SECTION, '投资年限点击');
    // All answers are stored before this point, and returning the result lets the caller wait for
    // the move.
    return step.next();
  });
