/** How a call to a back end ends, whatever happened to it. */
export interface Result<T> {
  isSuccess: boolean;
  /** Null after a failure, and where the server sent none. */
  data: T | null;
  /** The server's code; -1 if nobody answered. */
  code?: number | null;
  /** Why it failed, in words for the user. */
  message?: string | null;
  /** What is wrong with a picture or a card, where the server tells it apart. */
  detail?: string;
  /** The words are those of a gateway: it can't know what the service behind it has done. */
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

export const isTokenRefused = ({ isFromGateway, code }: Result<unknown>) =>
  !isFromGateway && !!code && (code === 401 || (code >= 10501 && code <= 10509));

/** The user is no longer logged in: no other token helps. */
export const LOGGED_OUT = 10504;

export const needsNewToken = (result: Result<unknown>) =>
  isTokenRefused(result) && result.code !== LOGGED_OUT;

/** The service itself has refused what was sent. After any other failure it is unknown what it did. */
export const isRefusal = (result: Result<unknown>) => {
  const { isSuccess, isFromGateway, code } = result;
  const isServerError = !code || code < 0 || (code >= 500 && code <= 599);
  return !isSuccess && !isFromGateway && !isServerError && !isTokenRefused(result);
};

/** For a load with "retry": asking again wouldn't change a refusal, so it counts as a success without data. */
export const acceptRefusal = <T>(result: Result<T>): Result<T> =>
  isRefusal(result) ? success() : result;
