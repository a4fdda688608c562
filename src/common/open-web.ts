import { openWebPage, reportError } from '../platform/corvan-trade-plugin.ts';

/** Within this time a second tap on the same thing is the same tap. */
const SAME_TAP_MS = 1000;

let last = { url: '', at: Number.NEGATIVE_INFINITY };

/** Opens an address in the host app's web page; without one nothing happens. */
export function openWeb(url: string | null | undefined) {
  if (!url?.trim()) return;
  const at = performance.now();
  if (url === last.url && at - last.at < SAME_TAP_MS) return;
  last = { url, at };
  openWebPage(url).catch(reportError);
}
