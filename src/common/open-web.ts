import { openWebPage, reportError } from '../platform/corvan-trade-plugin.ts';

/** Opens an address in the host app's web page; without one nothing happens. */
export function openWeb(url: string | null | undefined) {
  if (url?.trim()) openWebPage(url).catch(reportError);
}
