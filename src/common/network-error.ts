import { reportError } from '../platform/corvan-trade-plugin.ts';
import { t } from '../strings/text.ts';
import { HttpError } from './http-error.ts';
import * as logan from './logan.ts';

/**
 * The message for a call that failed without one from the server. Logs the reason after the caller's name, and
 * reports an unreadable answer.
 */
export function networkErrorText(caller: string, error: unknown): string {
  const failed = error instanceof HttpError;
  logan.code(`${caller}:${failed ? error.message : error}`);
  if (error && (!failed || error.kind === 'malformed')) reportError(error);
  return t('networkErrorPleaseCheck');
}
