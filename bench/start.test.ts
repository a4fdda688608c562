import { test } from 'vitest';
import { routes } from '../preview/host/settings.ts';
import { median, previewUrl, report, scriptBytes, slowPhone } from './slow-phone.ts';

const ROUNDS = 7;

interface Moments {
  /** When the first content stood on the screen, in milliseconds. */
  shown: number;
  /** When the module's code had taken it over. */
  alive: number;
}

async function open(address: string, initialRoute = ''): Promise<Moments & { bytes: number }> {
  const page = await slowPhone(6);
  await page.addInitScript(route => {
    const port = {
      onmessage: (_: { data: string }) => {},
      // a host that handles nothing answers at once
      postMessage(text: string) {
        const { id } = JSON.parse(text);
        queueMicrotask(() => port.onmessage({ data: `{"reply":${id},"message":null}` }));
      },
    };
    const moments: Moments = { shown: 0, alive: 0 };
    Object.assign(window, { corvanInitialRoute: route, corvanHost: port, moments });
    const watch = (name: keyof Moments, selector: string) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector(selector)) return;
        observer.disconnect();
        // right after the frame, before whatever else waits for its turn
        requestAnimationFrame(() =>
          scheduler.postTask(
            () => {
              moments[name] = performance.now();
            },
            { priority: 'user-blocking' },
          ),
        );
      });
      observer.observe(document, { childList: true, subtree: true });
    };
    watch('shown', '#app h1, #app button');
    // the place for messages is the last that the code adds
    watch('alive', '#app > [role=status]');
  }, initialRoute);
  await page.goto(address, { waitUntil: 'commit' });
  // Asking the page sooner would slow it down.
  await new Promise(resolve => setTimeout(resolve, 1500));
  const moments = await page.evaluate(() => (window as unknown as { moments: Moments }).moments);
  const bytes = await scriptBytes(page, moments.alive);
  await page.context().close();
  return { ...moments, bytes };
}

test('first screens', async () => {
  const configuration = { isTest: true, lang: 'en_US', colorMode: 2 };
  const empty: number[] = [];
  const times = Object.fromEntries(routes.map(name => [name, [] as Moments[]]));
  const sizes: Record<string, number> = {};
  await open(`${previewUrl}preview/empty.html`);
  for (let round = 0; round < ROUNDS; round++) {
    empty.push((await open(`${previewUrl}preview/empty.html`)).shown);
    for (const name of routes) {
      const route = JSON.stringify({ name, configuration });
      const { bytes, ...moments } = await open(`${previewUrl}?bare`, route);
      times[name]!.push(moments);
      sizes[name] = bytes;
    }
  }
  const page = median(empty);
  report('empty Preact page: first screen', page, 'ms');
  for (const [name, moments] of Object.entries(times)) {
    const shown = median(moments.map(each => each.shown));
    const alive = median(moments.map(each => each.alive));
    report(`${name}: script until it answers (gzip)`, sizes[name]! / 1000, 'KB', 60);
    report(`${name}: first screen against the empty page`, shown / page, '×', 1.5);
    report(`${name}: until it answers`, alive, 'ms');
  }
});
