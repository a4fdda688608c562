/*
 * Answers the requests of a shop where coins are earned by tasks and spent on gifts. A request
 * passes through `operation`, which finds the session's own mall, runs the handler on it, wraps
 * the result in an envelope and picks the language last. Handlers change the mall in place, so a
 * check-in or a purchase shows in later answers of the same session. Coins move through `earn`,
 * which keeps the balance and the two histories in step. The activity list at the end has an
 * envelope of its own and touches no mall.
 */
import type { Operation } from '../routes.ts';
import type { BackEndRequest } from '../server.ts';
import { type Session, stateOf } from '../session.ts';
import {
  activities,
  doneCombos,
  received,
  shoppingTypes,
  spent,
  type Text,
  taskCombos,
} from './data.ts';

/**
 * In milliseconds, the unit of Date.now().
 */
const DAY = 86_400_000;
/**
 * Coins by position in the cycle, counted from 0: with TODAY at 3, today's check-in brings 10.
 */
const CYCLE = [5, 5, 10, 10, 15, 20, 50];
/** Today's place in the cycle of seven days. */
const TODAY = 3;
/**
 * Gives the date in UTC, which near midnight can differ from the local one. An offset of -1 is
 * yesterday.
 */
const dayText = (offset: number) => new Date(Date.now() + offset * DAY).toISOString().slice(0, 10);

/**
 * `stateOf` finds the state by the identity of the function it is given. It must be this same
 * `newMall` on each call, since a function written inline would start a new mall every time.
 */
const mallOf = (session: Session) => stateOf(session, newMall);
const newMall = () => ({
  balance: 1286,
  checkedIn: false,
  combos: taskCombos(),
  shop: shoppingTypes(),
  received: received(),
  spent: spent(),
});

/**
 * An array of exactly two strings counts as a text, English first and Chinese second. Other data
 * in the answers must not take that form, or it would shrink to one of its strings.
 */
const isText = (value: unknown): value is Text =>
  Array.isArray(value) && value.length === 2 && value.every(each => typeof each === 'string');

/** The same data with every text in the language that was asked for. */
function inLanguage(value: unknown, language: 0 | 1): unknown {
  // This has to come before the test for arrays, which would walk into the pair and keep both
  // languages.
  if (isText(value)) return value[language];
  if (Array.isArray(value)) return value.map(each => inLanguage(each, language));
  if (typeof value !== 'object' || !value) return value;
  // Builds a new object, so the mall keeps both languages and the next request may ask for the
  // other one.
  return Object.fromEntries(
    Object.entries(value).map(([key, each]) => [key, inLanguage(each, language)]),
  );
}
/**
 * "zh", "zh_CN" and "zh-TW" give 1; another language, or none, gives 0.
 */
const languageOf = ({ query }: BackEndRequest) => (query.lang?.startsWith('zh') ? 1 : 0);

type Mall = ReturnType<typeof newMall>;
/**
 * `operation` knows a refusal by a `refused` that is not zero, so other results must not have a
 * field of that name.
 */
interface Refusal {
  refused: number;
  message: Text;
}
const refuse = (refused: number, en: string, zh: string): Refusal => ({
  refused,
  message: [en, zh],
});

const operation =
  (run: (mall: Mall, body: Record<string, unknown>) => unknown): Operation =>
  (request, session) => {
    // A request without a body hands over an empty object, so handlers can take fields out of it
    // without a check.
    const result = run(mallOf(session), (request.body ?? {}) as Record<string, unknown>);
    const { refused, message } = (result ?? {}) as Partial<Refusal>;
    // The 400 stands in the envelope alone: the server sends whatever an operation returns with
    // HTTP status 200.
    const answer = refused
      ? { status: 400, code: refused, message }
      : { status: 200, code: 0, message: 'success', data: result };
    return inLanguage(answer, languageOf(request));
  };

/**
 * Pages count from 1: page 2 of size 20 is slice(20, 40). A page past the end is empty, and so is
 * one whose number or size is missing, since NaN counts as 0 in slice.
 */
const pageOf = <T>(all: T[], number: unknown, size: unknown) =>
  all.slice((Number(number) - 1) * Number(size), Number(number) * Number(size));

/**
 * The records come newest first because `earn` adds at the front. The expiry here is in seconds,
 * while `expire_ts` of brief_info is in milliseconds.
 */
