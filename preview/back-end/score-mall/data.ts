/*
 * Supplies the score mall's tasks, gifts, activities and coin history as fixed examples. Lists
 * with times in them are functions, so their dates are worked out from the present at each call
 * and do not grow stale while the server runs; the finished tasks and the activities have no times
 * and are plain constants. Small builders fill in the common fields, and each entry overrides just
 * what makes it special. Texts are pairs, English first, for the caller to choose from.
 */
import { picture, tilePicture } from './gift-pictures.ts';

/** A text in English and in Chinese. */
export type Text = readonly [string, string];

/**
 * In milliseconds.
 */
const DAY = 86_400_000;
/**
 * Gives milliseconds for a full hour, counted from today in the server's time zone: at(0, 23) is
 * tonight at 23:00, and at(-2, 12) is noon two days ago. Tasks use the value as it is, while
 * gifts, shop updates and history divide it by 1000 for seconds. Mixing the two units would put a
 * date far off.
 */
const at = (days: number, hour: number) => new Date().setHours(hour, 0, 0, 0) + days * DAY;

/**
 * The rest is spread last, so it can replace any default, such as status or rules, and add fields
 * that have none, such as cycle_endtime. Without it the task is an open one with no rules and
 * nothing to enter.
 */
const task = (id: number, name: Text, score: number, rest: object = {}) => ({
  id,
  name,
  score,
  status: 'doing',
  type: 'normal',
  jump_link: `https://example.com/task/${id}`,
  jump_desc: ['', ''] as Text,
  button_name: ['', ''] as Text,
  campaign_number: '',
  need_enter: false,
  is_enter: false,
  rules: [] as { id: number; need_count: number; done_count: number }[],
  ...rest,
});
/**
 * The done count comes first: rule(1, 3) means one of three. The done count may exceed the need,
 * as rule(12, 10) does for the comments task, so a display has to cope with more than full
 * progress.
 */
const rule = (done_count: number, need_count: number) => [{ id: 1, need_count, done_count }];

/** A task in every state that the mall knows. */
export const taskCombos = () => [
  {
    name: ['For newcomers', '新手任务'] as Text,
    sort: 1,
    task_list: [
      task(101, ['Open your account', '完成开户'], 100, { status: 'done', rules: rule(1, 1) }),
      task(102, ['Make your first deposit', '完成首次入金'], 500, {
        campaign_number: 'C-FIRST-DEPOSIT',
        need_enter: true,
        rules: rule(0, 1),
        cycle_endtime: at(9, 23),
        jump_desc: [
          `<p>Deposit any amount within 30 days of claiming this mission. Coins arrive one working day after your money does.</p><p><img src="${picture('voucher', '#ffc53d', '#f97316')}" width="168" height="101" alt="Deposit"></p><p><a href="https://example.com/rules">All the rules</a></p>`,
          `<p>领取任务后30天内完成任意金额入金，资金到账后的一个工作日内发放鸾币。</p><p><img src="${picture('voucher', '#ffc53d', '#f97316')}" width="168" height="101" alt="入金"></p><p><a href="https://example.com/rules">查看全部规则</a></p>`,
        ],
      }),
    ],
  },
  {
    name: ['Every day', '每日任务'] as Text,
    sort: 2,
    task_list: [
      task(201, ['Read three market stories', '阅读三篇市场资讯'], 15, {
        rules: rule(1, 3),
        cycle_endtime: at(0, 23),
        button_name: ['Read', '去阅读'],
      }),
      task(202, ['Share a quote with a friend', '分享一次个股行情'], 10, { rules: rule(0, 1) }),
      task(203, ['Comment on a stock you follow', '评论一只自选股'], 8, {
        rules: rule(12, 10),
        jump_desc: [
          '<p>Comments of at least ten words count, up to ten a day.</p>',
          '<p>每条评论不少于十个字，每日最多计十条。</p>',
        ],
      }),
    ],
  },
  {
    name: ['Learn and earn', '学习赚鸾币'] as Text,
    sort: 3,
    task_list: [
      task(301, ['Finish the lesson “How options are priced”', '学完课程《期权如何定价》'], 60, {
        campaign_number: 'C-OPTIONS',
        need_enter: true,
        is_enter: true,
        rules: rule(2, 5),
        cycle_endtime: at(4, 18),
        button_name: ['Continue', '继续学习'],
      }),
      task(302, ['Try paper trading', '体验模拟交易'], 30),
    ],
  },
];

