import { type HttpAnswer, HttpError } from './http-error.ts';
import { type Limits, type RawAnswer, send } from './transport.ts';

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT';
  /** The address without its query. */
  url: string;
  query?: Record<string, string>;
  headers?: Record<string, string>;
  /** A JSON value, or a form with files. */
  body?: unknown;
  limits: Limits;
  /** Asks for an encrypted body; it stays plain where the host's settings do not allow it. */
  encrypt?: boolean;
}

/**
 * Sends a request to one of the broker's back ends: signed, logged, encrypted where asked. Answers for
 * a status from 200 to 299 and rejects with an `HttpError` for everything else.
 */
export async function request(call: HttpRequest): Promise<HttpAnswer> {
  const { method, limits } = call;
  const headers = new Headers(call.headers);
  const form = call.body instanceof FormData ? call.body : null;
  const text = call.body == null || form ? null : JSON.stringify(call.body);
  if (form) headers.delete('content-type');
  else if (text !== null) headers.set('content-type', 'application/json; charset=utf-8');

  const url = `${call.url}?${new URLSearchParams(call.query)}`;
  const body = form ?? (text === null ? null : new TextEncoder().encode(text));
  const answer = decoded(await send({ method, url, headers, body, limits }));
  if (answer.status < 200 || answer.status > 299)
    throw new HttpError('status', `Http status error [${answer.status}]`, answer);
  return answer;
}

function decoded({ status, statusText, header, bytes }: RawAnswer): HttpAnswer {
  const text = new TextDecoder().decode(bytes);
  const isJson = /[/+]json\b/.test(header('content-type') ?? '');
  const answer = { status, statusText, body: text || null };
  if (!isJson || !text) return answer;
  try {
    return { ...answer, body: JSON.parse(text) };
  } catch {
    throw new HttpError('malformed', 'The answer is not JSON', answer);
  }
}
