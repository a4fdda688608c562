import { isObject, type Reader } from '../platform/record.ts';
import { type HttpAnswer, HttpError, isFromGateway } from './http-error.ts';
import { networkErrorText } from './network-error.ts';
import { failure, type Result } from './result.ts';

/** Calls a back end. It always ends in a result. */
export type Operation<A extends unknown[], T> = (...args: A) => Promise<Result<T>>;

interface Reading<T> {
  /** Finds in a whole answer whether it is a success, its data, code and message. Throws for what is no answer. */
  envelope: Reader<Result<unknown>>;
  read: Reader<T>;
  /** Stands in the log before the reason why a call failed. */
  caller: string;
  /** What the user reads of an error page; that the connection failed by default. */
  errorText?: (answer: HttpAnswer) => string;
}

/** Sends a request and reads its answer. An empty list counts as no data. */
export async function resultOf<T>(
  send: () => Promise<HttpAnswer>,
  { envelope, read, caller, errorText }: Reading<T>,
): Promise<Result<T>> {
  try {
    const result = envelope((await send()).body);
    return { ...result, data: result.isSuccess ? filled(result.data, read) : null };
  } catch (error) {
    const isStatus = error instanceof HttpError && error.kind === 'status';
    const answer = isStatus ? error.answer : undefined;
    const refusal = answer && refusalIn(answer, envelope);
    if (refusal) return refusal;
    const message = networkErrorText(caller, error);
    return failure((answer && errorText?.(answer)) || message);
  }
}

function filled<T>(data: unknown, read: Reader<T>): T | null {
  const value = isEmpty(data) ? null : read(data, 'data');
  return isEmpty(value) ? null : value;
}
const isEmpty = (value: unknown) => value == null || (Array.isArray(value) && !value.length);

/** A server may refuse with a bad status. A success with one can't be trusted. */
function refusalIn(answer: HttpAnswer, envelope: Reader<Result<unknown>>): Result<never> | null {
  if (!isObject(answer.body)) return null;
  try {
    const result = envelope(answer.body);
    if (result.isSuccess) return null;
    const code = answer.status === 401 ? 401 : result.code;
    return { ...result, data: null, code, isFromGateway: isFromGateway(answer) };
  } catch {
    return null;
  }
}
