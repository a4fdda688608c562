import { bool, int, list, optional, type Read, record, text } from '../../platform/record.ts';
import { t } from '../../strings/text.ts';

export const ShoppingItem = record({
  limitCount: optional(int()),
  /** The price with a discount, 0 without one. */
  scorePrice: int(0),
  awardId: optional(text()),
  goodID: int(0),
  buyQrImage: optional(text()),
  dailyCount: optional(int()),
  expireDescription: optional(text()),
  isDiscount: optional(bool()),
  price: int(0),
  /** In seconds; below 1 there is no end. */
  endTime: int(0),
  remainCount: int(0),
  name: optional(text()),
  qrImage: optional(text()),
  type: optional(text()),
  image: optional(text()),
  limitType: optional(text()),
  description: optional(text()),
  remainDailyCount: int(0),
  exchangeDesc: optional(text()),
  /** Whether `remainDailyCount` is the stock, not `remainCount`. */
  isDaily: bool(false),
});
export type ShoppingItem = Read<typeof ShoppingItem>;

export const ShoppingType = record({
  goods: list(ShoppingItem, []),
  typeName: optional(text()),
  /** When new stock comes, in seconds; 0 if that is unknown. */
  updateTime: optional(int()),
  updateDesc: optional(text()),
  /** 1 for one gift a row, else two. */
  displayLimit: optional(int()),
});
export type ShoppingType = Read<typeof ShoppingType>;

export const ExchangeResult = record({
  id: optional(int()),
  name: optional(text()),
  isAvatar: optional(bool()),
});
export type ExchangeResult = Read<typeof ExchangeResult>;

export const isDiscounted = ({ scorePrice, price }: ShoppingItem) =>
  scorePrice > 0 && scorePrice < price;
export const currentPrice = (gift: ShoppingItem) =>
  isDiscounted(gift) ? gift.scorePrice : gift.price;

const stock = ({ isDaily, remainDailyCount, remainCount }: ShoppingItem) =>
  isDaily ? remainDailyCount : remainCount;
export const isSoldOut = (gift: ShoppingItem) => stock(gift) < 1;
export const allowedExchange = (gift: ShoppingItem) =>
  !isSoldOut(gift) && (gift.endTime < 1 || Date.now() < gift.endTime * 1000);

export const amountText = (gift: ShoppingItem) =>
  isSoldOut(gift) ? t('scoreMallSoldOutReplenishment') : t('scoreMallRemaining', stock(gift));

/** The last day for redeeming it; empty without an end. */
export function finishText({ endTime }: ShoppingItem): string {
  if (endTime < 1) return '';
  const end = new Date(endTime * 1000);
  const date = t('yearMothDay', end.getFullYear(), end.getMonth() + 1, end.getDate());
  return t('scoreMallExchangeBefore', date);
}
