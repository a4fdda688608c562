import type { Plugin, Rolldown } from 'vite';
import { tableNames } from '../src/strings/table-names.ts';

const languages = ['zh_CN', 'zh_HK', 'zh_TW', 'en_US', 'en_AU', 'en_NZ'];

/**
 * Lets the page ask for the opened route's code and texts at once, while the start-up script is still
 * on its way: a few lines in the head read the host's initial route and name the files.
 */
export const preloadRoute = (): Plugin => ({
  name: 'preload-route',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle, chunk }) {
      if (!bundle || !chunk?.facadeModuleId?.endsWith('/index.html')) return html;
      const chunks = Object.values(bundle).filter(each => each.type === 'chunk');
      const files = filesOf(bundle, new Set([chunk.fileName, ...chunk.imports]));

      const screens: Record<string, string[]> = {};
      for (const each of chunks)
        for (const module of each.moduleIds) {
          const name = module.match(/\/screens\/(\w+)\.tsx$/)?.[1];
          if (name) screens[name] = files(each);
        }
      const texts: Record<string, string[]> = {};
      for (const language of languages)
        texts[language] = tableNames(language).flatMap(table =>
          chunks
            .filter(each => each.facadeModuleId?.endsWith(`/texts/${table}/common.ts`))
            .flatMap(files),
        );

      const script = `<script>(${preload})(${JSON.stringify(screens)},${JSON.stringify(texts)})</script>`;
      // the page is first painted in its theme, which the start-up script sets
      return html.replace('<script type="module"', `${script}\n    $& blocking="render"`);
    },
  },
});

/** A chunk with all that it imports, but for what the page asks for anyway. */
function filesOf(bundle: Rolldown.OutputBundle, known: Set<string>) {
  return function files(chunk: Rolldown.OutputChunk): string[] {
    const all = new Set<string>();
    const add = (name: string) => {
      const each = bundle[name];
      if (known.has(name) || all.has(name) || each?.type !== 'chunk') return;
      all.add(name);
      each.imports.forEach(add);
    };
    add(chunk.fileName);
    return [...all];
  };
}

/** Runs in the page, as text: it may use nothing from here. */
function preload(screens: Record<string, string[]>, texts: Record<string, string[]>) {
  let route: { name?: string; configuration?: { lang?: string } } | null;
  try {
    route = JSON.parse(window.corvanInitialRoute ?? '');
  } catch {
    route = { name: window.corvanInitialRoute };
  }
  const lang = route?.configuration?.lang ?? '';
  for (const file of [...(texts[lang] ?? []), ...(screens[route?.name ?? ''] ?? [])]) {
    const link = document.createElement('link');
    link.rel = 'modulepreload';
    link.crossOrigin = '';
    link.href = `./${file}`;
    document.head.append(link);
  }
}