const history = (kind: 'received' | 'spent') =>
  operation((mall, { page_num, page_size }) => ({
    records: pageOf(mall[kind], page_num, page_size),
    total_num: mall[kind].length,
    total_score: mall.balance,
    will_expire_score: 120,
    will_expire_ts: Math.floor((Date.now() + 12 * DAY) / 1000),
    page_num,
    page_size,
  }));

const score = '/campaign/front/api/v1/score';

export const scoreMall: Record<string, Operation> = {
  'GET /score/v1/user/sign': operation(mall => ({
    today: dayText(0),
    todaySign: mall.checkedIn,
    dration: TODAY + (mall.checkedIn ? 1 : 0),
    userScore: mall.balance,
    signDaysScores: [],
  })),

  [`GET ${score}/brief_info`]: operation(mall => ({
    show_toast: true,
    will_expire_score: 120,
    total_score: mall.balance,
    expire_ts: new Date().setHours(23, 59, 59, 0) + 12 * DAY,
    userUUID: 4711,
    rule_url: 'https://example.com/coin-rules',
  })),

  [`POST ${score}/task/sign_in`]: operation(mall => {
    // Remembered before the flag changes, so the answer can tell a first check-in from a repeated
    // one, which earns nothing.
    const before = mall.checkedIn;
    if (!before) {
      mall.checkedIn = true;
      earn(mall, CYCLE[TODAY]!, ['Daily check-in', '每日签到']);
    }
    return {
      total_score: mall.balance,
      date: dayText(0),
      has_sign_in: true,
      can_sign_in: true,
      before_has_sign_in: before,
      sign_in_records: CYCLE.map((coins, day) => ({ date: dayText(day - TODAY), score: coins })),
    };
  }),

  [`GET ${score}/task/combos`]: operation(mall => mall.combos),

  [`POST ${score}/task/done_combos`]: operation((_, { page_count, page_size }) => ({
    done_task_combos: pageOf(doneCombos, page_count, page_size),
    total_num: doneCombos.length,
    page_count,
    page_size,
  })),

  'POST /campaign/front/api/v1/activity/task/entry': operation((mall, { number, task_id }) => {
    // The ids are compared strictly, so "7" does not find 7.
    const task = mall.combos.flatMap(combo => combo.task_list).find(({ id }) => id === task_id);
    if (!task?.need_enter || task.campaign_number !== number)
      return refuse(5003, 'This mission has ended', '任务已结束');
    task.is_enter = true;
    return 'entered';
  }),

  [`GET ${score}/shop/list`]: operation(mall => mall.shop),

  [`POST ${score}/shop/exchange`]: operation((mall, { shopId }) => {
    const gift = mall.shop.flatMap(type => type.goods).find(({ goodID }) => goodID === shopId);
    // The empty object lets this line run for an unknown gift, which is refused two lines below.
    const { scorePrice, remainDailyCount } = (gift ?? {}) as Record<string, number | undefined>;
    const left = gift?.isDaily ? remainDailyCount : gift?.remainCount;
    // Refuses an unknown gift, a count of 0 and a missing count alike.
    if (!gift || !left) return refuse(500107000, 'This gift has just sold out', '该商品刚刚兑完');
    // A `scorePrice` of 0 is kept, as ?? passes over null and undefined only.
    const price = scorePrice ?? gift.price;
    if (price > mall.balance) return refuse(500107001, 'You need more coins for this', '鸾币不足');
    // Nothing changes before both refusals are behind, so a refused purchase costs neither coins
    // nor stock. A daily gift lowers both of its counts.
    gift.remainCount -= 1;
    if (gift.isDaily) Object.assign(gift, { remainDailyCount: left - 1 });
    earn(mall, -price, [`Redeemed: ${gift.name[0]}`, `兑换：${gift.name[1]}`]);
    return { id: gift.goodID, name: gift.name, isAvatar: gift.isAvatar };
  }),

  [`POST ${score}/task/get_records`]: history('received'),
  [`POST ${score}/task/use_records`]: history('spent'),

  'GET /v1/corvan_coin/community/activity/list': request => ({
    status: '200',
    code: '0',
    message: 'success',
    data: inLanguage(activities, languageOf(request)),
  }),
};

/**
 * A negative amount goes to the spent list with its sign: a gift for 100 takes a balance of 1286
 * to 1186 and records -100.
 */
function earn(mall: Mall, coins: number, reason: Text) {
  mall.balance += coins;
  const list = coins > 0 ? mall.received : mall.spent;
  list.unshift({ reason, score: coins, ts: Math.floor(Date.now() / 1000) });
}
