import { Window } from 'happy-dom';
import { createServer } from 'vite';

/**
 * Draws every route's first screen in the languages of its arguments and prints them as JSON: by route, the
 * HTML in each language. A process of its own, since it simulates a page and leaves behind what the screens begin.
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
  mode: 'preview',
  appType: 'custom',
  logLevel: 'warn',
  server: { middlewareMode: true, ws: false, watch: null },
});
const { routes, drawFirstScreen } = await server.ssrLoadModule('/src/app/first-screen.tsx');
const screens = {};
for (const route of routes) {
  screens[route] = [];
  for (const language of process.argv.slice(2))
    screens[route].push(await drawFirstScreen(route, language));
}
process.stdout.write(JSON.stringify(screens), () => process.exit());
