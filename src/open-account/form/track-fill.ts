import { addTrack } from '../model/track.ts';

/** Tracks that a field of the section is being filled in. */
export const trackFill = (section: string) =>
  addTrack(`开户-${section}`, `${section}-发生填写行为`);
