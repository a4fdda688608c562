import { t } from '../../strings/text.ts';
import type { MemberCenter } from '../records.ts';

export interface CardInfo {
  /** Null for a member who has earned enough for the next level. */
  text: string | null;
  /** Only on the card of the member's own level. */
  progress: { points: number; target: number; isBelowLevel: boolean } | null;
}

/** The lower lines of a level's card. The member's own has none where there is no higher level to reach. */
export function cardInfo(center: MemberCenter, level: number): CardInfo | null {
  const { user_level, growth_score: points, level_info } = center;
  const required = level_info[level - 1]!;
  if (level < user_level) return { text: t('membershipLevelComplete'), progress: null };
  if (level > user_level)
    return { text: t('membershipLevelCanUpgrade', required.score, level), progress: null };

  const next = level_info[level];
  if (!next) return null;
  const isBelowLevel = points < required.score;
  const { score: target, level: named } = isBelowLevel ? required : next;
  if (target < 1) return null;
  const key = isBelowLevel ? 'membershipNeedKeep' : 'membershipLevelRequirement';
  return {
    text: points < target ? t(key, target - points, named) : null,
    progress: { points, target, isBelowLevel },
  };
}
