import { type KeyOf, type MadeKey, madeKey } from './answers.ts';
import { codeOf } from './country-rules.ts';
import { customerInfo } from './loaded/customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import type { TradeProduct } from './option-values.ts';
import { session } from './session.ts';
import { isSupportTreasury } from './store-rules.ts';

/** A product group with the key of its switch, the first of its permissions. */
export interface ProductGroup extends TradeProduct {
  perm: MadeKey<boolean>;
}

/** The groups that exist for the applicant. One without permissions has no switch. */
const productGroups = (): ProductGroup[] =>
  session.tradeProducts.flatMap(product => {
    const perm = product.perm_fields[0];
    const isRefused = perm === 'digital_currency_perm' && belongsToChina();
    return perm && !isRefused ? [{ ...product, perm: madeKey('permission', perm) }] : [];
  });

const belongsToChina = () => [codeOf('country'), codeOf('live_country')].includes('CHN');

/** The groups that the applicant can switch on and off. */
export const offeredGroups = () =>
  productGroups().filter(({ perm }) => perm !== 'treasury_perm' || isSupportTreasury());

/** Whether the submitted application has a product. */
export const isHeld = (perm: string) => session.isContinueStatus && customerInfo.data[perm] === 1;

/** Groups are on by default. In a submitted application those that it lacks are off. */
export const isGranted = (perm: KeyOf<boolean>) =>
  getFormField(perm) ?? (!session.isContinueStatus || isHeld(perm));

/** The products whose agreements are needed. Bonds count even where they aren't offered. */
export const chosenProducts = (): string =>
  productGroups()
    .filter(({ perm }) => isGranted(perm))
    .flatMap(({ products }) => products)
    .join(',');
