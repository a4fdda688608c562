import { addTrack } from '../model/track.ts';

/** Somebody works on a field of the section, whatever comes of it. */
export const trackFill = (section: string) =>
  addTrack(`开户-${section}`, `${section}-发生填写行为`);
