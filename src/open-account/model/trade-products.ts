import { type KeyOf, type MadeKey, madeKey } from './answers.ts';
import { codeOf } from './country-rules.ts';
import { customerInfo } from './customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import type { TradeProduct } from './option-values.ts';
import { session } from './session.ts';
import { isSupportTreasury } from './store-rules.ts';

/** A group of products with the answer of its switch, the first of its permission fields. */
export interface ProductGroup extends TradeProduct {
  perm: MadeKey<boolean>;
}

/** Those that exist for the applicant. A group without permission fields has no switch and is no answer. */
export const productGroups = (): ProductGroup[] =>
  session.tradeProducts.flatMap(product => {
    const perm = product.perm_fields[0];
    const isRefused = perm === 'digital_currency_perm' && belongsToChina();
    return perm && !isRefused ? [{ ...product, perm: madeKey('permission', perm) }] : [];
  });

const belongsToChina = () => [codeOf('country'), codeOf('live_country')].includes('CHN');

/** Those that the applicant can switch on and off. */
export const offeredGroups = () =>
  productGroups().filter(({ perm }) => perm !== 'treasury_perm' || isSupportTreasury());

/** Whether the application that the server holds has a product. */
export const isHeld = (perm: string) => session.isContinueStatus && customerInfo.data[perm] === 1;

/** Groups are wanted until they are switched off; what a held application has not is off. */
export const isGranted = (perm: KeyOf<boolean>) =>
  getFormField(perm) ?? (!session.isContinueStatus || isHeld(perm));

/** The products whose agreements are asked for; those of bonds also where bonds are not offered. */
export const chosenProducts = (): string =>
  productGroups()
    .filter(({ perm }) => isGranted(perm))
    .flatMap(({ products }) => products)
    .join(',');
