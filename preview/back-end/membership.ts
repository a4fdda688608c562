/*
 * Answers the requests about membership with figures worked out from the request itself. `member`
 * derives level and points anew each time from `uuid`, so the answers agree with each other
 * without storing them. The session keeps only what has been looked at: the POST routes note it
 * through `clear`, and `notice` then leaves it out.
 */
import { icon, isChinese, privilegesOf, vipPrivileges } from './membership-privileges.ts';
import { rules } from './membership-rules.ts';
import type { Operation } from './routes.ts';
import type { BackEndRequest } from './server.ts';
import { type Session, stateOf } from './session.ts';

const success = (data: unknown) => ({ is_succ: true, code: 0, message: '', data });

/** The points that each level asks for. */
const scores = [0, 200, 1000, 3000, 8000, 20000, 50000, 120000, 300000];
const END = '2027-12-31 23:59:59';

/**
 * A function rather than a constant, so that each state it creates has a `Set` of its own.
 */
const seen = () => ({ redSpot: false, levelDown: false, tags: new Set<string>() });

/**
 * The member's level stands in the configuration's `uuid`: "level-5"; "level-5-up" has just moved up to
 * it and "level-5-down" is about to lose it. Without one it is 3.
 */
function member({ query }: BackEndRequest) {
  // Without a match the empty array lets the default "3" step in and leaves `change` undefined.
  const [, digit = '3', change] = /level-(\d+)(?:-(up|down))?/.exec(query.uuid ?? '') ?? [];
  const level = Number(digit);
  // `scores` counts from 0, so `scores[level - 1]` is what this level asks for and `scores[level]`
  // what the next one does. Level 9 has no next, and 1.4 times its own score stands in: 420000.
  const score = scores[level - 1] ?? 0;
  const next = scores[level] ?? score * 1.4;
  // Normally 62% of the way to the next level: level 5 has 8000 + 12000 × 0.62 = 15440 points.
  // With "down" it has 6400, less than the level asks for.
  return {
    level,
    change,
    points: Math.round(change === 'down' ? score * 0.8 : score + (next - score) * 0.62),
  };
}

function partsOf(points: number) {
  // The trade score is the remainder, so the three parts add up to the points despite rounding:
  // 696 gives 50 for invitations, 355 for assets and 291 for trades.
  const invite = Math.min(points, 50);
  const asset = Math.round((points - invite) * 0.55);
  return { asset_score: asset, trade_score: points - invite - asset, invite_score: invite };
}

const center: Operation = request => {
  const { level, points } = member(request);
  return success({
    user_level: level,
    start_time: '2027-01-01',
    end_time: END.slice(0, 10),
    growth_score: points,
    is_svip: level > 7,
    level_info: scores.map((score, at) => ({
      region: 'ALL',
      level: at + 1,
      score,
      privilege: privilegesOf(request, at + 1, level),
    })),
  });
};

const notice: Operation = (request, session: Session) => {
  const { level, change } = member(request);
  const { redSpot, levelDown, tags } = stateOf(session, seen);
  // With "level-5-up" the previous level is 4 until `clear_spot` has been called, and 5 from then
  // on.
  const isNew = change === 'up' && !redSpot;
  return success({
    red_spot: isNew,
    level_down_toast: change === 'down' && !levelDown,
    pre_level: isNew ? level - 1 : level,
    now_level: level,
    privileges: [
      { type: 'coupons', tag: 'new' },
      { type: 'birthday', tag: 'read' },
    ].filter(({ type }) => !tags.has(type)),
  });
};

/**
 * At level 3 the gap is 3000 - 2240 = 760. At the highest level it is null, as there is nothing
 * left to reach. `surpass` would come to 103% there, hence the cap of 99.
 */
const levelDirection: Operation = request => {
  const { level, points } = member(request);
  return success({
    user_level: level,
    end_time: END,
    growth_score: points,
    ...partsOf(points),
    surpass: `${Math.min(99, 31 + level * 8)}%`,
    score_gap: scores[level] === undefined ? null : scores[level] - points,
    introduction: rules(scores, isChinese(request)),
  });
};

const growthDetail: Operation = request => {
  const { points } = member(request);
  const { trade_score: trade, ...others } = partsOf(points);
  // The shares add up to 1, but each product is rounded by itself, so the scores may miss the
  // trade score by a little.
  const shares = { stk: 0.5, opt: 0.3, fut: 0.12, ipo: 0.05, war: 0.03 };
  return success({
    update_date: '2027-03-14',
    ...others,
    trade_info: Object.fromEntries(
      Object.entries(shares).map(([product, share]) => [
        product,
        { count: 4, amount: 1250.5, score: Math.round(trade * share) },
      ]),
    ),
  });
};

/** What has been looked at doesn't come again. */
const clear =
  (what: (state: ReturnType<typeof seen>, body: Record<string, string>) => void): Operation =>
  ({ body }, session) => {
    what(stateOf(session, seen), body as Record<string, string>);
    return success({ status: true });
  };

const BASE = '/campaign/front/api/v1/member';

export const membership: Record<string, Operation> = {
  'GET /icons/*': icon,
  [`GET ${BASE}/center`]: center,
  [`GET ${BASE}/notice/info`]: notice,
  [`GET ${BASE}/level_direction`]: levelDirection,
  [`GET ${BASE}/growth_detail`]: growthDetail,
  [`GET ${BASE}/svip_privilege_temp`]: request =>
    success({ level_info: [{ privilege: vipPrivileges(request) }] }),
  [`POST ${BASE}/notice/toast`]: clear(state => {
    state.levelDown = true;
  }),
  [`POST ${BASE}/notice/privilege_tag`]: clear((state, { privilege_type: type }) => {
    state.tags.add(type ?? '');
  }),
  [`POST ${BASE}/notice/clear_spot`]: clear(state => {
    state.redSpot = true;
  }),
};
