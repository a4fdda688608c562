import { signal } from '@preact/signals';
import { configuration } from '../../common/common-model.ts';
import type { Result } from '../../common/http-service.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { int, type Read, record, text } from '../../platform/record.ts';
import { currentPrice, type ExchangeResult, type ShoppingItem } from '../data/gift.ts';
import type { ScoreHistory, ScoreHistoryItem } from '../data/history.ts';
import { getUseRecords, postShoppingExchange } from '../data/service.ts';

const Redemption = record({
  name: text(''),
  price: int(),
  sentAt: int(),
  /** The newest time in the list of spent coins before it, and how many entries of then look like it. */
  newest: int(),
  alike: int(),
});
export type Redemption = Read<typeof Redemption>;

/** So long after it was sent the mall may still carry out a redemption that nobody hears of any more. */
export const LATE_MS = 90_000;

/** From the confirmation to the answer: one gift at a time, whatever becomes of its page. */
export const redeeming = signal(false);
/** The redemption whose outcome is unknown. It is also stored: the page may go before the answer comes. */
export const openRedemption = signal<Redemption | null>(null);

const storeKey = () => `score_mall_open_redemption_${configuration.value?.uuid ?? ''}`;
const store = (redemption: Redemption | null) =>
  db.setString(storeKey(), redemption && JSON.stringify(redemption)).catch(reportError);

let recalled = { key: '', done: Promise.resolve() };

/** Finds, once for each user, what an earlier page left open. */
export function recallRedemption(): Promise<void> {
  const key = storeKey();
  if (recalled.key !== key) recalled = { key, done: recall(key).catch(reportError) };
  return recalled.done;
}

async function recall(key: string) {
  openRedemption.value = null;
  const stored = await db.getString(key);
  if (stored) openRedemption.value = Redemption(JSON.parse(stored));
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

/** Only the mall itself can refuse; what went wrong before or behind it tells nothing. */
export const isRefusal = ({ isSuccess, code, isFromGateway }: Result<unknown>) =>
  !isSuccess && !isFromGateway && code !== null && code > 0 && (code < 500 || code > 599);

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
  const sent = { ...redemption, alike: countAlike(spent, redemption), sentAt: Date.now() };
  await store(sent);
  const answer = await postShoppingExchange.quiet(gift.goodID);
  if (answer.isSuccess || isRefusal(answer)) store(null);
  else openRedemption.value = sent;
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
  const age = Date.now() - open.sentAt;
  const { isSuccess, data } = await getUseRecords.quiet(1);
  if (!isSuccess || openRedemption.value !== open) return 'open';
  const isMade = countAlike(data?.records ?? [], open) > open.alike;
  if (!isMade && age >= 0 && age < LATE_MS) return 'open';
  openRedemption.value = null;
  store(null);
  return isMade ? 'made' : 'free';
}
