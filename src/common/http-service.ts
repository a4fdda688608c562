import { isObject, json, list, type Reader } from '../platform/record.ts';
import { announce } from './announce.ts';
import { accessToken, bearer, getCommonQueryParameters } from './common-model.ts';
import { futureHost, type HostRole } from './corvan-host.ts';
import { type HttpRequest, JSON_TYPE, request } from './http-client.ts';
import { type HttpAnswer, HttpError, isFromGateway } from './http-error.ts';
import { networkErrorText } from './network-error.ts';
import { failure, type Result } from './result.ts';

export interface Operation<T, A extends unknown[]> {
  (...args: A): Promise<Result<T>>;
  /** Leaves a failure's message to the caller, for a view that tells it. */
  quiet: (...args: A) => Promise<Result<T>>;
}

const LIMITS = { total: 60_000 };

/** Reads on their way. Equal ones share an answer, unless something was sent meanwhile. */
const reads = new Map<string, Promise<Result<unknown>>>();
// after a time out of sight, an answer may be outdated by what was done elsewhere, or never come
document.addEventListener('visibilitychange', () => reads.clear());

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

  async function call<T>(
    method: HttpRequest['method'],
    path: string,
    reader: Reader<T>,
    body?: object,
  ): Promise<Result<T>> {
    const read = (answer: HttpAnswer): Result<T> => {
      if (answer.body == null) return networkFailure(answer.body);
      const result = envelope(answer.body);
      const { isSuccess, data } = result;
      return {
        ...result,
        data: isSuccess && data != null ? reader(data, 'data') : null,
        isFromGateway: isFromGateway(answer),
      };
    };
    return host()
      .then(address => send(method, address + path, body))
      .then(read)
      .catch(networkFailure);
  }

  function get<T>(path: string, reader: Reader<T>): Operation<T, []> {
    const key = `${role}${path}`;
    return operation(() => {
      const shared = reads.get(key) ?? call('GET', path, reader);
      reads.set(key, shared);
      return (shared as Promise<Result<T>>).finally(() => {
        if (reads.get(key) === shared) reads.delete(key);
      });
    });
  }

  const post = <T, A extends unknown[] = []>(
    path: string,
    reader: Reader<T>,
    body?: (...args: A) => object,
  ): Operation<T, A> =>
    operation((...args) =>
      call('POST', path, reader, body?.(...args)).finally(() => reads.clear()),
    );

  return { get, post };
}

/** Messages that the user has read: callers that share an answer tell it once. */
const told = new WeakSet<Result<unknown>>();

const operation = <T, A extends unknown[]>(
  quiet: (...args: A) => Promise<Result<T>>,
): Operation<T, A> =>
  Object.assign(
    async (...args: A) => {
      const result = await quiet(...args);
      if (!result.isSuccess && !told.has(result)) announce(result.message);
      told.add(result);
      return result;
    },
    { quiet },
  );

/** A server's refusal in JSON is an answer like any other. */
async function send(
  method: HttpRequest['method'],
  url: string,
  body?: object,
): Promise<HttpAnswer> {
  const headers: Record<string, string> = { 'content-type': JSON_TYPE };
  if (accessToken.value) headers.authorization = bearer(accessToken.value);
  const query = getCommonQueryParameters();
  try {
    return await request({ method, url, query, headers, body, limits: LIMITS });
  } catch (error) {
    if (error instanceof HttpError && isObject(error.answer?.body)) return error.answer;
    throw error;
  }
}

const networkFailure = (error: unknown) =>
  failure(networkErrorText('commonResponseException', error));

/** Reads a list without its missing items; an empty list counts as none. */
export const listFromJson =
  <T>(item: Reader<T>): Reader<T[] | null> =>
  (value, where = '') => {
    const items = list(json)(value, where).filter(each => each != null);
    return items.length ? items.map((each, index) => item(each, `${where}[${index}]`)) : null;
  };
