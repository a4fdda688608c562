import {
  type HostAnswer,
  type HostCall,
  simulatedHost,
} from '../../src/platform/simulated-host.ts';
import { hostAnswers } from './answers.ts';
import { configurationOf } from './configuration.ts';
import { readSettings } from './settings.ts';

/**
 * Stands where a host app's document-start script stands: it runs before the module and gives it the
 * message port and the initial route.
 */
const userAgents = {
  android: 'Mozilla/5.0 (Linux; Android 14) Preview',
  ios: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Preview',
  other: 'Mozilla/5.0 Preview',
};

const settings = readSettings(location.search);
Object.defineProperty(navigator, 'userAgent', { value: userAgents[settings.platform] });

const listeners = new Set<(call: HostCall) => void>();
const usual = hostAnswers(settings);
const host = simulatedHost({ ...usual }, call => {
  for (const listener of listeners) listener(call);
});

const previewHost = {
  ...host,
  settings,
  listen(listener: (call: HostCall) => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  /** Changes an answer: a value, an Error that refuses, "silence", or undefined for the usual one. */
  change(method: string, answer: HostAnswer | 'silence') {
    host.answers[method] =
      answer === 'silence' ? () => new Promise(() => {}) : (answer ?? usual[method]);
  },
};
export type PreviewHost = typeof previewHost;

declare global {
  interface Window {
    previewHost?: PreviewHost;
  }
}
window.previewHost = previewHost;

const plainName = settings.params === 'none';
window.corvanInitialRoute = plainName
  ? settings.route
  : JSON.stringify({
      name: settings.route,
      params: settings.params ? JSON.parse(settings.params) : null,
      colorMode: Number(settings.colorMode),
      configuration: configurationOf(settings),
    });
