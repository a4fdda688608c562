import { isObject, json, list, type Reader } from '../platform/record.ts';
import { announce } from './announce.ts';
import { read, write } from './back-end.ts';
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

/**
 * The operations of one back end, each a row: path, reader of its data and, where it sends something,
 * its body made from the caller's arguments. `envelope` reads from a whole answer whether it is a
 * success, and finds its message and its data. A failure's message is shown to the user.
 *
 *     const mall = httpService('membership', mallResponse);
 *     export const getTaskCombos = mall.get('/score/task/combos', listFromJson(TaskCombo));
 *     export const getRecords = mall.ask('/score/records', History, (page: number) => ({ page }));
 *     export const signIn = mall.post('/score/sign_in', ScoreSignIn);
 */
export function httpService(role: HostRole, envelope: Reader<Result<unknown>>) {
  const host = futureHost(role);

  async function call<T>(
    method: HttpRequest['method'],
    path: string,
    reader: Reader<T>,
    body?: object,
    end?: AbortSignal,
  ): Promise<Result<T>> {
    const resultOf = (answer: HttpAnswer): Result<T> => {
      if (answer.body == null) return networkFailure(answer.body);
      const result = envelope(answer.body);
      const { isSuccess, data } = result;
      return {
        ...result,
        ...(answer.status === 401 && { code: 401 }),
        data: isSuccess && data != null ? reader(data, 'data') : null,
        isFromGateway: isFromGateway(answer),
      };
    };
    return host()
      .then(address => send(method, address + path, body, end))
      .then(resultOf)
      .catch(networkFailure);
  }

  type Body<A extends unknown[]> = (...args: A) => object;

  const get = <T>(path: string, reader: Reader<T>): Operation<T, []> =>
    operation(() => read(role + path, end => call('GET', path, reader, undefined, end)));

  /** A read whose question needs a body. */
  const ask = <T, A extends unknown[]>(path: string, reader: Reader<T>, body: Body<A>) =>
    operation((...args: A) => {
      const question = body(...args);
      const key = role + path + JSON.stringify(question);
      return read(key, end => call('POST', path, reader, question, end));
    });

  const post = <T, A extends unknown[] = []>(
    path: string,
    reader: Reader<T>,
    body?: Body<A>,
  ): Operation<T, A> =>
    operation((...args) => write(() => call('POST', path, reader, body?.(...args))));

  return { get, ask, post };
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
  end?: AbortSignal,
): Promise<HttpAnswer> {
  const headers: Record<string, string> = { 'content-type': JSON_TYPE };
  if (accessToken.value) headers.authorization = bearer(accessToken.value);
  const query = getCommonQueryParameters();
  try {
    return await request({ method, url, query, headers, body, limits: LIMITS, end });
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
