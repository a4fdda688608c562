import { t } from '../../../strings/text.ts';
import type { Validator } from '../../form/validators.ts';
import { isMargin } from '../../model/account-capability.ts';
import { isIbAccount } from '../../model/account-type.ts';
import { getAge } from '../../model/birthday.ts';
import { type Entity, ofEntity } from '../../model/license.ts';
import { display, type FormDataString, isStudent } from '../../model/option-values.ts';
import { amountQuestion, SPECULATION, TRADING_PROFITS } from '../../model/options/asset-options.ts';
import { type Amount, getAnswer } from '../../model/questions.ts';
import { isTraded } from '../../model/trade-products.ts';
import { usualBand } from '../../sections/finance/amount-band.ts';

/** Validates a band by the applicant's age and the other answers. */
type BandRule = Validator<FormDataString | null>;

const bandOf = (band: FormDataString | null) => Number(band?.server);
const netAsset = () => getAnswer('net_asset');

const tradesDerivatives = () => isMargin() && (isTraded('opt_perm') || isTraded('fut_perm'));

/** For derivatives the least band rises with the age. */
const leastBand = () => (getAge() < 21 ? 0 : usualBand());

const enoughLiquid: BandRule = band => {
  const bands = amountQuestion('net_current_asset').bands();
  if (!tradesDerivatives())
    return bandOf(band) < 1 ? t('oaAssetInfoNetCurrentAssetLeast2', display(bands[1])) : null;
  const least = leastBand();
  return bandOf(band) < least ? t('oaAssetInfoNetCurrentAssetLeast', display(bands[least])) : null;
};

const enoughIncome: BandRule = band => {
  const bands = amountQuestion('net_annual_income').bands();
  if (tradesDerivatives()) {
    const least = getAge() > 50 ? 0 : leastBand();
    return bandOf(band) < least
      ? t('oaAssetInfoNetCurrentAssetLeast', display(bands[least]))
      : null;
  }
  const student = isStudent(getAnswer('employment_status'));
  if (student ? bandOf(band) === 0 : bandOf(band) >= 1) return null;
  return t('oaAssetInfoNetAnnualIncomeStudent', display(bands[student ? 0 : 1]));
};

/** The least band of net assets for each band of expected deposits. */
const NEEDED_FOR_DEPOSIT = [0, 1, 1, 2, 4, 4, 5, 6, 7];

const notAboveNetAssets: BandRule = band =>
  netAsset() && bandOf(netAsset()) < (NEEDED_FOR_DEPOSIT[bandOf(band)] ?? 0)
    ? t('oaAssetInfoExpectedDepositLessNet')
    : null;

type BandRules = { readonly [A in Amount]?: BandRule };
const all: BandRules = {
  net_current_asset: enoughLiquid,
  net_annual_income: enoughIncome,
  expected_deposit: notAboveNetAssets,
};

/** What each entity checks. QVAU and QVLX ask for the amounts on pages of their own. */
const bandRules: Record<Entity, BandRules> = {
  QVNZ: all,
  QVTUVO: { net_current_asset: enoughLiquid },
  QVAU: {},
  QVSG: {},
  QVLX: {},
  QVHK: all,
};
export const bandRule = (amount: Amount) => ofEntity(bandRules)[amount];

/** An "ib" margin account with two objectives needs speculation and trading profits. */
export const fitsMargin: Validator<readonly number[] | null> = targets =>
  isIbAccount() &&
  isMargin() &&
  targets?.length === 2 &&
  !(targets.includes(SPECULATION) && targets.includes(TRADING_PROFITS))
    ? t('oaInvestTargetError')
    : null;
