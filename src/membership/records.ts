import {
  bool,
  int,
  list,
  mapOf,
  number,
  optional,
  type Read,
  type Reader,
  record,
  text,
} from '../platform/record.ts';

const MemberCenterPrivilegeReward = record({
  id: optional(text()),
  privilege_config_id: optional(int()),
  name: text('--'),
  desc: optional(text()),
  img_url: text(''),
  type: optional(text()),
});
export type MemberCenterPrivilegeReward = Read<typeof MemberCenterPrivilegeReward>;

const MemberCenterPrivilege = record({
  id: optional(int()),
  /** Names the privilege in notices, clearing calls and links. */
  type: text(''),
  icon_img_url: text(''),
  skip_url: text(''),
  is_available: bool(false),
  name: text('--'),
  desc: optional(text()),
  rewards: list(MemberCenterPrivilegeReward, []),
});

export const MemberCenter = record({
  /** Counted from 1; 0 when the server tells none. */
  user_level: int(0),
  start_time: optional(text()),
  end_time: text('--'),
  growth_score: int(0),
  is_svip: optional(bool()),
  /** The first entry stands for level 1. */
  level_info: list(
    record({
      region: optional(text()),
      level: int(0),
      /** The growth points that the level asks for. */
      score: int(0),
      privilege: list(MemberCenterPrivilege, []),
    }),
    [],
  ),
});
export type MemberCenter = Read<typeof MemberCenter>;

/** A rule of the membership; rules nest to any depth. */
export interface Introduction {
  title: string | null;
  desc: string | null;
  deputy_desc: string | null;
  black_image_url: string | null;
  white_image_url: string | null;
  /** Rows of cells, the header first. */
  table: string[][] | null;
  skip_url_name: string | null;
  skip_url: string | null;
  sub_content: Introduction[] | null;
}
const Introduction: Reader<Introduction> = record({
  title: optional(text()),
  desc: optional(text()),
  deputy_desc: optional(text()),
  black_image_url: optional(text()),
  white_image_url: optional(text()),
  table: optional(list(list(text()))),
  skip_url_name: optional(text()),
  skip_url: optional(text()),
  sub_content: optional(list((value, where) => Introduction(value, where))),
});

export const LevelDirection = record({
  user_level: optional(int()),
  start_time: optional(text()),
  end_time: optional(text()),
  growth_score: optional(int()),
  asset_score: optional(int()),
  trade_score: optional(int()),
  invite_score: optional(int()),
  /** The share of users with fewer points, such as "85%". */
  surpass: optional(text()),
  score_gap: optional(int()),
  introduction: optional(list(Introduction)),
});
export type LevelDirection = Read<typeof LevelDirection>;

export const GrowthDetail = record({
  update_date: optional(text()),
  asset_score: optional(int()),
  invite_score: optional(int()),
  /** By product code. */
  trade_info: optional(
    mapOf(record({ count: optional(int()), amount: optional(number()), score: optional(int()) })),
  ),
});
export type GrowthDetail = Read<typeof GrowthDetail>;

export const NoticeInfo = record({
  red_spot: bool(false),
  level_down_toast: bool(false),
  level_down_start_time: optional(text()),
  level_up_window: optional(bool()),
  pre_level: int(0),
  now_level: int(0),
  change_type: optional(text()),
  uuid: optional(text()),
  privileges: list(record({ type: text(''), tag: text(''), red_spot: optional(bool()) }), []),
});
export type NoticeInfo = Read<typeof NoticeInfo>;

/** Whether the member has just moved up. */
export const isLevelUp = (notice: NoticeInfo) =>
  notice.red_spot && notice.pre_level < notice.now_level;

/** The mark of a privilege: "new" when just unlocked, "read" until it is looked at, else null. */
export function tagOf(notice: NoticeInfo, type: string): 'new' | 'read' | null {
  const tag = new Map(notice.privileges.map(each => [each.type, each.tag])).get(type);
  return tag === 'new' || tag === 'read' ? tag : null;
}

export const MemberStatus = record({ status: optional(bool()) });
