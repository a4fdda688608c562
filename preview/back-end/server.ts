/*
 * Plays the back end inside the Vite development server for requests to names below "localhost".
 * The name tells which host is meant and which session the call belongs to, so parallel users keep
 * separate state. A call is decrypted, parsed, recorded in the session and matched to an operation
 * by method and path. On the way a planned fault may replace the answer, delay the work or spoil
 * the response. The role "control" is the way in for planning faults, releasing delayed work and
 * reading the recorded calls.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Connect } from 'vite';
import { decrypted, encrypted, signatureFault } from './checks.ts';
import { nextFault, spoil } from './faults.ts';
import { routes } from './routes.ts';
import { sessionOf } from './session.ts';

/** A request as the operations of the simulated back end see it. */
export interface BackEndRequest {
  method: string;
  /** The host key it came in on, such as "membership" or "customer.qvnz". */
  role: string;
  path: string;
  /**
   * A name given twice keeps its last value.
   */
  query: Record<string, string>;
  /**
   * Node gives the names in lower case, so look them up that way.
   */
  headers: IncomingMessage['headers'];
  /** The decoded JSON, or a form's texts and files by name. */
  body: unknown;
}

/**
 * The browser checks a cross-origin call against this list before sending it. A new request header
 * of the page's must be added here, or the call never arrives.
 */
export const ALLOWED_HEADERS =
  'authorization,tradetoken,content-type,corvan-encryption-type,corvan-accept-encryption-type,x-ca-key,x-ca-nonce,x-ca-timestamp,x-ca-signature';

/** Answers what is sent to a name below "localhost"; everything else is the page itself. */
export const backEnd: Connect.NextHandleFunction = (request, response, next) => {
  // "membership.s-one.localhost:5173" gives "membership.s-one"; plain "localhost" gives nothing
  // and passes on to the page.
  const name = request.headers.host?.match(/^(.+)\.localhost(?::\d+)?$/)?.[1];
  if (!name) return next();
  // Broken JSON or a failing operation ends up here. Without the catch the request would stay open
  // with no answer.
  answer(name, request, response).catch(error => {
    console.error(error);
    response.statusCode = 500;
    response.end();
  });
};

async function answer(name: string, request: IncomingMessage, response: ServerResponse) {
  const origin = request.headers.origin;
  if (origin) response.setHeader('Access-Control-Allow-Origin', origin);
  // Scripts of another origin cannot read this header unless it is exposed, and it tells them that
  // the body is encrypted.
  response.setHeader('Access-Control-Expose-Headers', 'corvan-encryption-type');
  response.setHeader('Cache-Control', 'no-store');
  response.setHeader('Timing-Allow-Origin', '*');
  // Preflights end here, before a session is looked up, so they neither appear among the calls nor
  // use up a fault.
  if (request.method === 'OPTIONS') {
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
    response.setHeader('Access-Control-Allow-Headers', ALLOWED_HEADERS);
    response.setHeader('Access-Control-Max-Age', '7200');
    response.statusCode = 204;
    return response.end();
  }

  // "customer.qvnz.s-one" splits into the role "customer.qvnz" and the label "one". The first
  // group must be lazy, or it would swallow the label. Without a label, the session named by the
  // empty text is shared.
  const [, role = '', label = ''] = name.match(/^(.*?)(?:\.?s-([\w-]+))?$/) ?? [];
  const session = sessionOf(label);
  const url = new URL(request.url ?? '/', 'http://back-end');
  const bytes = decrypted(request.headers, Buffer.concat(await request.toArray()));
  const call: BackEndRequest = {
    method: request.method ?? 'GET',
    role,
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: request.headers,
    body: await bodyOf(request.headers['content-type'] ?? '', bytes),
  };

  const reply = (status: number, result: unknown) => {
    response.statusCode = status;
    response.setHeader('Content-Type', 'application/json; charset=utf-8');
    // JSON.stringify would give undefined for an operation that returns nothing, so null takes its
    // place.
    const text = JSON.stringify(result ?? null, withFiles);
    if (request.headers['corvan-accept-encryption-type'] !== 'v2') return response.end(text);
    response.setHeader('corvan-encryption-type', 'v2');
    response.end(encrypted(text));
  };
  if (role === 'control') {
    if (Array.isArray(call.body)) session.faults.push(...call.body);
    // The list is emptied before the work starts, so each delayed operation runs once.
    if (call.method === 'PUT') for (const run of session.late.splice(0)) run();
    return reply(200, session.calls);
  }
  // Recorded before the signature and the faults are looked at, so refused and spoilt calls are
  // seen too.
  if (role !== 'preview') session.calls.push(call);

  const wrong = role === 'oauth' && signatureFault(request, url, bytes);
  if (wrong)
    return reply(401, { is_succ: false, data: { error_code: 401, error_description: wrong } });
  // Comes after the signature check, so a call refused there leaves the planned faults untouched.
  const fault = nextFault(session, call);
  const place = `${call.method} ${call.path}`;
  const operation = routes[place] ?? routes[place.replace(/[^/]+$/, '*')];
  // The caller gets the fault's answer now, while the operation waits for a PUT to the control
  // role.
  if (fault?.kind === 'late') session.late.push(() => operation?.(call, session));
  if (fault?.kind === 'answer' || fault?.kind === 'late')
    return reply(fault.status ?? 200, fault.body);
  // These faults spoil the response with the operation not carried out. A "lost" one goes on, so
  // the work is done and only its answer is spoilt.
  if (fault && fault.kind !== 'lost') return spoil(response, fault);
  if (operation) {
    const result = await operation(call, session);
    if (fault) return spoil(response, fault);
    // An operation returns a Response when its answer is not JSON; that goes out with its own
    // status and type, and unencrypted.
    if (!(result instanceof Response)) return reply(200, result);
    response.statusCode = result.status;
    response.setHeader('Content-Type', result.headers.get('Content-Type') ?? 'text/plain');
    return response.end(Buffer.from(await result.arrayBuffer()));
  }
  console.warn(`back end: no operation ${call.method} ${role} ${call.path}`);
  reply(404, { status: 404, message: 'not found' });
}

/**
 * A File turns into {} as JSON, so the recorded uploads would lose their name, type and size.
 */
const withFiles = (_key: string, value: unknown) =>
  value instanceof File ? { name: value.name, type: value.type, size: value.size } : value;

/**
 * Response does the form parsing and needs the whole content type, since that holds the boundary
 * between the parts. Of fields with the same name the last one stays.
 */
async function bodyOf(type: string, bytes: Buffer): Promise<unknown> {
  if (!bytes.length) return null;
  if (type.includes('json')) return JSON.parse(bytes.toString());
  const form = await new Response(new Uint8Array(bytes), {
    headers: { 'Content-Type': type },
  }).formData();
  return Object.fromEntries(form);
}
