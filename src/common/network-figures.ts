import { reportNetworkEvent } from '../platform/corvan-trade-plugin.ts';
import type { HttpFailure } from './http-error.ts';

/** The host app keeps connection statistics of these back ends. */
const isTimed = (host: string) => /oauth|customer/.test(host);

/** Below two milliseconds the request has used an open connection. */
const isConnecting = (ms: number) => ms > 1;

export function reportFirstByte(host: string, ms: number) {
  if (isTimed(host)) reportNetworkEvent(host, 'requestTTFB', ms);
}

/** For a request without an answer. A time-out counts as the time to the first byte. */
export function reportNoAnswer(host: string, ms: number, kind: HttpFailure, connected: boolean) {
  if (kind === 'send' || kind === 'answer') reportFirstByte(host, ms);
  else if (!connected && isTimed(host) && isConnecting(ms))
    reportNetworkEvent(host, 'connectionFailed', ms, 'Network error');
}

/** Only the browser knows how long connecting took, and tells it if the server sends `Timing-Allow-Origin`. */
new PerformanceObserver(list => {
  for (const entry of list.getEntries() as PerformanceResourceTiming[]) {
    if (entry.initiatorType !== 'xmlhttprequest') continue;
    const host = new URL(entry.name).hostname;
    const ms = Math.round(entry.connectEnd - entry.domainLookupStart);
    if (isTimed(host) && isConnecting(ms)) reportNetworkEvent(host, 'connectionSuccess', ms);
  }
}).observe({ type: 'resource' });
