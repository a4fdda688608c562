import { shortBrandName, t } from '../../strings/text.ts';
import { getAge } from './birthday.ts';
import { codeOf } from './country-rules.ts';
import {
  type Entity,
  getEntity,
  isQVAU,
  isQVHK,
  isQVLX,
  isQVNZ,
  isQVSG,
  isTUVO,
} from './license.ts';
import { getFormField, saveFormField } from './oa-model.ts';
import { display, isIb, isStudent, type TradeProduct } from './option-values.ts';
import { session } from './session.ts';

/** Sets the entity of the application. QVLX goes by the short name of the brand. */
export function updateLicense(code: string | null) {
  saveFormField('license', code);
  shortBrandName.value = isQVLX();
}

export function isOpenMarginable(): boolean {
  if (isStudent(getFormField('employment_status')) || isQVAU()) return false;
  if (isQVHK()) return getAge() >= 21 && getAge() <= 65;
  return !isQVSG() || getAge() >= 21;
}

export function isSupportTreasury(): boolean {
  const lives = codeOf('live_country');
  const belongs = [codeOf('country'), codeOf('tax_country')];
  if (belongs.includes('USA')) return false;
  if (isQVSG()) return lives !== 'USA';
  return isQVNZ() && ![lives, ...belongs].includes('NZL');
}

/** The countries whose addresses have a form of their own, by entity. */
const addressTypes: Partial<Record<Entity, string[]>> = {
  QVNZ: ['CHN', 'AUS', 'NZL'],
  QVSG: ['SGP', 'CHN', 'NZL', 'AUS'],
  QVAU: ['AUS'],
  QVTUVO: ['NZL'],
  QVHK: ['CHN', 'HKG'],
};

/** Chooses the form of the home address. */
export function updateAddressType() {
  const lives = codeOf('live_country') ?? '';
  const own = addressTypes[getEntity() ?? 'QVLX'];
  if (isQVLX()) saveFormField('home_address_type', 'SIMPLE2');
  else if (own) saveFormField('home_address_type', own.includes(lives) ? lives : 'COMMON');
}

const KNOWN_PERMS = ['stk_perm', 'opt_perm', 'fut_perm', 'treasury_perm'];

/** Adds bonds before the first group that isn't known here. Only QVSG and QVNZ offer them. */
export function ensureBondPerm(products: TradeProduct[] | null): TradeProduct[] {
  if (!products?.length) return [];
  const place = products.findIndex(
    ({ perm_fields }) => !KNOWN_PERMS.includes(perm_fields[0] ?? ''),
  );
  if (place < 0 || !(isQVSG() || isQVNZ())) return products;
  const perm_fields = ['treasury_perm'];
  const bonds = { name: t('bond'), perm_fields, products: ['treasury'], is_disable: false };
  return [...products.slice(0, place), bonds, ...products.slice(place)];
}

const isHomeElsewhere = () => getFormField('chinese_home_address_no_same_id_card') === true;
export const getChineseHomeAddress = () =>
  display(getFormField(isHomeElsewhere() ? 'chinese_home_address1' : 'chinese_home_address'));
export const getChineseHomeAddressDetail = () =>
  getFormField(`chinese_home_address_detail${isHomeElsewhere() ? '1' : ''}`);

/** The applicant chooses between a "bs" and an "ib" account. */
export const hasAccountChoice = () =>
  session.openAccountTypes.length > 1 && session.openAccountTypes.some(isIb);

/** "ib" accounts have more questions than the usual "bs" accounts. */
export const isIbAccount = () => getFormField('open_account_type') === 'ib';

/** QVTUVO offers options to applicants with this many years of experience. */
export const mayTradeOptions = () =>
  [11, 12].includes(Number(getFormField('stk_trade_year')?.server));

/** Margin where it is allowed, unless the applicant has chosen. "ib" accounts have no choice. */
export function initAccountCapability() {
  if (isIbAccount()) saveFormField('account_capability', ibCapability());
  else if (!isOpenMarginable()) saveFormField('account_capability', 'CASH');
  else if (!getFormField('account_capability'))
    saveFormField('account_capability', isTUVO() ? 'CASH' : 'MARGIN');
}

function ibCapability() {
  const age = getAge();
  const isCash = (age >= 18 && age <= 21) || (age >= 65 && age <= 74);
  return isCash || isStudent(getFormField('employment_status')) ? 'CASH' : 'MARGIN';
}
