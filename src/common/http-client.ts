import { decrypt, encrypt } from './body-encryption.ts';
import { accessToken, bearer, configuration } from './common-model.ts';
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
  /** The signing code if it is loaded: importing it again delays a request while the page is busy. */
  sign?: typeof signatureHeaders;
  /** Encrypts the body if the host's settings allow it. */
  encrypt?: boolean;
  /** Leaves the answer's body as bytes. */
  isFile?: boolean;
}

export const JSON_TYPE = 'application/json; charset=utf-8';

/** The value of both encryption headers: this body is encrypted, the answer may be. */
const ENCRYPTION = 'v2';

const signing = () => import('./sign-request.ts');
/** `check-settings.ts` refuses other addresses of the OAuth back end. */
const isSigned = (url: URL) => /^(test-)?oauth/.test(url.hostname);

/**
 * Sends a request to one of the broker's back ends, with the user's token, signed and logged. Rejects with an
 * `HttpError` unless the status is 200 to 299.
 */
export async function request(call: HttpRequest): Promise<HttpAnswer> {
  const { method, limits, end, isFile } = call;
  const query = queryText(Object.entries(call.query ?? {}));
  const url = query ? `${call.url}?${query}` : call.url;
  const headers = new Headers(call.headers);
  if (accessToken.value) headers.set('authorization', bearer(accessToken.value));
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
    if (call.encrypt && body instanceof Uint8Array) {
      headers.set('corvan-encryption-type', ENCRYPTION);
      body = await encrypt(body);
    }
  }

  let received: string | null | undefined;
  try {
    const raw = await send({ method, url, headers, body, limits, end });
    const bytes = await plain(raw);
    const isText = !isFile || !isGood(raw.status);
    received = isText ? textOf(bytes) : bytes && `${bytes.length} bytes`;
    const answer = read(raw, received);
    if (isFile) answer.body = bytes;
    logAnswer(method, url, raw, received);
    return answer;
  } catch (error) {
    if (error instanceof HttpError) logFailure(method, url, error, received);
    throw error;
  }
}

/** The decrypted body; undefined if that fails. */
async function plain({ headers, bytes }: RawAnswer) {
  const isEncrypted = headers.get('corvan-encryption-type')?.split(', ').includes(ENCRYPTION);
  return isEncrypted ? decrypt(bytes).catch(() => undefined) : bytes;
}

/** Null for an empty answer. */
const textOf = (bytes: Uint8Array | undefined) =>
  bytes && (new TextDecoder().decode(bytes) || null);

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
  // first, since an error page may call itself JSON
  if (!isGood(status)) throw new HttpError('status', `Http status error [${status}]`, answer);
  if (!isReadable) throw new HttpError('malformed', 'The answer cannot be read', answer);
  return answer;
}

const isGood = (status: number) => status >= 200 && status < 300;
