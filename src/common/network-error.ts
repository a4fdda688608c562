import { reportError } from '../platform/corvan-trade-plugin.ts';
import { t } from '../strings/text.ts';
import { HttpError } from './http-error.ts';
import * as logan from './logan.ts';

/**
 * What the user reads when a call has failed without a word of the server. The reason goes to the log,
 * behind the name of the caller; an answer that nobody can read is somebody's fault and is reported.
 */
export function networkErrorText(caller: string, error: unknown): string {
  const failed = error instanceof HttpError;
  logan.code(`${caller}:${failed ? error.message : error}`);
  if (error && (!failed || error.kind === 'malformed')) reportError(error);
  return t('networkErrorPleaseCheck');
}
