import { session } from '../model/session.ts';
import { addTrackLengthOfTime, trackEvent } from '../model/track.ts';

/** Tracks an event of a step, and the whole seconds since the step was shown. */
export function trackWithTime(section: string, event = '点击下一步') {
  trackEvent(section, event);
  trackTime(section);
}

export function trackTime(section: string) {
  const seconds = Math.trunc((Date.now() - session.pageStartTime) / 1000);
  addTrackLengthOfTime(`开户-${section}`, String(seconds));
}
