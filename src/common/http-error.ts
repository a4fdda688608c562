export interface HttpAnswer {
  status: number;
  /** The server's reason phrase, often empty. */
  statusText: string;
  /** The decoded JSON, or the text of an answer that does not call itself JSON; null when empty. */
  body: unknown;
}

/**
 * Bad gateway, gateway timeout and their kin: nobody knows what the service behind them has done. One that fails
 * itself answers 500.
 */
export const isFromGateway = ({ status }: HttpAnswer) => status > 500 || status === 408;

/**
 * Which limit ran out, a dead line, a status outside 200 to 299, an answer that cannot be read, or a request that
 * was ended from here.
 */
export type HttpFailure =
  'connect' | 'send' | 'answer' | 'network' | 'status' | 'malformed' | 'ended';

/** The only error of a request. */
export class HttpError extends Error {
  readonly kind: HttpFailure;
  /** Present when the server answered. */
  readonly answer: HttpAnswer | undefined;

  constructor(kind: HttpFailure, message: string, answer?: HttpAnswer) {
    super(message);
    this.name = 'HttpError';
    this.kind = kind;
    this.answer = answer;
  }
}
