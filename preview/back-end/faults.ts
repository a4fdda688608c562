import type { ServerResponse } from 'node:http';
import type { BackEndRequest } from './server.ts';
import type { Session } from './session.ts';

/**
 * What goes wrong, for the next `times` requests (once, unless told) whose path contains `path`. "lost" does
 * what was asked, but the line breaks in the middle of the answer; "late" answers like "answer", and does
 * what was asked once the test says so.
 */
export interface Fault {
  path: string;
  times?: number;
  kind: 'answer' | 'late' | 'stall' | 'stall-midway' | 'break' | 'lost' | 'html';
  status?: number;
  body?: unknown;
}

/** The fault that waits for this request. */
export function nextFault(session: Session, { path }: BackEndRequest): Fault | undefined {
  const fault = session.faults.find(each => path.includes(each.path) && (each.times ?? 1) > 0);
  if (fault) fault.times = (fault.times ?? 1) - 1;
  return fault;
}

/** Silence lasts until the caller gives up: whoever waits for ever is found out. */
export function spoil(response: ServerResponse, { kind, status = 200 }: Fault) {
  response.statusCode = status;
  if (kind === 'break') return response.destroy();
  if (kind === 'html') {
    response.setHeader('Content-Type', 'text/html');
    response.end('<html><body>Welcome to the hotel network. Please log in.</body></html>');
  }
  if (kind === 'stall-midway' || kind === 'lost') {
    response.setHeader('Content-Type', 'application/json; charset=utf-8');
    response.write('{"is_succ": true, ');
  }
  if (kind === 'lost') setTimeout(() => response.destroy(), 100);
}
