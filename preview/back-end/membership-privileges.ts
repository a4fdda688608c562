/*
 * Holds the privileges of the levels and those of VIPs, and shapes them for the answers in the
 * language of the request. Both lists share the drawings in `rows`: an answer carries only a URL
 * made by `iconUrl`, and `icon` finds the shapes again by the last part of its path. So whatever a
 * VIP reward names as its picture must be the `type` of a row.
 */
import type { Operation } from './routes.ts';
import type { BackEndRequest } from './server.ts';

/**
 * "zh-CN" and "zh_HK" both count, and a request without `lang` gets English. Callers turn the
 * result into an index with `Number`: false is 0, the English name, and true is 1, the Chinese
 * one.
 */
export const isChinese = ({ query }: BackEndRequest) => query.lang?.startsWith('zh') ?? false;

interface Row {
  /**
   * Also the last part of the icon's path, so it has to be unique and fit into a URL as it stands.
   */
  type: string;
  /** The first level that has it. */
  from: number;
  name: [english: string, chinese: string];
  /**
   * What goes inside the svg element of `icon`: drawn on a grid of 40 by 40, as lines without
   * filling unless a shape says otherwise.
   */
  shapes: string;
}

/**
 * Sorted by `from`, and that order matters: `privilegesOf` numbers what is left after filtering,
 * so a lower level's list is the beginning of a higher one's and ids agree between them. Level 2
 * gets ids 1 to 5, and level 3 adds `priority_service` as 6. A row put in out of order would give
 * the same privilege different ids at different levels.
 */
const rows: Row[] = [
  {
    type: 'live_quotes',
    from: 1,
    name: ['Live Quotes', '实时行情'],
    shapes: '<path d="M7 31h26M9 25l7-8 6 5 9-12"/><circle cx="31" cy="10" r="2.5"/>',
  },
  {
    type: 'coupons',
    from: 1,
    name: ['Trading Coupons', '交易礼券'],
    shapes:
      '<path d="M6 13a2 2 0 0 1 2-2h24a2 2 0 0 1 2 2v4a3 3 0 0 0 0 6v4a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2v-4a3 3 0 0 0 0-6zM24 12v3m0 4v2m0 4v3"/>',
  },
  {
    type: 'courses',
    from: 1,
    name: ['Trading School', '投资学堂'],
    shapes: '<path d="m20 9 15 7-15 7-15-7zM11 20v7c0 2 4 4 9 4s9-2 9-4v-7M35 16v9"/>',
  },
  {
    type: 'birthday',
    from: 2,
    name: ['Birthday Gift', '生日礼'],
    shapes:
      '<path d="M8 18h24v14H8zM6 13h28v5H6zM20 13v19M20 13c-8 0-9-7-5-7 3 0 5 4 5 7zm0 0c8 0 9-7 5-7-3 0-5 4-5 7z"/>',
  },
  {
    type: 'research',
    from: 2,
    name: ['Research Reports', '研究报告'],
    shapes: '<path d="M11 6h13l6 6v22H11zM24 6v6h6M16 27v-4m4.5 4v-9m4.5 9v-6"/>',
  },
  {
    type: 'priority_service',
    from: 3,
    name: ['Priority Service', '优先客服'],
    shapes:
      '<path d="M8 23v-3a12 12 0 0 1 24 0v3M8 22h4v8H9a2 2 0 0 1-2-2v-5zm24 0h-4v8h3a2 2 0 0 0 2-2v-5zM31 30c0 3-4 4-8 4"/>',
  },
  {
    type: 'deep_quotes',
    from: 4,
    name: ['Depth Quotes', '深度行情'],
    shapes: '<path d="M8 9h24M8 16h18M8 23h21M8 30h11"/>',
  },
  {
    type: 'ipo',
    from: 5,
    name: ['IPO Fast Lane', '新股优先'],
    shapes:
      '<path d="M20 6c6 4 8 10 7 18H13c-1-8 1-14 7-18zM13 18l-5 6v5l5-3m14-8 5 6v5l-5-3M17 29l3 5 3-5"/><circle cx="20" cy="16" r="2.5"/>',
  },
  {
    type: 'margin',
    from: 5,
    name: ['Lower Margin Rate', '融资利率优惠'],
    shapes:
      '<path d="M10 30 30 10"/><circle cx="13" cy="13" r="4"/><circle cx="27" cy="27" r="4"/>',
  },
  {
    type: 'events',
    from: 6,
    name: ['Member Events', '会员活动'],
    shapes: '<path d="M8 10h24v22H8zM8 17h24M14 7v5m12-5v5M16 25l3 3 6-6"/>',
  },
  {
    type: 'withdrawals',
    from: 7,
    name: ['Free Withdrawals', '免费出金'],
    shapes: '<path d="M6 13h28v18H6zM6 19h28M27 25h3M12 8h16"/>',
  },
  {
    type: 'adviser',
    from: 8,
    name: ['Personal Adviser', '专属顾问'],
    shapes:
      '<circle cx="20" cy="14" r="6"/><path d="M8 33c1-7 6-10 12-10s11 3 12 10M17 24l3 4 3-4"/>',
  },
  {
    type: 'lounge',
    from: 9,
    name: ['Airport Lounge', '机场贵宾厅'],
    shapes: '<path d="m6 22 4-1 4 3 6-2-9-10 4-1 13 8 5-2c3-1 5 2 2 4L14 30z"/>',
  },
];

