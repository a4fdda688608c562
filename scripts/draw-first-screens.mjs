import { Window } from 'happy-dom';
import { createServer } from 'vite';

/**
 * Prints what `drawFirstScreens` gives, as JSON, for the build's mode. A process of its own, since it simulates a page
 * and leaves behind what the screens begin.
 */
const { window, document, navigator, addEventListener, localStorage } = new Window();
// a host that is there and stays silent
Object.assign(window, { corvanHost: { postMessage() {} } });
for (const [name, value] of Object.entries({
  window,
  document,
  navigator,
  addEventListener,
  localStorage,
}))
  Object.defineProperty(globalThis, name, { value, configurable: true });

const server = await createServer({
  mode: process.argv[2],
  appType: 'custom',
  logLevel: 'warn',
  server: { middlewareMode: true, ws: false, watch: null },
});
const { drawFirstScreens } = await server.ssrLoadModule('/src/app/first-screen.tsx');
process.stdout.write(JSON.stringify(await drawFirstScreens()), () => process.exit());