/**
 * Neighbouring entries share a name in runs of three, shifted by one: indexes 0 and 1 are 'Every
 * day', 2 to 4 'Learn and earn', 5 to 7 'Trading week'. With pages of 15, the run 14 to 16 crosses
 * from the first page to the second. Without the shift in (index + 1), a new run would start
 * exactly at 15 and no group would go on across pages.
 */
const doneNames: Text[] = [
  ['Every day', '每日任务'],
  ['Learn and earn', '学习赚鸾币'],
  ['Trading week', '交易周'],
];

/**
 * Taken in turn by index, while the scores run through 5, 10, 15 and 20 and task_done_times
 * through 0 to 3. The two cycles have different lengths, so the same task turns up with different
 * scores.
 */
const doneTasks: Text[] = [
  ['Check the pre-market movers', '查看盘前异动'],
  ['Watch a market briefing', '观看一期市场简报'],
  ['Set a price alert', '设置一次到价提醒'],
];

/** Three pages of finished groups; the last group of the first goes on in the second. */
export const doneCombos = Array.from({ length: 45 }, (_, index) => ({
  name: doneNames[Math.floor((index + 1) / 3) % 3]!,
  sort: index,
  task_list: [
    task(900 + index, doneTasks[index % 3]!, 5 + (index % 4) * 5, {
      status: 'done',
      rules: rule(1, 1),
      task_done_times: index % 4,
    }),
  ],
}));

/**
 * Price and remaining count are positional because each gift has them. The rest overrides the
 * defaults and adds the optional fields: scorePrice for a discount, as 400 instead of 500, endTime
 * in seconds, and remainDailyCount for gifts of the day. A gift can be in stock and still be used
 * up for today: the night trader frame has 50 left but a daily count of 0.
 */
const gift = (
  goodID: number,
  name: Text,
  image: string,
  price: number,
  remainCount: number,
  rest: object = {},
) => ({
  goodID,
  name,
  image,
  price,
  remainCount,
  type: 'normal',
  description: [
    'Yours as soon as it is redeemed. One for each account and month.',
    '兑换后即时到账，每个账户每月限兑一份。',
  ] as Text,
  expireDescription: ['Use it within 90 days.', '自兑换之日起90天内有效。'] as Text,
  exchangeDesc: [
    'You need a funded account in your own name.',
    '需持有本人名下且已入金的证券账户。',
  ] as Text,
  isAvatar: false,
  isDaily: false,
  ...rest,
});

/** Gifts with stock, with a discount, sold out, of the day, and past their time. */
export const shoppingTypes = () => [
  {
    typeName: ['Trading', '交易礼遇'] as Text,
    updateTime: Math.floor(at(1, 10) / 1000),
    displayLimit: 2,
    goods: [
      gift(
        1,
        ['$5 commission voucher', '5美元佣金抵扣券'],
        picture('voucher', '#5b8cff', '#2f54eb'),
        500,
        86,
        { scorePrice: 400 },
      ),
      gift(
        2,
        ['Real-time quotes for 30 days', '30天实时行情'],
        picture('chart', '#36cfc9', '#08979c'),
        800,
        12,
        { endTime: Math.floor(at(40, 23) / 1000) },
      ),
      gift(
        3,
        ['$20 commission voucher', '20美元佣金抵扣券'],
        picture('voucher', '#9254de', '#531dab'),
        1800,
        0,
      ),
      gift(
        4,
        ['Fractional share, picked at random', '随机碎股一份'],
        picture('chart', '#ff9c6e', '#d4380d'),
        2500,
        40,
        { isDaily: true, remainDailyCount: 3 },
      ),
      gift(
        5,
        ['Research digest, one month', '一个月研报精选'],
        picture('book', '#ffc53d', '#d48806'),
        300,
        999,
      ),
    ],
  },
  {
    typeName: ['Profile frames', '头像框'] as Text,
    updateTime: 0,
    displayLimit: 2,
    goods: [
      gift(
        11,
        ['Golden bull frame', '金牛头像框'],
        picture('frame', '#ffd666', '#d48806'),
        120,
        500,
        { isAvatar: true },
      ),
      gift(
        12,
        ['Night trader frame', '夜行者头像框'],
        picture('frame', '#597ef7', '#10239e'),
        120,
        50,
        { isAvatar: true, isDaily: true, remainDailyCount: 0 },
      ),
    ],
  },
  {
    typeName: ['For your desk', '周边好物'] as Text,
    updateTime: Math.floor(at(6, 15) / 1000),
    displayLimit: 1,
    goods: [
      gift(
        21,
        ['Enamel mug with lid', '带盖珐琅杯'],
        picture('mug', '#95de64', '#389e0d'),
        900,
        25,
      ),
      gift(
        22,
        ['Noise-cancelling headphones', '降噪头戴式耳机'],
        picture('headphones', '#8c8c8c', '#262626'),
        26000,
        2,
      ),
      gift(
        23,
        ['Notebook, last year’s edition', '往年纪念笔记本'],
        picture('book', '#ff85c0', '#c41d7f'),
        200,
        7,
        { endTime: Math.floor(at(-2, 12) / 1000) },
      ),
    ],
  },
  { typeName: ['Tickets', '活动门票'] as Text, updateTime: 0, displayLimit: 1, goods: [] },
];

