import { HttpError, type HttpFailure } from './http-error.ts';
import { reportFirstByte, reportNoAnswer } from './network-figures.ts';

/** In milliseconds: one for the whole request, or one for each of its phases. */
type Limits =
  | { total: number }
  | {
      /** Until the first bytes of the body are sent. Without a body only `answer` counts. */
      connect: number;
      /** From there until the body is sent. By default sending fails when nothing moves for a minute. */
      send?: number;
      /** From the end of sending to the last byte of the answer. */
      answer: number;
    };

export interface RawRequest {
  method: string;
  url: string;
  headers?: Headers;
  body?: Uint8Array<ArrayBuffer> | FormData | null;
  limits: Limits;
  /** Ends the request when it is aborted. */
  end?: AbortSignal | undefined;
}

export interface RawAnswer {
  status: number;
  statusText: string;
  headers: Headers;
  bytes: Uint8Array<ArrayBuffer>;
}

const STANDSTILL_MS = 60_000;

const timeOut = {
  connect: (ms: number) => `Connecting timed out [${ms}ms]`,
  send: (ms: number) => `Sending timeout[${ms}ms]`,
  answer: (ms: number) => `Receiving data timeout[${ms}ms]`,
} satisfies Partial<Record<HttpFailure, unknown>>;

const ended = () => new HttpError('ended', 'Nobody waits for it any more');

/**
 * Sends a request as given. Resolves with any answer, whatever its status, and rejects with an `HttpError` if none
 * comes in time.
 */
export function send({ method, url, headers, body, limits, end }: RawRequest): Promise<RawAnswer> {
  return new Promise((resolve, reject) => {
    if (end?.aborted) return reject(ended());
    const xhr = new XMLHttpRequest();
    xhr.open(method, url);
    xhr.responseType = 'arraybuffer';
    headers?.forEach((value, name) => {
      xhr.setRequestHeader(name, value);
    });

    let failure = new HttpError('network', 'Network error');
    const fail = (error: HttpError) => {
      failure = error;
      xhr.abort();
    };
    let stopTimer = () => {};
    const limit = (phase: keyof typeof timeOut, ms: number) => {
      stopTimer();
      stopTimer = startTimer(ms, () => fail(new HttpError(phase, timeOut[phase](ms))));
    };
    end?.addEventListener('abort', () => fail(ended()));

    const { hostname } = new URL(url);
    const start = performance.now();
    const elapsed = () => Math.round(performance.now() - start);
    let connected = false;
    let answered = false;
    xhr.onreadystatechange = () => {
      if (xhr.readyState !== XMLHttpRequest.HEADERS_RECEIVED) return;
      answered = true;
      reportFirstByte(hostname, elapsed());
    };
    xhr.onloadend = () => {
      stopTimer();
      if (xhr.status) return resolve(answerOf(xhr));
      if (!answered && failure.kind !== 'ended')
        reportNoAnswer(hostname, elapsed(), failure.kind, connected);
      reject(failure);
    };

    if ('total' in limits) limit('answer', limits.total);
    else if (!body) limit('answer', limits.answer);
    else {
      limit('connect', limits.connect);
      xhr.upload.onprogress = () => {
        if (!connected || !limits.send) limit('send', limits.send ?? STANDSTILL_MS);
        connected = true;
      };
      xhr.upload.onload = () => limit('answer', limits.answer);
    }
    xhr.send(body ?? null);
  });
}

/** Timers stop while a native screen covers the page. One that runs late waits a second more for the answer. */
function startTimer(ms: number, expired: () => void): () => void {
  const due = Date.now() + ms;
  let timer = setTimeout(() => {
    if (Date.now() - due > 1000) timer = setTimeout(expired, 1000);
    else expired();
  }, ms);
  return () => clearTimeout(timer);
}

function answerOf(xhr: XMLHttpRequest): RawAnswer {
  const headers = new Headers();
  for (const line of xhr.getAllResponseHeaders().trim().split('\r\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers.append(line.slice(0, colon), line.slice(colon + 1).trim());
  }
  const { status, statusText } = xhr;
  return { status, statusText, headers, bytes: new Uint8Array(xhr.response) };
}
