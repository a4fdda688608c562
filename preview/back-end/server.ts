import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Connect } from 'vite';
import { faultOf } from './faults.ts';
import { routes } from './routes.ts';
import { sessionOf } from './session.ts';

/** A request as the operations of the simulated back end see it. */
export interface BackEndRequest {
  method: string;
  /** The host key it came in on, such as "membership" or "customer.qvnz". */
  role: string;
  path: string;
  query: URLSearchParams;
  headers: IncomingMessage['headers'];
  /** The decoded JSON, the text of a form, or the raw bytes. */
  body: unknown;
  bytes: Buffer;
}

const ALLOWED_HEADERS =
  'authorization,tradetoken,content-type,corvan-encryption-type,corvan-accept-encryption-type,x-ca-key,x-ca-nonce,x-ca-timestamp,x-ca-signature';

/** Answers what is sent to a name below "localhost"; everything else is the page itself. */
export const backEnd: Connect.NextHandleFunction = (request, response, next) => {
  const name = request.headers.host?.match(/^(.+)\.localhost(?::\d+)?$/)?.[1];
  if (!name) return next();
  answer(name, request, response).catch(error => {
    console.error(error);
    response.statusCode = 500;
    response.end();
  });
};

async function answer(name: string, request: IncomingMessage, response: ServerResponse) {
  const origin = request.headers.origin;
  if (origin) response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Expose-Headers', 'corvan-encryption-type');
  response.setHeader('Cache-Control', 'no-store');
  response.setHeader('Timing-Allow-Origin', '*');
  if (request.method === 'OPTIONS') {
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
    response.setHeader('Access-Control-Allow-Headers', ALLOWED_HEADERS);
    response.setHeader('Access-Control-Max-Age', '7200');
    response.statusCode = 204;
    return response.end();
  }

  const [, role = '', label = ''] = name.match(/^(.*?)(?:\.?s-([\w-]+))?$/) ?? [];
  const session = sessionOf(label);
  const url = new URL(request.url ?? '/', 'http://back-end');
  const bytes = Buffer.concat(await request.toArray());
  const call: BackEndRequest = {
    method: request.method ?? 'GET',
    role,
    path: url.pathname,
    query: url.searchParams,
    headers: request.headers,
    body: bodyOf(request.headers['content-type'] ?? '', bytes),
    bytes,
  };

  if (role === 'control') {
    session.faults.push(...(call.body as typeof session.faults));
    return response.end();
  }
  session.calls.push(call);
  if (await faultOf(session, call, response)) return;

  const operation = routes[`${call.method} ${call.path}`];
  const result = operation ? await operation(call, session) : { status: 404, message: 'not found' };
  if (!operation) {
    console.warn(`back end: no operation ${call.method} ${role} ${call.path}`);
    response.statusCode = 404;
  }
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.end(JSON.stringify(result));
}

function bodyOf(type: string, bytes: Buffer): unknown {
  if (!bytes.length) return null;
  if (type.includes('json')) return JSON.parse(bytes.toString());
  return type.startsWith('text/') || type.includes('urlencoded') ? bytes.toString() : bytes;
}
