import type { ServerResponse } from 'node:http';
import type { BackEndRequest } from './server.ts';
import type { Session } from './session.ts';

/** What goes wrong, for the next `times` requests (once, unless told) whose path contains `path`. */
export interface Fault {
  path: string;
  times?: number;
  kind: 'answer' | 'stall' | 'stall-midway' | 'break' | 'html';
  status?: number;
  body?: unknown;
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Spoils the answer when a fault waits for this request. */
export async function faultOf(
  session: Session,
  { path }: BackEndRequest,
  response: ServerResponse,
): Promise<boolean> {
  const fault = session.faults.find(each => path.includes(each.path) && (each.times ?? 1) > 0);
  if (!fault) return false;
  fault.times = (fault.times ?? 1) - 1;
  response.statusCode = fault.status ?? 200;
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  switch (fault.kind) {
    case 'answer':
      response.end(JSON.stringify(fault.body ?? null));
      break;
    case 'html':
      response.setHeader('Content-Type', 'text/html');
      response.end('<html><body>Welcome to the hotel network. Please log in.</body></html>');
      break;
    case 'break':
      response.destroy();
      break;
    case 'stall-midway':
      response.write('{"is_succ": true, ');
      await wait(120_000);
      response.destroy();
      break;
    case 'stall':
      await wait(120_000);
      response.destroy();
  }
  return true;
}
