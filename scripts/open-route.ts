/**
 * The first screen comes with the page and is seen before any of the module's code has loaded: on a line of
 * 400 kbit/s after 1.4 s instead of 2.6. The way there:
 *
 * 1. During the build `draw-first-screens.mjs` simulates a page, in which `src/app/first-screen.tsx` draws the screen
 *    of every route in every language.
 * 2. The plugin below writes the drawings into the head of `index.html`, with a list of the files that each route
 *    needs, and the function `open`.
 * 3. On the phone `open` reads the host's route, sets the theme and writes the rest of the page: links to the route's
 *    files and back ends, and its first screen. The rules that it shares with the code are in `src/ui/host-route.ts`.
 * 4. `src/app/main.ts` lets the browser paint that. Then `src/app/start.tsx` draws the same screen over it, keeps the
 *    elements that are there, and carries out the last tap that was made on them.
 *
 * What it costs each screen: until its first answers have come, it may depend on language and theme alone, not on the
 * user, the route's parameters or what is stored. Languages may differ in texts and in values of attributes, themes
 * only in what the stylesheets say. The build or `e2e/start.test.ts` fails otherwise.
 *
 * A route without the host's settings names no language: its page stays empty until they have come.
 */
import { execFileSync } from 'node:child_process';
import type { Plugin, Rolldown } from 'vite';
import type { drawFirstScreens } from '../src/app/first-screen.tsx';
import { tables } from '../src/strings/tables.ts';
import { parseRoute, themeOfRoute } from '../src/ui/host-route.ts';

const STYLESHEET = /\s*<link rel="stylesheet" crossorigin href="\.\/([^"]*)">/g;

/** Of a screen in several languages: what all share, and a list where each has its own. */
type Drawing = (string | string[])[];

interface Routes {
  /** Stylesheets that every screen needs. */
  styles: string[];
  screens: Record<string, { feature: string; files: string[]; styles: string[]; drawing: Drawing }>;
  /** By language and feature. */
  texts: Record<string, Record<string, string[]>>;
  /** The back ends that each feature asks first: online, then in the test environment. */
  backEnds: Record<string, string[]>[];
}

export const openRoute = (mode: string): Plugin => ({
  name: 'open-route',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(html, { path, bundle, chunk }) {
      if (!bundle || !chunk || path !== '/index.html') return html;
      const chunks = Object.values(bundle).filter(each => each.type === 'chunk');
      const files = filesOf(bundle, new Set([chunk.fileName, ...chunk.imports]));
      const { screens, backEnds } = firstScreens(mode);

      const styles = Array.from(html.matchAll(STYLESHEET), ([, file]) => file!);
      if (!styles.length)
        throw new Error('the page has no stylesheet in the form that is looked for');
      const routes: Routes = { styles, screens: {}, texts: {}, backEnds };
      for (const each of chunks)
        for (const module of each.moduleIds) {
          const [, feature, name] = module.match(/([\w-]+)\/screens\/(\w+)\.tsx$/) ?? [];
          if (!feature || !name) continue;
          const needed = files(each);
          const isStyle = (file: string) => file.endsWith('.css');
          routes.screens[name] = {
            feature,
            files: needed.filter(file => !isStyle(file)),
            styles: needed.filter(isStyle),
            drawing: merge(screens[name]!),
          };
        }
      const textsOf = (table: string, area: string) =>
        chunks
          .filter(each => each.facadeModuleId?.endsWith(`/texts/${table}/${area}.ts`))
          .flatMap(files);
      const features = new Set(Object.values(routes.screens).map(({ feature }) => feature));
      for (const [language, names] of Object.entries(tables))
        routes.texts[language] = Object.fromEntries(
          [...features].map(feature => [
            feature,
            names.flatMap(name => [...textsOf(name, 'common'), ...textsOf(name, feature)]),
          ]),
        );

      const data = JSON.stringify(routes).replaceAll('</', '<\\/');
      const start = `<script>(${open})(${data}, ${parseRoute}, ${themeOfRoute})</script>`;
      return html
        .replaceAll(STYLESHEET, '')
        .replace('<div id="app"></div>', '')
        .replace('</head>', () => `  ${start}\n  </head>`);
    },
  },
});

