import { t } from '../../strings/text.ts';
import { type KeyOf, type MadeKey, madeKey } from './answers.ts';
import { codeOf } from './country-rules.ts';
import { type Entity, ofEntity } from './license.ts';
import { customerInfo } from './loaded/customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import type { TradeProduct } from './option-values.ts';
import { asks, getAnswer } from './questions.ts';
import { session } from './session.ts';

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
export const wasAppliedFor = (perm: string) =>
  session.isContinueStatus && customerInfo.data[perm] === 1;

/**
 * Whether the applicant wants a product group. Groups are on by default; in a submitted application those that it
 * lacks are off. Entities that don't ask for products open accounts for stocks, and for options only after a "yes".
 */
export function isGranted(perm: KeyOf<boolean>): boolean {
  if (!asks('products'))
    return perm === 'stk_perm' || (perm === 'opt_perm' && getAnswer(perm) === true);
  return getFormField(perm) ?? (!session.isContinueStatus || wasAppliedFor(perm));
}

/** Whether the account is for a product. The server's list of groups counts only where it is shown. */
export const isTraded = (wanted: KeyOf<boolean>) =>
  isGranted(wanted) && (!asks('products') || offeredGroups().some(({ perm }) => perm === wanted));

const COMPLEX = ['opt_perm', 'fut_perm'] as const;

/**
 * What the applicant has traded, as positions in Singapore's account review: funds, and options and futures
 * if the account is for them. Stored only once the applicant changes it, so it follows the switches until then.
 */
export const tradedProducts = (): readonly number[] =>
  getFormField('regulatory_car_a') ?? [
    0,
    ...COMPLEX.flatMap((perm, place) => (isTraded(perm) ? [place + 1] : [])),
  ];

/** The products whose agreements are needed. Bonds count even where they aren't offered. */
export const chosenProducts = (): string =>
  productGroups()
    .filter(({ perm }) => isGranted(perm))
    .flatMap(({ products }) => products)
    .join(',');

/** Who may trade bonds, by residence, nationality and tax residence; null if the entity offers none. */
const offersBonds: Record<Entity, ((...countries: (string | null)[]) => boolean) | null> = {
  QVNZ: (...countries) => !countries.includes('NZL'),
  QVTUVO: null,
  QVAU: null,
  QVSG: lives => lives !== 'USA',
  QVLX: null,
  QVHK: null,
};

/** Whether the applicant may trade bonds. */
export function isSupportTreasury(): boolean {
  const belongs = [codeOf('country'), codeOf('tax_country')];
  if (belongs.includes('USA')) return false;
  return ofEntity(offersBonds)?.(codeOf('live_country'), ...belongs) ?? false;
}

const KNOWN_PERMS = ['stk_perm', 'opt_perm', 'fut_perm', 'treasury_perm'];

/** Adds bonds, if the entity offers them, before the first group that isn't known here. */
export function ensureBondPerm(products: TradeProduct[] | null): TradeProduct[] {
  if (!products?.length) return [];
  const place = products.findIndex(
    ({ perm_fields }) => !KNOWN_PERMS.includes(perm_fields[0] ?? ''),
  );
  if (place < 0 || !ofEntity(offersBonds)) return products;
  const perm_fields = ['treasury_perm'];
  const bonds = { name: t('bond'), perm_fields, products: ['treasury'], is_disable: false };
  return [...products.slice(0, place), bonds, ...products.slice(place)];
}
