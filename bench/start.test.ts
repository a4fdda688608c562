import { test } from 'vitest';
import { routes } from '../preview/host/settings.ts';
import { median, previewUrl, report, scriptBytes, slowPhone } from './slow-phone.ts';

const ROUNDS = 7;

/** Opens an address and tells when its first content stood on the screen, in milliseconds. */
async function open(address: string, initialRoute = '') {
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
    Object.assign(window, { corvanInitialRoute: route, corvanHost: port });
    const observer = new MutationObserver(() => {
      if (!document.querySelector('#app h1, #app button')) return;
      observer.disconnect();
      const made = performance.now();
      // right after the frame, before whatever else waits for its turn
      requestAnimationFrame(() =>
        scheduler.postTask(
          () => Object.assign(window, { firstScreen: { made, shown: performance.now() } }),
          { priority: 'user-blocking' },
        ),
      );
    });
    observer.observe(document, { childList: true, subtree: true });
  }, initialRoute);
  await page.goto(address, { waitUntil: 'commit' });
  // Asking the page sooner would slow it down.
  await new Promise(resolve => setTimeout(resolve, 1500));
  const { made, shown } = await page.evaluate(
    () => (window as unknown as { firstScreen: { made: number; shown: number } }).firstScreen,
  );
  const bytes = await scriptBytes(page, made);
  await page.context().close();
  return { ms: shown, bytes };
}

test('first screens', async () => {
  const configuration = { isTest: true, lang: 'en_US', colorMode: 2 };
  const times: Record<string, number[]> = { empty: [] };
  const sizes: Record<string, number> = {};
  await open(`${previewUrl}preview/empty.html`);
  for (let round = 0; round < ROUNDS; round++) {
    times.empty!.push((await open(`${previewUrl}preview/empty.html`)).ms);
    for (const name of routes) {
      const { ms, bytes } = await open(
        `${previewUrl}?bare`,
        JSON.stringify({ name, configuration }),
      );
      times[name] ??= [];
      times[name].push(ms);
      sizes[name] = bytes;
    }
  }
  const empty = median(times.empty!);
  report('empty Preact page: first screen', empty, 'ms');
  for (const name of routes) {
    report(`${name}: script until its first screen (gzip)`, sizes[name]! / 1000, 'KB', 60);
    report(`${name}: first screen against the empty page`, median(times[name]!) / empty, '×', 1.5);
  }
});
