import { type HostCall, simulatedHost } from '../../src/platform/simulated-host.ts';
import { hostAnswers } from './answers.ts';
import { type Change, changedAnswer, keepChanges, readChanges } from './changes.ts';
import { initialRoute } from './configuration.ts';
import { leaveNativeScreen, moduleClosed } from './native-screens.tsx';
import { simulatedPosition } from './position.ts';
import { readSettings } from './settings.ts';

/**
 * Does what a host app's document-start script does: runs before the module, and gives it the message port and
 * the initial route.
 */
const userAgents = {
  android: 'Mozilla/5.0 (Linux; Android 14) Preview',
  ios: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Preview',
  other: 'Mozilla/5.0 Preview',
};

const settings = readSettings(location.search);
Object.defineProperty(navigator, 'userAgent', { value: userAgents[settings.platform] });

// another person's phone holds nothing of the one before
if ((localStorage.getItem('preview-session') ?? '') !== settings.session) {
  localStorage.clear();
  localStorage.setItem('preview-session', settings.session);
}

const listeners = new Set<(call: HostCall) => void>();
const usual = hostAnswers(settings);
let changes = readChanges();
const changed = Object.entries(changes).map(([method, change]) => [method, changedAnswer(change)]);
const host = simulatedHost({ ...usual, ...Object.fromEntries(changed) }, call => {
  for (const listener of listeners) listener(call);
});

const previewHost = {
  ...host,
  position: simulatedPosition(settings.position),
  listen: (listener: (call: HostCall) => void) => void listeners.add(listener),
  changes: () => changes,
  /** Without a change the answer is the usual one again. */
  change(method: string, change?: Change) {
    const { [method]: _, ...others } = changes;
    changes = change ? { ...others, [method]: change } : others;
    keepChanges(changes);
    if (change) host.answers[method] = changedAnswer(change);
    else if (usual[method] === undefined) delete host.answers[method];
    else host.answers[method] = usual[method];
  },
  /** The phone's own "back": for a native screen, else for the web view's history, else it ends the module. */
  goBack() {
    if (leaveNativeScreen()) return;
    if (window.navigation?.canGoBack ?? true) history.back();
    else moduleClosed();
  },
};
export type PreviewHost = typeof previewHost;

declare global {
  interface Window {
    previewHost?: PreviewHost;
  }
}
window.previewHost = previewHost;

window.corvanInitialRoute = initialRoute(settings);

// the panel stands around the phone
window.frameElement?.dispatchEvent(new Event('hostready'));
