import { fileURLToPath } from 'node:url';
import { loadEnv } from 'vite';
import { defineConfig } from 'vitest/config';
import { preview } from './preview/plugin.ts';
import { checkSettings } from './scripts/check-settings.ts';
import { codeFiles } from './scripts/code-files.ts';
import { compileAtOnce } from './scripts/compile-at-once.ts';
import { contentPolicy } from './scripts/content-policy.ts';
import { openRoute } from './scripts/open-route.ts';

const checks = { bundlerTimings: false };
const page = (name: string) => fileURLToPath(new URL(name, import.meta.url));

/**
 * Modes: "production" builds the module into dist/, "developer" the same with the debug bridge;
 * "preview" is the module with harmless settings, served with a simulated host and back end; "host"
 * builds those surroundings beside it.
 */
export default defineConfig(({ mode }) => {
  const isPreview = mode === 'preview' || mode === 'host';
  // The surroundings have pages that run parts of the module themselves.
  if (mode === 'host') Object.assign(process.env, loadEnv('preview', process.cwd(), 'CORVAN_'));
  return {
    base: './',
    envPrefix: 'CORVAN_',
    // every package comes as modules; one found late would have the page loaded again in the middle of its use
    optimizeDeps: { noDiscovery: true },
    // Vite would allow every request header; the simulated back end allows only those that real ones do
    server: { cors: false },
    preview: { cors: false },
    plugins: [preview(), checkSettings(), openRoute(mode), contentPolicy(), compileAtOnce()],
    build: {
      target: mode === 'host' ? 'es2022' : ['chrome88', 'ios15'],
      modulePreload: { polyfill: false },
      outDir: isPreview ? '.cache/preview' : 'dist',
      emptyOutDir: mode !== 'host',
      // the libraries and the font may only be handed on together with their licences
      license: mode !== 'host' && { fileName: 'licences.md' },
      // tells the benchmark what each file loads
      manifest: mode === 'preview',
      rolldownOptions:
        mode === 'host'
          ? {
              input: {
                preview: page('preview/index.html'),
                forms: page('preview/forms.html'),
                kit: page('preview/kit/index.html'),
                step: page('preview/step/index.html'),
                empty: page('preview/empty.html'),
                host: page('preview/host/start.ts'),
              },
              checks,
              output: {
                // steps load the same files here as in the module; the empty page needs nothing but Preact, and
                // a host beside the module must bring no second start-up, which would take its answers
                codeSplitting: {
                  groups: [
                    { name: 'preact', test: /node_modules.preact.(dist|jsx-runtime)/, priority: 9 },
                    {
                      name: 'messages',
                      test: /platform.(simulated-host|host-port|codec|log-lines|redact)\.ts/,
                      priority: 9,
                    },
                    ...codeFiles,
                  ],
                },
                entryFileNames: ({ name }) =>
                  name === 'host' ? 'preview/host.js' : 'preview/assets/[name]-[hash].js',
                chunkFileNames: 'preview/assets/[name]-[hash].js',
                assetFileNames: 'preview/assets/[name]-[hash][extname]',
              },
            }
          : {
              input:
                mode === 'production'
                  ? page('index.html')
                  : [page('index.html'), page('debug.html')],
              output: { codeSplitting: { groups: codeFiles } },
              checks,
            },
    },
    test: {
      projects: [
        {
          extends: true,
          test: {
            name: 'unit',
            environment: 'happy-dom',
            include: ['src/**/*.test.{ts,tsx}'],
            env: loadEnv('preview', process.cwd(), 'CORVAN_'),
            // long enough for a busy machine: only a test that hangs reaches it
            testTimeout: 60_000,
          },
        },
        ...['e2e', 'bench'].map(name => ({
          extends: true as const,
          test: {
            name,
            environment: 'node',
            include: [`${name}/**/*.test.ts`],
            globalSetup: ['./e2e/server.ts', ...(name === 'bench' ? ['./bench/browser.ts'] : [])],
            // the same holds for these
            testTimeout: 300_000,
            hookTimeout: 60_000,
            expect: { poll: { timeout: 60_000 } },
            // each test file starts a browser, and both together use more than one core
            maxWorkers: name === 'e2e' ? '60%' : 1,
            // after the unit tests
            sequence: { groupOrder: name === 'e2e' ? 1 : 2 },
          },
        })),
      ],
    },
  };
});
