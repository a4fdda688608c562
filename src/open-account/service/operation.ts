import { read, write } from '../../common/back-end.ts';
import { HttpError, isFromGateway } from '../../common/http-error.ts';
import { networkErrorText } from '../../common/network-error.ts';
import { failure, LOGGED_OUT, type Result } from '../../common/result.ts';
import * as plugin from '../../platform/corvan-trade-plugin.ts';
import { isObject, type Reader } from '../../platform/record.ts';
import { t } from '../../strings/text.ts';
import { getFormField } from '../model/oa-model.ts';
import { type Host, type Query, send } from './channel.ts';
import { failureOf, resultOf } from './envelope.ts';

/** A row of the tables of operations. */
export interface Operation<A extends unknown[], T> {
  method: 'GET' | 'POST' | 'PUT';
  host: Host;
  path: string;
  /** The name in the log; the path by default. */
  tag?: string;
  /** Both run for each request, so that a repeat sends the current answers. */
  query?: (...args: A) => Query;
  body?: (...args: A) => unknown;
  read: Reader<T>;
  /** The answer may come without an envelope. */
  bare?: boolean;
  /** A success without data counts as a failure. False by default. */
  needsData?: boolean | ((...args: A) => boolean);
  encrypt?: boolean;
  answerLimit?: number;
  /** Stores the result of a success. */
  keep?: (data: T | null, ...args: A) => void;
}

/** Makes a row callable. Every call ends in a result. */
export function operation<A extends unknown[], T>(row: Operation<A, T>) {
  const { method, host, path, tag = path, query, body, encrypt, answerLimit } = row;
  const { needsData = false } = row;

  const attempt = async (args: A, end?: AbortSignal): Promise<Result<T>> => {
    try {
      const call = { method, host, path, encrypt, answerLimit, end };
      const answer = await send({ ...call, query: query?.(...args), body: body?.(...args) });
      return resultOf(answer.body, row.read, row.bare ?? false);
    } catch (error) {
      return failureOfError(tag, error);
    }
  };
  const ask = (args: A) => {
    const question = [host, path, getFormField('license'), query?.(...args)];
    return read(JSON.stringify(question), end => attempt(args, end));
  };

  return async (...args: A): Promise<Result<T>> => {
    const reply = await (method === 'GET'
      ? ask(args)
      : write(() => attempt(args), { again: true }));
    if (reply.code === LOGGED_OUT) plugin.closeFlutterPage().catch(() => {});
    if (!reply.isSuccess) return reply;
    const isNeeded = typeof needsData === 'function' ? needsData(...args) : needsData;
    if (isNeeded && !reply.data) return failure(t('noData'));
    try {
      row.keep?.(reply.data, ...args);
    } catch (error) {
      return failureOfError(tag, error);
    }
    return reply;
  };
}

/** The server's error if it sent one, else that the connection failed. */
function failureOfError(tag: string, error: unknown): Result<never> {
  const answer = error instanceof HttpError && error.kind === 'status' ? error.answer : undefined;
  const body = answer?.body;
  if (answer && isObject(body) && body.is_succ !== true && isObject(body.data))
    return { ...failureOf(body.data), isFromGateway: isFromGateway(answer) };
  const message = networkErrorText(`AuthResponse:${tag}`, error);
  return failure(answer?.statusText || message);
}
