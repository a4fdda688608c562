import { HttpError } from './http-error.ts';

/** In milliseconds: one for the whole request, or one for each of its phases. */
export type Limits =
  | { total: number }
  | {
      /** Until the first bytes of the body have left; without a body the answer's limit says it all. */
      connect: number;
      /** From there until the body is sent; without it, sending ends once nothing moves any more. */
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
}

export interface RawAnswer {
  status: number;
  statusText: string;
  header: (name: string) => string | null;
  bytes: Uint8Array<ArrayBuffer>;
}

/** Sends as it stands and answers whatever the status; rejects with an `HttpError` and always ends. */
export function send({ method, url, headers, body, limits }: RawRequest): Promise<RawAnswer> {
  return new Promise((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    xhr.open(method, url);
    xhr.responseType = 'arraybuffer';
    headers?.forEach((value, name) => {
      xhr.setRequestHeader(name, value);
    });
    xhr.timeout = 'total' in limits ? limits.total : limits.connect + limits.answer;
    xhr.onloadend = () => {
      if (!xhr.status) return reject(new HttpError('network', 'Network error'));
      resolve({
        status: xhr.status,
        statusText: xhr.statusText,
        header: name => xhr.getResponseHeader(name),
        bytes: new Uint8Array(xhr.response),
      });
    };
    xhr.send(body ?? null);
  });
}
