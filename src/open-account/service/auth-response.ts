import { isObject, type Reader } from '../../platform/record.ts';

export interface AuthError {
  /** The server's code; -1 if there is none. */
  errorCode: number;
  errorMessage: string;
  /** The text for the user. */
  errorDescription: string;
  /** The words are those of a gateway: it can't know what the service behind it has done. */
  isFromGateway?: boolean;
}

export type Failure = { isSuccess: false; errorData: AuthError; data?: undefined };

/** The result of an operation, which never throws. */
export type AuthResponse<T> = { isSuccess: true; data: T | null; errorData?: undefined } | Failure;

/** A success without data. */
export const success = (): AuthResponse<null> => ({ isSuccess: true, data: null });

export const failure = (errorDescription = '', errorCode = -1, errorMessage = ''): Failure => ({
  isSuccess: false,
  errorData: { errorCode, errorMessage, errorDescription },
});

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The codes of a refused token. */
export const isTokenRefused = (errorCode: number) => errorCode >= 10501 && errorCode <= 10509;

/** The server has refused. After any other failure it is unknown what it did. */
export const isRefusal = (reply: AuthResponse<unknown>) =>
  !reply.isSuccess &&
  reply.errorData.errorCode !== -1 &&
  !reply.errorData.isFromGateway &&
  !isTokenRefused(reply.errorData.errorCode);

/** For a load with "retry": asking again wouldn't change a refusal, so it counts as a success without data. */
export const acceptRefusal = <T>(reply: AuthResponse<T>): AuthResponse<T> =>
  isRefusal(reply) ? success() : reply;

/** Reads the error object of a refusal, which may be missing or broken. */
export function failureOf(data: unknown): Failure {
  if (!isObject(data)) return failure();
  const { error_code, error_message, error_description } = data;
  return failure(
    textOf(error_description),
    Number.isInteger(error_code) ? Number(error_code) : -1,
    textOf(error_message),
  );
}

const isEmptyList = (value: unknown) => Array.isArray(value) && !value.length;

/**
 * Reads `{ is_succ, data }`. An empty list counts as no data, also one without a known element. A `bare`
 * answer may be the data itself. Throws for anything else.
 */
export function responseOf<T>(body: unknown, read: Reader<T>, bare: boolean): AuthResponse<T> {
  const answer: unknown = typeof body === 'string' ? JSON.parse(body) : body;
  const isEnvelope = isObject(answer) && 'is_succ' in answer;
  if (!isEnvelope && !bare) throw new Error('the answer is no result');
  if (isEnvelope && answer.is_succ !== true) return failureOf(answer.data);
  const data = isEnvelope ? answer.data : answer;
  const value = data == null || isEmptyList(data) ? null : read(data, 'data');
  return { isSuccess: true, data: isEmptyList(value) ? null : value };
}
