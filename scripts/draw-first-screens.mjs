import { Window } from 'happy-dom';
import { createServer } from 'vite';

/**
 * Draws every route's first screen and prints as JSON the HTML by route and language, and the back ends that each
 * feature asks first. Arguments: the build's mode, then the languages. A process of its own, since it simulates a
 * page and leaves behind what the screens begin.
 */
const [, , mode, ...languages] = process.argv;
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
  mode,
  appType: 'custom',
  logLevel: 'warn',
  server: { middlewareMode: true, ws: false, watch: null },
});
const { routes, drawFirstScreen, firstAsked } = await server.ssrLoadModule(
  '/src/app/first-screen.tsx',
);
const screens = {};
for (const route of routes) {
  screens[route] = [];
  for (const language of languages) screens[route].push(await drawFirstScreen(route, language));
}
const backEnds = [firstAsked(false), firstAsked(true)];
process.stdout.write(JSON.stringify({ screens, backEnds }), () => process.exit());
