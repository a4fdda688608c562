/*
 * Reads the community's activities and opens the page that a chosen one points to.
 */
import { communitySite } from '../../common/corvan-host.ts';
import { openWeb } from '../../common/open-web.ts';
import { bool, int, list, optional, type Read, record, text } from '../../platform/record.ts';

export const CommunityActivityItem = record({
  id: optional(int()),
  title: optional(text()),
  corvanCoinText: optional(text()),
  afterCorvanCoinText: optional(text()),
  backgroundImageUrl: optional(text()),
  jumpType: optional(int()),
  jumpTarget: optional(text()),
});
export type CommunityActivityItem = Read<typeof CommunityActivityItem>;

export const CommunityActivity = record({
  bottom: optional(bool()),
  list: list(CommunityActivityItem, []),
});

/** The folder of the community's site for each type of target. */
const folders = new Map([
  [1, 'TW'],
  [3, 'NW'],
]);

/**
 * Types 1 and 3 lead into a folder of the community's site: type 1 with target '9' opens `/TW/9`
 * there. With another type, or none, the target goes to `openWeb` as it stands, which may be null.
 */
export function handleJumpTarget({ jumpType, jumpTarget }: CommunityActivityItem) {
  const folder = folders.get(jumpType ?? 0);
  openWeb(folder ? `${communitySite()}/${folder}/${jumpTarget ?? ''}` : jumpTarget);
}
