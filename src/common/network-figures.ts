import { reportNetworkEvent } from '../platform/corvan-trade-plugin.ts';
import type { HttpFailure } from './http-error.ts';

/** The host app keeps statistics on the lines to these back ends. */
const isTimed = (host: string) => /oauth|customer/.test(host);

/** What takes less than two milliseconds was no connecting at all. */
const isConnecting = (ms: number) => ms > 1;

export function reportFirstByte(host: string, ms: number) {
  if (isTimed(host)) reportNetworkEvent(host, 'requestTTFB', ms);
}

/** For a request that ended before an answer began; waiting in vain is a figure, too. */
export function reportNoAnswer(host: string, ms: number, kind: HttpFailure, connected: boolean) {
  if (kind === 'send' || kind === 'answer') reportFirstByte(host, ms);
  else if (!connected && isTimed(host) && isConnecting(ms))
    reportNetworkEvent(host, 'connectionFailed', ms, 'Network error');
}

/** The browser alone knows how long connecting took, and tells where the server allows it. */
new PerformanceObserver(list => {
  for (const entry of list.getEntries() as PerformanceResourceTiming[]) {
    if (entry.initiatorType !== 'xmlhttprequest') continue;
    const host = new URL(entry.name).hostname;
    const ms = Math.round(entry.connectEnd - entry.domainLookupStart);
    if (isTimed(host) && isConnecting(ms)) reportNetworkEvent(host, 'connectionSuccess', ms);
  }
}).observe({ type: 'resource' });
