import { t } from '../../strings/text.ts';
import type { MemberCenter } from '../records.ts';

export interface CardInfo {
  text: string;
  /** Only of the member's own level, and only where there is something to reach. */
  progress: { points: number; target: number; isBelowLevel: boolean } | null;
}

/** What a level's card tells the member; nothing on the card of the highest level once it is theirs. */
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
  const key = isBelowLevel ? 'membershipNeedKeep' : 'membershipLevelRequirement';
  return {
    text: t(key, target - points, named),
    progress: target >= 1 ? { points, target, isBelowLevel } : null,
  };
}
