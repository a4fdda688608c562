import { isObject, type Reader } from '../platform/record.ts';
import { t } from '../strings/text.ts';
import { type HttpAnswer, HttpError, isFromGateway } from './http-error.ts';
import { networkErrorText } from './network-error.ts';

/** How a call to a back end has ended. */
export interface Result<T> {
  isSuccess: boolean;
  /** Null after a failure, or if the server sent none. */
  data: T | null;
  /** The server's code; -1 if nobody answered. */
  code?: number | null;
  /** Words for the user. A success may have some, too: `reasonOf` gives only those of a failure. */
  message?: string | null;
  /** Why the server refuses a picture or a bank card. */
  detail?: string;
  /** A gateway has answered. It can't know what the service behind it has done. */
  isFromGateway?: boolean;
}

/** A success without data. */
export const success = (): Result<never> => ({ isSuccess: true, data: null });

export const failure = (message = '', code = -1, detail = ''): Result<never> => ({
  isSuccess: false,
  data: null,
  code,
  message,
  detail,
});

/** Why a call failed, in words for the user; null if it succeeded. */
export const reasonOf = ({ isSuccess, message }: Result<unknown>) =>
  isSuccess ? null : message || t('networkErrorPleaseCheck');

export const isTokenRefused = ({ isFromGateway, code }: Result<unknown>) =>
  !isFromGateway && !!code && (code === 401 || (code >= 10501 && code <= 10509));

/** The code for a user who is no longer logged in, so that no other token helps. */
export const LOGGED_OUT = 10504;

export const needsNewToken = (result: Result<unknown>) =>
  isTokenRefused(result) && result.code !== LOGGED_OUT;

/** True if the service has refused what was sent. After any other failure nobody knows what it did. */
export function isRefusal(result: Result<unknown>): boolean {
  const { isSuccess, isFromGateway, code } = result;
  const isServerError = !code || code < 0 || (code >= 500 && code <= 599);
  return !isSuccess && !isFromGateway && !isServerError && !isTokenRefused(result);
}

/** For a load with "retry": asking again wouldn't change a refusal, so it counts as a success without data. */
export const acceptRefusal = <T>(result: Result<T>): Result<T> =>
  isRefusal(result) ? success() : result;

/** Calls a back end. It always ends in a result. */
export type Operation<A extends unknown[], T> = (...args: A) => Promise<Result<T>>;

interface Reading<T> {
  /** Finds success, data, code and message in the body of an answer. Throws if it has none of them. */
  envelope: Reader<Result<unknown>>;
  read: Reader<T>;
  /** The name in the log, before the reason of a failure. */
  caller: string;
  /** The message for an error page; that the connection failed by default. */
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
    let result = answer && refusalIn(answer, envelope);
    if (!result) {
      const message = networkErrorText(caller, error);
      result = failure((answer && errorText?.(answer)) || message);
    }
    // this status refuses the token, also with an empty body
    return answer?.status === 401 && !isTokenRefused(result) ? { ...result, code: 401 } : result;
  }
}

function filled<T>(data: unknown, read: Reader<T>): T | null {
  const value = isEmpty(data) ? null : read(data, 'data');
  return isEmpty(value) ? null : value;
}
const isEmpty = (value: unknown) => value == null || (Array.isArray(value) && !value.length);

/** The refusal in an answer with a bad status, if there is one. A success with such a status isn't believed. */
function refusalIn(answer: HttpAnswer, envelope: Reader<Result<unknown>>): Result<never> | null {
  if (!isObject(answer.body)) return null;
  try {
    const result = envelope(answer.body);
    return result.isSuccess
      ? null
      : { ...result, data: null, isFromGateway: isFromGateway(answer) };
  } catch {
    return null;
  }
}