const firstScreens = (mode: string): Awaited<ReturnType<typeof drawFirstScreens>> =>
  JSON.parse(
    execFileSync(process.execPath, ['scripts/draw-first-screens.mjs', mode], { encoding: 'utf8' }),
  );

/** A strict content security policy ignores styles in HTML, and what takes it over leaves them as they are. */
function withoutStyles(html: string): string {
  const [styled] = html.match(/<[^>]* style=[^>]*>/) ?? [];
  if (styled) throw new Error(`a first screen has a style of its own: ${styled}`);
  return html;
}

/** Languages differ in whole texts and values of attributes. */
function merge(drawn: string[]): Drawing {
  const [first = [], ...others] = drawn.map(html =>
    withoutStyles(html).split(/(?<=>|=")|(?=<|"[ >])/),
  );
  if (others.some(pieces => pieces.length !== first.length))
    throw new Error(`a first screen has another shape in another language: ${first.join('')}`);
  const merged: Drawing = [];
  for (const [index, piece] of first.entries()) {
    const all = [piece, ...others.map(pieces => pieces[index]!)];
    const isShared = all.every(each => each === piece);
    if (!isShared) merged.push(all);
    else if (typeof merged.at(-1) === 'string') merged.push(merged.pop() + piece);
    else merged.push(piece);
  }
  return merged;
}

/**
 * A chunk with all that it imports, but for what the page asks for anyway. A stylesheet comes behind those of the
 * imports, which it may overrule.
 */
function filesOf(bundle: Rolldown.OutputBundle, known: Set<string>) {
  return function files(chunk: Rolldown.OutputChunk): string[] {
    const all = new Set<string>();
    const add = (name: string) => {
      const each = bundle[name];
      if (known.has(name) || all.has(name) || each?.type !== 'chunk') return;
      all.add(name);
      each.imports.forEach(add);
      for (const style of each.viteMetadata?.importedCss ?? []) all.add(style);
    };
    add(chunk.fileName);
    return [...all];
  };
}

/** Runs in the page's head, as text: it may use nothing from here. */
function open(
  { styles, screens, texts, backEnds }: Routes,
  parse: typeof parseRoute,
  themeOf: typeof themeOfRoute,
) {
  const route = parse(window.corvanInitialRoute);
  const settings = route.configuration || undefined;
  document.documentElement.dataset.theme = themeOf(route);
  const screen = screens[route.name ?? ''];
  let lang = `${settings?.lang}`;
  if (lang.includes('_') && !texts[lang]) lang = lang.startsWith('zh_') ? 'zh_CN' : 'en_US';
  const language = Object.keys(texts).indexOf(lang);
  const drawing = language < 0 ? [] : (screen?.drawing ?? []);
  const html = drawing.map(piece => (typeof piece === 'string' ? piece : piece[language])).join('');
  const links = (kind: string, addresses: string[] = []) =>
    addresses.map(address => `<link rel="${kind}" crossorigin href="${address}">`).join('');
  // Browsers show nothing before the styles that are written here have loaded; a screen whose styles a script
  // adds would first be shown without them. A script placed behind the styles would have to wait for them, with
  // an empty page on the screen: so all is written at once.
  document.write(
    links('preconnect', screen && settings && backEnds[settings.isTest ? 1 : 0]?.[screen.feature]),
    links('stylesheet', styles),
    links('stylesheet', screen?.styles),
    links('modulepreload', screen && texts[lang]?.[screen.feature]),
    links('modulepreload', screen?.files),
    `</head><body><div id="app">${html}</div>`,
  );
  document.getElementById('app')!.onclick = ({ target }) => {
    window.earlyTap = (target as Element).closest('button') ?? window.earlyTap;
  };
}
