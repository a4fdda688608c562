import { isObject, json, list, type Reader } from '../platform/record.ts';
import { announce } from './announce.ts';
import { accessToken, bearer, getCommonQueryParameters } from './common-model.ts';
import { futureHost, type HostRole } from './corvan-host.ts';
import { type HttpRequest, JSON_TYPE, request } from './http-client.ts';
import { HttpError } from './http-error.ts';
import { networkErrorText } from './network-error.ts';

/** How a call of the points mall or the membership centre ends, whatever happened to it. */
export interface Result<T> {
  isSuccess: boolean;
  code: number | null;
  message: string | null;
  /** Only of a success, and absent where the server sent none. */
  data: T | null;
}

const LIMITS = { total: 60_000 };

/**
 * The operations of one back end, each a row: path, reader of its data and, where it sends something,
 * its body made from the caller's arguments. `envelope` reads from a whole answer whether it is a
 * success, and finds its message and its data. A failure's message is shown to the user.
 *
 *     const mall = httpService('membership', mallResponse);
 *     export const getTaskCombos = mall.get('/score/task/combos', listFromJson(TaskCombo));
 *     export const getRecords = mall.post('/score/records', History, (page: number) => ({ page }));
 */
export function httpService(role: HostRole, envelope: Reader<Result<unknown>>) {
  const host = futureHost(role);

  const operation =
    (method: HttpRequest['method']) =>
    <T, A extends unknown[] = []>(path: string, reader: Reader<T>, body?: (...args: A) => object) =>
    async (...args: A): Promise<Result<T>> => {
      const read = (answer: unknown): Result<T> => {
        const result = envelope(answer);
        const { isSuccess, data } = result;
        return { ...result, data: isSuccess && data != null ? reader(data, 'data') : null };
      };
      const result = await host()
        .then(address => send(method, address + path, body?.(...args)))
        .then(answer => (answer == null ? failure(answer) : read(answer)))
        .catch(failure);
      if (!result.isSuccess) announce(result.message);
      return result;
    };

  return { get: operation('GET'), post: operation('POST') };
}

/** The answer's body; a server's refusal in JSON is read like any answer. */
async function send(method: HttpRequest['method'], url: string, body?: object): Promise<unknown> {
  const headers: Record<string, string> = { 'content-type': JSON_TYPE };
  if (accessToken.value) headers.authorization = bearer(accessToken.value);
  const query = getCommonQueryParameters();
  try {
    return (await request({ method, url, query, headers, body, limits: LIMITS })).body;
  } catch (error) {
    if (error instanceof HttpError && isObject(error.answer?.body)) return error.answer.body;
    throw error;
  }
}

const failure = (error: unknown): Result<never> => ({
  isSuccess: false,
  code: -1,
  message: networkErrorText('commonResponseException', error),
  data: null,
});

/** Reads a list without its missing items; an empty list counts as none. */
export const listFromJson =
  <T>(item: Reader<T>): Reader<T[] | null> =>
  (value, where = '') => {
    const items = list(json)(value, where).filter(each => each != null);
    return items.length ? items.map((each, index) => item(each, `${where}[${index}]`)) : null;
  };
