import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Connect, Plugin } from 'vite';
import { outside } from './back-end/outside.ts';
import { backEnd } from './back-end/server.ts';
import { initialRoute } from './host/configuration.ts';
import { readSettings } from './host/settings.ts';

const withHost = (html: string, host: string) =>
  html.replace('<script type="module"', `<script type="module" src="${host}"></script>\n    $&`);

/**
 * Serves the module inside its simulated surroundings: the host's script runs before the module's, and
 * the back end answers under its own names on this machine. The built module itself stays as it ships.
 */
export function preview(): Plugin {
  let built = '';
  const modulePage: Connect.NextHandleFunction = (request, response, next) => {
    // "bare" leaves the host out, for measurements that bring their own
    if (!/^\/(index\.html)?(\?(?!bare)|$)/.test(request.url ?? '')) return next();
    response.setHeader('Content-Type', 'text/html; charset=utf-8');
    const route = initialRoute(readSettings(new URL(request.url!, 'http://phone').search));
    // a host app's own script runs before all others; this one's route has to be there as early
    const given = `<script>var corvanInitialRoute = ${JSON.stringify(route).replaceAll('<', '\\u003c')}</script>`;
    const page = readFileSync(join(built, 'index.html'), 'utf8').replace('<head>', `$&${given}`);
    response.end(withHost(page, './preview/host.js'));
  };
  return {
    name: 'preview',
    apply: 'serve',
    configResolved(config) {
      built = join(config.root, config.build.outDir);
    },
    configureServer({ middlewares }) {
      middlewares.use(backEnd);
      middlewares.use(outside);
    },
    configurePreviewServer({ middlewares }) {
      middlewares.use(backEnd);
      middlewares.use(outside);
      middlewares.use(modulePage);
    },
    transformIndexHtml: {
      order: 'pre',
      handler: (html, { path }) =>
        path === '/index.html' ? withHost(html, './preview/host/start.ts') : html,
    },
  };
}
