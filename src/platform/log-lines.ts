import { encodeCall } from './codec.ts';
import { sendMessage } from './host-port.ts';
import { redact } from './redact.ts';
import { whenIdle } from './when-idle.ts';

type LogKind = 'code' | 'behavior' | 'network';

const queue: [LogKind, string][] = [];
let scheduled = false;

/** Longer lines are cut: a server's whole answer would block a cheap phone for a moment. */
const MOST = 50_000;

/** Queues a line for the host's log store. */
export function logLine(type: LogKind, message: string) {
  queue.push([type, message.slice(0, MOST)]);
  if (scheduled) return;
  scheduled = true;
  whenIdle(flushLogLines, 2000);
}

/** Sends what is queued, in order; also called before the module closes. */
export function flushLogLines() {
  scheduled = false;
  for (const [type, message] of queue.splice(0))
    sendMessage(
      'corvantrade_plugin',
      encodeCall('loganWrite', { type, message: redact(message) }),
    ).catch(() => {});
}

document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'hidden') flushLogLines();
});
