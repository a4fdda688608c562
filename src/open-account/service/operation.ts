import { read, write } from '../../common/back-end.ts';
import { networkErrorText } from '../../common/network-error.ts';
import { failure, LOGGED_OUT, type Operation, resultOf } from '../../common/result.ts';
import * as plugin from '../../platform/corvan-trade-plugin.ts';
import type { Reader } from '../../platform/record.ts';
import { t } from '../../strings/text.ts';
import { getFormField } from '../model/oa-model.ts';
import { untilSaved } from '../model/saved-application.ts';
import { type Call, send } from './channel.ts';
import { envelope } from './envelope.ts';

/** A row of the tables of operations. */
interface Row<A extends unknown[], T> extends Omit<Call, 'query' | 'body' | 'end'> {
  /** The name in the log; the path by default. */
  tag?: string;
  /** Both run for each request, so that a repeat sends the current answers. */
  query?: (...args: A) => Call['query'];
  body?: (...args: A) => unknown;
  read: Reader<T>;
  /** The answer may come without an envelope. */
  bare?: boolean;
  /** A success without data counts as a failure. False by default. */
  needsData?: boolean | ((...args: A) => boolean);
  /** Stores the result of a success. */
  keep?: (data: T | null, ...args: A) => void;
}

/** Makes a row callable. */
export function operation<A extends unknown[], T>(row: Row<A, T>): Operation<A, T> {
  const { tag, query, body, read: reader, bare = false, needsData = false, keep, ...call } = row;
  const caller = `AuthResponse:${tag ?? call.path}`;
  const attempt = (args: A, end?: AbortSignal) =>
    resultOf(async () => send({ ...call, query: query?.(...args), body: body?.(...args), end }), {
      envelope: envelope(bare),
      read: reader,
      caller,
      errorText: ({ statusText }) => statusText,
    });
  const ask = (args: A) => {
    const question = [call.host, call.path, getFormField('license'), query?.(...args)];
    return read(JSON.stringify(question), end => attempt(args, end));
  };

  return async (...args) => {
    const reply = await (call.method === 'GET'
      ? ask(args)
      : write(() => attempt(args), { again: true }));
    if (reply.code === LOGGED_OUT)
      untilSaved()
        .then(() => plugin.closeFlutterPage())
        .catch(() => {});
    if (!reply.isSuccess) return reply;
    const isNeeded = typeof needsData === 'function' ? needsData(...args) : needsData;
    if (isNeeded && !reply.data) return failure(t('noData'));
    try {
      keep?.(reply.data, ...args);
      return reply;
    } catch (error) {
      return failure(networkErrorText(caller, error));
    }
  };
}
