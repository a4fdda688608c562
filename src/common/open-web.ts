import { openWebPage, reportError } from '../platform/corvan-trade-plugin.ts';

/** Within this time a second tap on the same thing is the same tap. */
const SAME_TAP_MS = 1000;

let last = { target: '', at: Number.NEGATIVE_INFINITY };

/** Whether the same address or banner was opened within the last second. If not, it counts as opened now. */
export function isSameTap(target: string): boolean {
  const at = performance.now();
  if (target === last.target && at - last.at < SAME_TAP_MS) return true;
  last = { target, at };
  return false;
}

/** Opens an address in the host app's web page; without one nothing happens. */
export function openWeb(url: string | null | undefined) {
  if (!url?.trim() || isSameTap(url)) return;
  openWebPage(url).catch(reportError);
}
