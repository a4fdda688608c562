import type { ScreenParts } from '../ui/screens.ts';

/** Every route that the host can open, each a part of its own. */
export const screenTable: Record<string, ScreenParts> = {
  OaPage: {
    code: () => import('../open-account/oa-page.tsx').then(each => each.OaPage),
    texts: 'open-account',
  },
  IpoHandSignature: {
    code: () =>
      import('../open-account/ipo-hand-signature-page.tsx').then(each => each.IpoHandSignaturePage),
    texts: 'open-account',
  },
  scoreMallHome: {
    code: () => import('../score-mall/score-mall-home.tsx').then(each => each.ScoreMallHome),
    texts: 'common',
  },
  scoreMallExchangeGift: {
    code: () =>
      import('../score-mall/score-mall-exchange.tsx').then(each => each.ScoreMallExchange),
    texts: 'common',
  },
  scoreMallCoinDetail: {
    code: () =>
      import('../score-mall/score-mall-coin-detail.tsx').then(each => each.ScoreMallCoinDetail),
    texts: 'common',
  },
  scoreMallTaskRecords: {
    code: () =>
      import('../score-mall/score-mall-task-records.tsx').then(each => each.ScoreMallTaskRecords),
    texts: 'common',
  },
  membershipHome: {
    code: () => import('../membership/membership-home.tsx').then(each => each.MembershipHome),
    texts: 'common',
  },
  membershipVip: {
    code: () =>
      import('../membership/membership-vip-home.tsx').then(each => each.MembershipVipHome),
    texts: 'common',
  },
};