/**
 * What jumpTarget holds depends on jumpType: in this list type 2 comes with a web address, types 1
 * and 3 with a number written as text. The coin amounts are text as well, not numbers to count
 * with.
 */
export const activities = {
  bottom: true,
  list: [
    {
      id: 1,
      title: ['Post of the week', '本周好帖'],
      corvanCoinText: '2000',
      afterCorvanCoinText: ['up for grabs', '待瓜分'],
      backgroundImageUrl: tilePicture('speech', '#b5f5ec', '#13c2c2'),
      jumpType: 1,
      jumpTarget: '1201',
    },
    {
      id: 2,
      title: ['Guess tomorrow’s index close', '竞猜明日指数收盘'],
      corvanCoinText: '50',
      afterCorvanCoinText: ['each', '每次'],
      backgroundImageUrl: tilePicture('chart', '#d6e4ff', '#597ef7'),
      jumpType: 3,
      jumpTarget: '77',
    },
    {
      id: 3,
      title: ['Tell us how you trade', '分享你的交易故事'],
      corvanCoinText: '300',
      afterCorvanCoinText: ['a story', '每篇'],
      backgroundImageUrl: tilePicture('book', '#ffe7ba', '#ffa940'),
      jumpType: 2,
      jumpTarget: 'https://example.com/stories',
    },
  ],
};

/**
 * The score is signed, positive for coins received and negative for coins spent or expired, and ts
 * is in seconds.
 */
interface HistoryItem {
  reason: Text;
  score: number;
  ts: number;
}

/** One entry every few days, newest first, back over several months. */
const entries = (count: number, everyDays: number, entry: (index: number) => [Text, number]) =>
  Array.from({ length: count }, (_, index): HistoryItem => {
    // Index 0 lies one day back at 9:00, and each further entry everyDays earlier. The hour moves
    // between 9 and 19, so that the times differ. For the received coins, index 1 is four days
    // back at 10:00.
    const [reason, score] = entry(index);
    return { reason, score, ts: Math.floor(at(-1 - index * everyDays, 9 + (index % 11)) / 1000) };
  });

/**
 * Forty-seven entries three days apart reach 139 days back. The order of the tests matters: index
 * 13 fits both, and counts as an invitation with 200 coins, not as reading with 15. The remaining
 * entries are check-ins worth 1 to 7 coins.
 */
export const received = () =>
  entries(47, 3, index =>
    index % 9 === 4
      ? [['Mission: invite a friend', '任务：邀请好友'], 200]
      : index % 4 === 1
        ? [['Mission: read three market stories', '任务：阅读三篇市场资讯'], 15]
        : [['Daily check-in', '每日签到'], (index % 7) + 1],
  );
/**
 * Eight entries 19 days apart reach 134 days back. Indexes 1, 4 and 7 are expired coins; the
 * others cost 400, the discounted price of that voucher in the shop.
 */
export const spent = () =>
  entries(8, 19, index =>
    index % 3 === 1
      ? [['Coins expired', '鸾币过期'], -1]
      : [['Redeemed: $5 commission voucher', '兑换：5美元佣金抵扣券'], -400],
  );
