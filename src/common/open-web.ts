import { openWebPage, reportError } from '../platform/corvan-trade-plugin.ts';

/** A second tap on the same thing doesn't count within this time. */
const SAME_TAP_MS = 1000;

let last = { target: '', at: Number.NEGATIVE_INFINITY };

/** Notes a tap on an address or a banner. Returns false if it doesn't count. */
export function noteTap(target: string): boolean {
  const at = performance.now();
  if (target === last.target && at - last.at < SAME_TAP_MS) return false;
  last = { target, at };
  return true;
}

/** Opens an address, if there is one, in the host app's web page. */
export function openWeb(url: string | null | undefined) {
  if (!url?.trim() || !noteTap(url)) return;
  openWebPage(url).catch(reportError);
}
