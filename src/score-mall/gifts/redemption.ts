import { signal } from '@preact/signals';
import { configuration } from '../../common/common-model.ts';
import { isRefusal, isTokenRefused, type Result } from '../../common/result.ts';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import * as db from '../../platform/db-plugin.ts';
import { inTime } from '../../platform/in-time.ts';
import { bool, int, optional, type Read, record, text } from '../../platform/record.ts';
import { currentPrice, ExchangeResult, type ShoppingItem } from '../data/gift.ts';
import type { ScoreHistory, ScoreHistoryItem } from '../data/history.ts';
import { getUseRecords, postShoppingExchange } from '../data/service.ts';

/** The mall's answer, as far as it is told. */
const Answer = record({
  isSuccess: bool(false),
  code: optional(int()),
  message: optional(text()),
  data: optional(ExchangeResult),
});

const Redemption = record({
  name: text(''),
  price: int(),
  /** When it was sent, and once its line is dead, when that was found out. */
  openSince: int(),
  /** The newest time in the list of spent coins before it, and how many entries of then look like it. */
  newest: int(),
  alike: int(),
  /** Null while it is unknown whether the mall has carried it out. */
  answer: optional(Answer),
});
export type Redemption = Read<typeof Redemption>;

/** So long the mall may still carry out a redemption that nobody hears of any more. */
export const LATE_MS = 90_000;

/** From the confirmation to the answer: one gift at a time, whatever becomes of its page. */
export const redeeming = signal(false);
/** The redemption whose outcome is unknown. */
export const pendingRedemption = signal<Redemption | null>(null);

/**
 * The last redemption is stored from before it is sent until the member has read how it ended: the system may end a
 * page at any time, and who has read nothing would pay again.
 */
const storeKey = () => `score_mall_open_redemption_${configuration.value?.uuid ?? ''}`;
const store = (redemption: Redemption | null) =>
  inTime(db.setString(storeKey(), redemption && JSON.stringify(redemption))).catch(reportError);

/** What another page has left, an earlier one or one that the host shows beside this. */
async function recall(): Promise<Redemption | null> {
  try {
    const stored = await inTime(db.getLatestString(storeKey()));
    // what is on its way from here is stored, too
    return stored && !redeeming.value ? Redemption(JSON.parse(stored)) : null;
  } catch (error) {
    reportError(error);
    return null;
  }
}

/** The member has read how it ended. */
export async function forgetRedemption({ openSince }: Redemption) {
  if ((await recall())?.openSince === openSince) store(null);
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
 * whether it was carried out. After an answer that leaves this open, it is the pending one.
 */
export async function sendRedemption(
  gift: ShoppingItem,
  spentBefore: Promise<Result<ScoreHistory>>,
): Promise<Redemption> {
  redeeming.value = true;
  const before = await spentBefore;
  const spent = before.data?.records ?? [];
  const wanted = {
    name: gift.name ?? '',
    price: currentPrice(gift),
    newest: Math.max(0, ...spent.map(({ ts }) => ts)),
  };
  const alike = countAlike(spent, wanted);
  const redemption = { ...wanted, alike, openSince: Date.now(), answer: null };
  const sent = before.isSuccess
    ? await send(gift.goodID, redemption)
    : { ...redemption, answer: Answer({ ...before, data: null }) };
  redeeming.value = false;
  return sent;
}

async function send(goodID: number, redemption: Redemption): Promise<Redemption> {
  await store(redemption);
  const answer = await postShoppingExchange(goodID);
  const isKnown = answer.isSuccess || isRefusal(answer) || isTokenRefused(answer);
  // a phone that slept meanwhile may have sent it only now
  const sent = { ...redemption, openSince: Date.now(), answer: isKnown ? Answer(answer) : null };
  pendingRedemption.value = isKnown ? null : sent;
  store(sent);
  return sent;
}

/**
 * Looks for the pending redemption among the spent coins, also for one that another page has left. Gives the one
 * that has ended and still has to be told.
 */
export async function settleRedemption(): Promise<Redemption | null> {
  const last = pendingRedemption.value ?? (await recall());
  if (!last || last.answer) return last;
  pendingRedemption.value = last;
  // asked before the list: what is missing there may have been carried out a moment later
  const age = Math.abs(Date.now() - last.openSince);
  const { isSuccess, data } = await getUseRecords(1);
  if (!isSuccess || pendingRedemption.value !== last) return null;
  const isMade = countAlike(data?.records ?? [], last) > last.alike;
  if (!isMade && age < LATE_MS) return null;
  const ended = { ...last, answer: Answer({ isSuccess: isMade }) };
  pendingRedemption.value = null;
  store(ended);
  return ended;
}
