import { trackEvent } from '../model/track.ts';

/** Tracks that a field of the section is being filled in. */
export const trackFill = (section: string) => trackEvent(section, '发生填写行为');
