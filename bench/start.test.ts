/*
 * Measures when the screens of the app appear, on a slow processor, on a line with high latency
 * and with far back ends. `open` serves all three tests: it installs a simulated host and
 * observers before the page loads, polls until the awaited moments are recorded, and then works
 * out the files and request rounds up to that point. The first and the last test divide the median
 * times by those of an empty page opened under the same conditions, which takes the speed of this
 * machine out of the result.
 */
import { test } from 'vitest';
import { routes } from '../preview/host/settings.ts';
import { FIRST_ANSWER, farPhone } from './far-phone.ts';
import { fileBytes, median, previewUrl, report, roundsUntil, slowPhone } from './slow-phone.ts';

const ROUNDS = 9;

/** What people came for, by route; the other screens need answers that only a whole host has. */
const contents: Record<string, string> = {
  OaPage: 'main h2',
  scoreMallHome: 'section button',
  membershipHome: 'section button',
};

interface Moments {
  /** When the title bar stood on the screen, in milliseconds. */
  shown: number;
  /** When the module's code had taken it over. */
  alive: number;
  /**
   * When the awaited content was there; stays 0 if `open` was given no selector for it.
   */
  content: number;
}

async function open(
  address: string,
  initialRoute = '',
  content = '',
  { latency = 0, isFar = false } = {},
) {
  // With a latency the processor keeps its full speed, so that the line decides the time;
  // otherwise it is slowed six times.
  const page = isFar ? await farPhone(6) : await slowPhone(latency ? 1 : 6);
  if (latency) {
    const session = await page.context().newCDPSession(page);
    // A throughput of -1 means no limit, so the line costs waiting time alone.
    const line = { offline: false, latency, downloadThroughput: -1, uploadThroughput: -1 };
    await session.send('Network.emulateNetworkConditions', line);
  }
  await page.addInitScript(
    ([route, content, isFar]) => {
      /** Knows the addresses of near back ends and has nothing to say to all else. */
      const answer = (message: string) => {
        // The key follows the method's name after two characters of whatever kind; the `s` flag
        // lets the dots match line breaks too.
        const [, key] = atob(message).match(/getHostNameByKey..([\w.]+)/s) ?? [];
        // Far back ends are served under the addresses in the build's settings, so the host must
        // not name nearer ones.
        if (!key || isFar) return btoa('\0\0');
        const url = `http://${key.toLowerCase()}.s-bench.localhost:${location.port}`;
        // The length has to fit one character, and `btoa` throws above 255, so the address cannot
        // be longer than that.
        return btoa(`\0\x07${String.fromCharCode(url.length)}${url}`);
      };
      const port = {
        onmessage: (_: { data: string }) => {},
        postMessage(text: string) {
          const { id, message } = JSON.parse(text);
          const data = JSON.stringify({ reply: id, message: answer(message ?? '') });
          // Replies after `postMessage` has returned and looks up `onmessage` only then, so a
          // handler set right after posting still gets the reply.
          queueMicrotask(() => port.onmessage({ data }));
        },
      };
      const moments: Moments = { shown: 0, alive: 0, content: 0 };
      Object.assign(window, { corvanInitialRoute: route, corvanHost: port, moments });
      const watch = (name: keyof Moments, selector: string) => {
        // Disconnects at the first match, so each moment is written once and later changes cannot
        // move it.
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
      if (content) watch('content', content);
    },
    [initialRoute, content, isFar] as const,
  );
  await page.goto(address, { waitUntil: 'commit' });
  const momentsOf = () => page.evaluate(() => (window as unknown as { moments: Moments }).moments);
  let moments: Moments;
  do {
    // Asking the page sooner would slow it down.
    await new Promise(resolve => setTimeout(resolve, 1500));
    // A moment of 0 has not come yet. The loop waits for `shown` and for content if a selector was
    // given, but not for `alive`, which may still be 0.
    moments = await momentsOf();
  } while (!moments.shown || (content && !moments.content));
  const end = moments.content || moments.alive;
  // `fileBytes` requests the files again to weigh them, so it must wait until the moments are
  // taken.
  const bytes = await fileBytes(page, end);
  const rounds = await roundsUntil(page, end);
  await page.context().close();
  return { ...moments, bytes, rounds };
}

const configuration = { isTest: true, lang: 'en_US', colorMode: 2, edition: 'full' };

test('first screens', async () => {
  const empty: number[] = [];
  const runs = Object.fromEntries(
    routes.map(name => [name, [] as Awaited<ReturnType<typeof open>>[]]),
  );
  // The result is dropped: this opening takes the costs of the very first page, which would
  // otherwise fall on the first measurement.
  await open(`${previewUrl}preview/empty.html`);
  for (let round = 0; round < ROUNDS; round++) {
    empty.push((await open(`${previewUrl}preview/empty.html`)).shown);
    // The empty page and the routes take turns within a round, so that a busy spell of the machine
    // touches both sides of the comparison.
    for (const name of routes) {
      const route = JSON.stringify({ name, configuration });
      runs[name]!.push(await open(`${previewUrl}?bare`, route, contents[name]));
    }
  }
  // The measure for the ratios below: if this is 200 ms, a first screen after 300 ms gives 1.5 and
  // just meets its aim.
  const page = median(empty);
  report('empty Preact page: first screen', page, 'ms');
  for (const [name, all] of Object.entries(runs)) {
    const moment = (which: keyof Moments) => median(all.map(each => each[which]));
    // Sizes come from the last run alone, while the times are medians of all runs.
    const { script, style, font } = all.at(-1)!.bytes;
    report(`${name}: first screen against the empty page`, moment('shown') / page, '×', 1.5);
    report(`${name}: until it answers`, moment('alive'), 'ms');
    if (!contents[name]) continue;
    report(`${name}: first content against the empty page`, moment('content') / page, '×', 3);
    report(`${name}: script until then (gzip)`, script, 'KB', 70);
    report(`${name}: style until then (gzip)`, style, 'KB');
    report(`${name}: fonts until then`, font, 'KB');
  }
});

test('first content on a slow line', async () => {
  for (const [name, content] of Object.entries(contents)) {
    const route = JSON.stringify({ name, configuration });
    const slow = { latency: 400 };
    const opened = await open(`${previewUrl}?bare`, route, content, slow);
    report(`${name}: rounds of requests until its first content`, opened.rounds, '', 3);
    report(`${name}: first content at 400 ms a round`, opened.content, 'ms');
  }
});

test('first content from far back ends, against the empty page', async () => {
  const far = { isFar: true };
  const empty: number[] = [];
  const runs = Object.keys(contents).map(name => ({ name, times: [] as number[] }));
  // fewer, since each page starts a browser
  for (let round = 0; round < ROUNDS / 2; round++) {
    // The rounds go from 0 to 4, as 4 is still below 4.5, which gives five values with a true
    // middle one.
    empty.push((await open(`${previewUrl}preview/empty.html`, '', '', far)).shown);
    for (const { name, times } of runs) {
      const route = JSON.stringify({ name, configuration });
      times.push((await open(`${previewUrl}?bare`, route, contents[name], far)).content);
    }
  }
  // The line's fixed share of 400 ms is taken off first: content after 1200 ms and an empty page
  // after 400 ms give (1200 - 400) / 400 = 2, just within the aim.
  for (const { name, times } of runs)
    report(
      `${name}: content from far away, but for the line`,
      (median(times) - FIRST_ANSWER) / median(empty),
      '×',
      2,
    );
});
