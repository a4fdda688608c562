/*
 * Sorts log lines under three tags, dropping network lines where the platform is 'other'.
 */
import { platform } from '../platform/device.ts';
import { logLine } from '../platform/log-lines.ts';

export const code = (message: string) => logLine('code', message);
export const behavior = (message: string) => logLine('behavior', message);
export const network = (message: string) => {
  if (platform() !== 'other') logLine('network', message);
};
