export interface HttpAnswer {
  status: number;
  /** The server's reason phrase, often empty. */
  statusText: string;
  /** The decoded JSON, the text of any other answer, or the bytes of a file; null when empty. */
  body: unknown;
}

/** Only gateways answer so, and they can't know what the service behind them has done. A service that fails sends 500. */
export const isFromGateway = ({ status }: HttpAnswer) => status > 500 || status === 408;

/**
 * A time limit, a broken connection, a status outside 200 to 299, an unreadable answer, or a request that the module
 * has ended.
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
