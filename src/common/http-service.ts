import type { Reader } from '../platform/record.ts';
import { announce } from './announce.ts';
import { read, write } from './back-end.ts';
import { getCommonQueryParameters } from './common-model.ts';
import { futureHost, type HostRole } from './corvan-host.ts';
import { type HttpRequest, JSON_TYPE, request } from './http-client.ts';
import { type Operation, type Result, resultOf } from './result.ts';

const LIMITS = { total: 60_000 };

/**
 * Makes the operations of a back end of the points mall or the membership centre. Each is a row: path, reader of the
 * data and, if it sends something, its body made from the caller's arguments. `envelope` finds success, message and
 * data in a whole answer. With `tells` a failure's message is shown.
 *
 *     const mall = httpService('membership', mallResponse);
 *     export const getTaskCombos = mall.read('/score/task/combos', present(TaskCombo));
 *     export const getRecords = mall.read('/score/records', History, (page: number) => ({ page }));
 *     export const signIn = mall.write('/score/sign_in', ScoreSignIn);
 */
export function httpService(
  role: HostRole,
  envelope: Reader<Result<unknown>>,
  { tells = false } = {},
) {
  const host = futureHost(role);

  type Call = Pick<HttpRequest, 'method' | 'body' | 'end'>;
  const call = <T>(path: string, reader: Reader<T>, rest: Call) => {
    const headers = { 'content-type': JSON_TYPE };
    const send = async () => {
      const url = (await host()) + path;
      return request({ ...rest, url, query: getCommonQueryParameters(), headers, limits: LIMITS });
    };
    return resultOf(send, { envelope, read: reader, caller: 'commonResponseException' });
  };

  const operation = <A extends unknown[], T>(silent: Operation<A, T>) =>
    tells ? telling(silent) : silent;
  type Body<A extends unknown[]> = (...args: A) => object;

  return {
    /** A GET, or a POST whose body is part of the question. */
    read: <T, A extends unknown[] = []>(path: string, reader: Reader<T>, bodyOf?: Body<A>) =>
      operation((...args: A) => {
        const method = bodyOf ? 'POST' : 'GET';
        const body = bodyOf?.(...args);
        const question = role + path + JSON.stringify(body);
        return read(question, end => call(path, reader, { method, body, end }));
      }),
    write: <T, A extends unknown[] = []>(path: string, reader: Reader<T>, bodyOf?: Body<A>) =>
      operation((...args: A) =>
        write(() => call(path, reader, { method: 'POST', body: bodyOf?.(...args) })),
      ),
  };
}

/** Results whose message was shown: readers that share an answer show it once. */
const told = new WeakSet<Result<unknown>>();

const telling =
  <A extends unknown[], T>(silent: Operation<A, T>): Operation<A, T> =>
  async (...args) => {
    const result = await silent(...args);
    if (!result.isSuccess && !told.has(result)) announce(result.message);
    told.add(result);
    return result;
  };