/** As an image server gives it: every page may show the picture, none may read it. */
export const icon: Operation = ({ path }) => {
  // The slash makes the whole last part count, so that a type which merely ends like another can't
  // be taken for it.
  const shapes = rows.find(({ type }) => path.endsWith(`/${type}`))?.shapes;
  return new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 40 40" fill="none" stroke="#fecd89" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`,
    { headers: { 'Content-Type': 'image/svg+xml' } },
  );
};
/**
 * Built from the Host header, so the picture is fetched from the same address at which the caller
 * reached this server.
 */
const iconUrl = ({ headers }: BackEndRequest, type: string) =>
  `http://${headers.host}/icons/${type}`;

/** The privileges of a level as a member of `userLevel` sees them. */
export const privilegesOf = (request: BackEndRequest, level: number, userLevel: number) =>
  rows
    .filter(({ from }) => from <= level)
    .map(({ type, from, name }, index) => ({
      id: index + 1,
      type,
      icon_img_url: iconUrl(request, type),
      skip_url: `https://www.test.invalid/privileges/${type}`,
      is_available: from <= userLevel,
      name: name[Number(isChinese(request))],
    }));

/**
 * A reward starts with the `type` of the row whose drawing it borrows, then come its English and
 * Chinese names.
 */
const vip: { type: string; name: string[]; rewards: [icon: string, ...name: string[]][] }[] = [
  {
    type: 'vip_wealth',
    name: ['Wealth', '财富'],
    rewards: [
      ['research', 'Portfolio review each quarter', '季度资产诊断'],
      ['margin', 'Private fund access', '私募基金通道'],
    ],
  },
  {
    type: 'vip_travel',
    name: ['Travel', '出行'],
    rewards: [['lounge', 'Fast track at 600 airports', '600 座机场快速通道']],
  },
  {
    type: 'vip_events',
    name: ['Events', '活动'],
    rewards: [
      ['events', 'Annual Velmora dinner', '贵宾年度晚宴'],
      ['adviser', 'Company visits', '上市公司参访'],
    ],
  },
];

/**
 * Taking the picture off the front leaves `names` as English and Chinese, so the same index works
 * for groups and rewards. Group ids count from 1 but reward ids are built from positions that
 * count from 0: the second reward of the first group is "0-1".
 */
export const vipPrivileges = (request: BackEndRequest) =>
  vip.map(({ type, name, rewards }, index) => ({
    id: index + 1,
    type,
    name: name[Number(isChinese(request))],
    is_available: true,
    rewards: rewards.map(([picture, ...names], at) => ({
      id: `${index}-${at}`,
      name: names[Number(isChinese(request))],
      img_url: iconUrl(request, picture),
    })),
  }));
