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

/** What is kept of the mall's answer. */
const Answer = record({
  isSuccess: bool(false),
  code: optional(int()),
  message: optional(text()),
  data: optional(ExchangeResult),
});

const Redemption = record({
  name: text(''),
  price: int(),
  /** When it was sent; later, when its request ended. */
  openSince: int(),
  /** The time of the newest entry in the list of spent coins before it was sent. */
  newest: int(),
  /** How many entries of that time already looked like it. */
  alike: int(),
  /** Null while it is unknown whether the mall has carried it out. */
  answer: optional(Answer),
});
export type Redemption = Read<typeof Redemption>;

/** How long after the end of its request the mall may still carry out a redemption. */
const LATE_MS = 90_000;

/** Whether a redemption is being sent: one at a time, even if its page has been left. */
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

/** The redemption that an earlier page has stored, or one that the host shows beside this. */
async function recall(): Promise<Redemption | null> {
  try {
    const stored = await inTime(db.getLatestString(storeKey()));
    // while one is being sent from here, it is the stored one
    return stored && !redeeming.value ? Redemption(JSON.parse(stored)) : null;
  } catch (error) {
    reportError(error);
    return null;
  }
}

/** To be called once the member has read how it ended. */
export async function forgetRedemption({ openSince }: Redemption) {
  if ((await recall())?.openSince === openSince) store(null);
}

/** Counts the entries that may be this redemption, by price or name. */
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
 * Sends a redemption once, unless its price has changed or can't be checked. It needs the list of spent coins from
 * before, too: only a comparison with a later list can tell whether it was carried out, if the answer doesn't.
 */
export async function sendRedemption(
  gift: ShoppingItem,
  spentBefore: Promise<Result<ScoreHistory>>,
  checkPrice: () => Promise<Result<unknown>>,
): Promise<Redemption> {
  redeeming.value = true;
  const before = await spentBefore;
  // last, since a price that was right before a long wait may have changed
  const check = before.isSuccess ? await checkPrice() : before;
  const spent = before.data?.records ?? [];
  const wanted = {
    name: gift.name ?? '',
    price: currentPrice(gift),
    newest: Math.max(0, ...spent.map(({ ts }) => ts)),
  };
  const alike = countAlike(spent, wanted);
  const redemption = { ...wanted, alike, openSince: Date.now(), answer: null };
  const sent = check.isSuccess
    ? await send(gift.goodID, redemption)
    : { ...redemption, answer: Answer({ ...check, data: null }) };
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
 * Looks for the pending redemption among the spent coins, also for one of another page. Returns the last redemption
 * if it has ended and the member has not read how.
 */
export async function settleRedemption(): Promise<Redemption | null> {
  const last = pendingRedemption.value ?? (await recall());
  if (!last || last.answer) return last;
  pendingRedemption.value = last;
  // measured before the request: what its answer lacks may have been carried out a moment later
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
