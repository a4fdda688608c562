import { signal } from '@preact/signals';
import { configuration } from '../../common/common-model.ts';
import { isRefusal, isTokenRefused, type Result } from '../../common/result.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { inTime } from '../../platform/in-time.ts';
import { int, type Read, record, text } from '../../platform/record.ts';
import { currentPrice, type ExchangeResult, type ShoppingItem } from '../data/gift.ts';
import type { ScoreHistory, ScoreHistoryItem } from '../data/history.ts';
import { getUseRecords, postShoppingExchange } from '../data/service.ts';

const Redemption = record({
  name: text(''),
  price: int(),
  /** When it was sent, and once its line is dead, when that was found out. */
  openSince: int(),
  /** The newest time in the list of spent coins before it, and how many entries of then look like it. */
  newest: int(),
  alike: int(),
});
export type Redemption = Read<typeof Redemption>;

/** So long the mall may still carry out a redemption that nobody hears of any more. */
export const LATE_MS = 90_000;

/** From the confirmation to the answer: one gift at a time, whatever becomes of its page. */
export const redeeming = signal(false);
/** The redemption whose outcome is unknown. It is also stored: the page may go before the answer comes. */
export const openRedemption = signal<Redemption | null>(null);

const storeKey = () => `score_mall_open_redemption_${configuration.value?.uuid ?? ''}`;
const store = (redemption: Redemption | null) =>
  inTime(db.setString(storeKey(), redemption && JSON.stringify(redemption))).catch(reportError);

/** Finds what another page has left open, an earlier one or one that the host shows beside this. */
export async function recallRedemption() {
  try {
    const stored = await inTime(db.getLatestString(storeKey()));
    // what is on its way from here is stored, too
    if (!stored || redeeming.value || openRedemption.value) return;
    openRedemption.value = Redemption(JSON.parse(stored));
  } catch (error) {
    reportError(error);
  }
}

/** How many entries of the list may stand for this redemption. */
export function countAlike(
  records: readonly ScoreHistoryItem[],
  { name, price, newest }: Pick<Redemption, 'name' | 'price' | 'newest'>,
): number {
  return records.filter(
    ({ ts, score, reason }) =>
      ts >= newest && (Math.abs(score) === price || (name !== '' && reason?.includes(name))),
  ).length;
}

/**
 * Sends it once, with the list of spent coins as it was before: without that nobody could tell later
 * whether it was carried out. After an answer that leaves this open, `openRedemption` holds it.
 */
export async function sendRedemption(
  gift: ShoppingItem,
  spentBefore: Promise<Result<ScoreHistory>>,
): Promise<Result<ExchangeResult>> {
  redeeming.value = true;
  const before = await spentBefore;
  const answer = before.isSuccess
    ? await send(gift, before.data?.records ?? [])
    : { ...before, data: null };
  redeeming.value = false;
  return answer;
}

async function send(gift: ShoppingItem, spent: readonly ScoreHistoryItem[]) {
  const redemption = {
    name: gift.name ?? '',
    price: currentPrice(gift),
    newest: Math.max(0, ...spent.map(({ ts }) => ts)),
  };
  const sent = { ...redemption, alike: countAlike(spent, redemption), openSince: Date.now() };
  await store(sent);
  const answer = await postShoppingExchange(gift.goodID);
  const isOpen = !answer.isSuccess && !isRefusal(answer) && !isTokenRefused(answer);
  // a phone that slept meanwhile may have sent it only now
  openRedemption.value = isOpen ? { ...sent, openSince: Date.now() } : null;
  store(openRedemption.value);
  return answer;
}

/**
 * Looks for the open redemption among the spent coins. "free" when another may begin; "made" is told to
 * one caller only.
 */
export async function settleRedemption(): Promise<'free' | 'made' | 'open'> {
  const open = openRedemption.value;
  if (!open) return 'free';
  // asked before the list: what is missing there may have been carried out a moment later
  const age = Math.abs(Date.now() - open.openSince);
  const { isSuccess, data } = await getUseRecords(1);
  if (!isSuccess || openRedemption.value !== open) return 'open';
  const isMade = countAlike(data?.records ?? [], open) > open.alike;
  if (!isMade && age < LATE_MS) return 'open';
  openRedemption.value = null;
  store(null);
  return isMade ? 'made' : 'free';
}
