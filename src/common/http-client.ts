import { configuration } from './common-model.ts';
import { type HttpAnswer, HttpError } from './http-error.ts';
import { logAnswer, logFailure, logRequest } from './network-log.ts';
import { queryText } from './query-text.ts';
import type { signatureHeaders } from './sign-request.ts';
import { type RawAnswer, type RawRequest, send } from './transport.ts';

export interface HttpRequest extends Pick<RawRequest, 'limits' | 'end'> {
  method: 'GET' | 'POST' | 'PUT';
  /** The address without its query. */
  url: string;
  query?: Record<string, string>;
  headers?: Record<string, string>;
  /** A JSON value, or a form with files. */
  body?: unknown;
  /** The code that signs, where it is there already: importing it again takes a busy page several turns. */
  sign?: typeof signatureHeaders;
  /** Asks for an encrypted body; it stays plain where the host's settings do not allow it. */
  encrypt?: boolean;
}

export const JSON_TYPE = 'application/json; charset=utf-8';

/** The value of the headers that announce an encrypted body, or that one can be read. */
const ENCRYPTION = 'v2';

// the ciphers are loaded when a request first needs them: no first screen waits for them
const bodyEncryption = () => import('./body-encryption.ts');
const signing = () => import('./sign-request.ts');
const isSigned = (url: URL) => /^(test-)?oauth/.test(url.hostname);

/**
 * Sends a request to one of the broker's back ends: signed, logged, encrypted where asked. Resolves for
 * a status from 200 to 299 and rejects with an `HttpError` for whatever else becomes of it.
 */
export async function request(call: HttpRequest): Promise<HttpAnswer> {
  const { method, limits, end } = call;
  const query = queryText(Object.entries(call.query ?? {}));
  const url = query ? `${call.url}?${query}` : call.url;
  const headers = new Headers(call.headers);
  const form = call.body instanceof FormData ? call.body : null;
  // made once: the digest, the log line and the server must see the same text
  const text = call.body == null || form ? null : JSON.stringify(call.body);
  if (form)
    headers.delete('content-type'); // the browser adds it with the form's boundary
  else if (text !== null) headers.set('content-type', JSON_TYPE);

  const address = new URL(url);
  if (!form && isSigned(address)) {
    const sign = call.sign ?? (await signing()).signatureHeaders;
    const signature = await sign(method, address, text);
    for (const [name, value] of Object.entries(signature)) headers.set(name, value);
  }
  logRequest(method, url, headers, form ? 'multipart/form-data' : text);

  let body = form ?? (text === null ? null : new TextEncoder().encode(text));
  if (configuration.value?.enableCorvanEncryption) {
    headers.set('corvan-accept-encryption-type', ENCRYPTION);
    // the answer needs it: both are on their way together
    bodyEncryption().catch(() => {});
    if (call.encrypt && body instanceof Uint8Array) {
      headers.set('corvan-encryption-type', ENCRYPTION);
      body = (await bodyEncryption()).encrypt(body);
    }
  }

  let received: string | null | undefined;
  try {
    const raw = await send({ method, url, headers, body, limits, end });
    received = await textOf(raw);
    const answer = read(raw, received);
    logAnswer(method, url, raw, received);
    return answer;
  } catch (error) {
    if (error instanceof HttpError) logFailure(method, url, error, received);
    throw error;
  }
}

/** The answer's text, null when it is empty; undefined when it cannot be decrypted. */
async function textOf({ headers, bytes }: RawAnswer): Promise<string | null | undefined> {
  try {
    const encrypted = headers.get('corvan-encryption-type')?.split(', ').includes(ENCRYPTION);
    const plain = encrypted ? (await bodyEncryption()).decrypt(bytes) : bytes;
    return new TextDecoder().decode(plain) || null;
  } catch {
    return undefined;
  }
}

function read(
  { status, statusText, headers }: RawAnswer,
  text: string | null | undefined,
): HttpAnswer {
  const answer: HttpAnswer = { status, statusText, body: text ?? null };
  let isReadable = text !== undefined;
  if (text && /[/+]json\b/.test(headers.get('content-type') ?? ''))
    try {
      answer.body = JSON.parse(text);
    } catch {
      isReadable = false;
    }
  // an error page that calls itself JSON is still first of all an error
  if (!isGood(status)) throw new HttpError('status', `Http status error [${status}]`, answer);
  if (!isReadable) throw new HttpError('malformed', 'The answer cannot be read', answer);
  return answer;
}

const isGood = (status: number) => status >= 200 && status < 300;
