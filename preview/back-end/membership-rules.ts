/**
 * Builds the explanation of points and levels as titled sections with texts, tables, links and
 * pictures. `rules` chooses a language and hands on the scores, so the table of levels follows the
 * caller's list, while the other figures and the levels marked in the picture are fixed text. The
 * picture travels inside its own URL, in one version for light and one for dark backgrounds. It
 * has to be percent-encoded, because the "#" of a colour would otherwise start the URL's fragment
 * and cut the drawing off.
 */
const diagram = (ink: string, paper: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="315" height="96" viewBox="0 0 315 96"><rect width="315" height="96" rx="8" fill="${paper}"/><path d="M24 72 90 60l66-14 66-8 66-18" fill="none" stroke="#e0a949" stroke-width="3" stroke-linecap="round"/><g fill="${ink}" font-family="sans-serif" font-size="11"><text x="18" y="88">LV1</text><text x="146" y="64">LV5</text><text x="276" y="38">LV9</text></g></svg>`,
  )}`;

/**
 * Positions count from 0 and levels from 1: scores of 0 and 200 give the rows LV1 with 0 and LV2
 * with 200. A section simply leaves out the fields it has no use for.
 */
const english = (scores: number[]) => [
  {
    title: 'How points are counted',
    desc: 'Your Corvan Points are the sum of three scores. They are counted anew every night.',
    deputy_desc: 'Points of the last 365 days count.',
    sub_content: [
      {
        title: 'Asset Points',
        desc: 'One point for every 100 USD of your average net assets.',
        table: [
          ['Net assets', 'Points'],
          ['10,000 USD', '100'],
          ['100,000 USD', '1,000'],
        ],
      },
      {
        title: 'Trading Points',
        desc: 'One point for every 5 USD of commission.',
        skip_url_name: 'See my points in detail',
        skip_url: 'corvan://points_history',
      },
      { title: 'Invitation Points', desc: '50 points for each friend who makes a deposit.' },
    ],
  },
  {
    title: 'Levels',
    desc: 'Each level asks for a number of points. You move up the day you reach it.',
    white_image_url: diagram('#62657a', '#f9f9f9'),
    black_image_url: diagram('#a4aac7', '#262732'),
    table: [['Level', 'Points'], ...scores.map((score, at) => [`LV${at + 1}`, `${score}`])],
  },
  {
    title: 'Keeping your level',
    desc: 'A level is valid for a year. When your points are below its requirement at the end, you move down one level.',
    skip_url_name: 'Membership terms',
    skip_url: 'https://www.test.invalid/agreement/membership',
  },
];

/**
 * Has the same sections, links and optional fields in the same order as `english`, so a change to
 * one belongs in the other. Amounts are counted in 万, ten thousands: "10 万美元" is the 100,000 USD
 * of the English table.
 */
const chinese = (scores: number[]) => [
  {
    title: '成长值如何计算',
    desc: '青鸾成长值由三项分值相加而成，每晚重新计算。',
    deputy_desc: '统计最近 365 天的分值。',
    sub_content: [
      {
        title: '资产分',
        desc: '日均净资产每 100 美元计 1 分。',
        table: [
          ['净资产', '成长值'],
          ['1 万美元', '100'],
          ['10 万美元', '1000'],
        ],
      },
      {
        title: '交易分',
        desc: '每 5 美元佣金计 1 分。',
        skip_url_name: '查看分值明细',
        skip_url: 'corvan://points_history',
      },
      { title: '邀请分', desc: '每位完成入金的好友计 50 分。' },
    ],
  },
  {
    title: '会员等级',
    desc: '每个等级对应一定的成长值，达到当天即可升级。',
    white_image_url: diagram('#62657a', '#f9f9f9'),
    black_image_url: diagram('#a4aac7', '#262732'),
    table: [['等级', '成长值'], ...scores.map((score, at) => [`LV${at + 1}`, `${score}`])],
  },
  {
    title: '如何保级',
    desc: '等级有效期为一年，到期时成长值低于要求则降一级。',
    skip_url_name: '会员协议',
    skip_url: 'https://www.test.invalid/agreement/membership',
  },
];

/**
 * The choice falls before the call, so only the chosen language is built.
 */
export const rules = (scores: number[], isChinese: boolean) =>
  (isChinese ? chinese : english)(scores);
