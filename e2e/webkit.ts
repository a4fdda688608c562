/*
 * Drives a real WebKit over the WebDriver protocol, behind an object that copies part of
 * playwright's page. A locator is only a list of steps: nothing is looked up until an action or a
 * wait runs, and then `find` searches afresh inside the page, repeated by `insist` until it gives
 * a result. `openWebKit` has to finish first, since it starts the driver and gets the session id
 * that later requests carry. `close` ends the session while the driver still answers, then the
 * processes.
 */
import { spawn, spawnSync } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { inject } from 'vitest';

export const hasWebKit = ['WebKitWebDriver', 'xvfb-run'].every(
  command => spawnSync('which', [command]).status === 0,
);
if (!hasWebKit)
  console.log('Nothing runs in WebKit: Debian has its driver in "webkit2gtk-driver" and "xvfb".');

const PATIENCE_MS = 60_000;

/** Runs in the page: the elements that each step of a locator finds in those of the step before. */
function find(steps: { css?: string; text?: string; at?: number }[]) {
  // The search starts from the document on each run, so elements that the page has replaced since
  // the last attempt do no harm.
  let found: ParentNode[] = [document];
  for (const { css, text, at } of steps) {
    if (css) found = found.flatMap(each => [...each.querySelectorAll(css)]);
    // A text step looks through the whole body, whatever came before it, and keeps the innermost
    // matches: of a paragraph around a bold "Save" only the bold element stays.
    if (text)
      found = [...document.querySelectorAll('body *')].filter(
        each =>
          each.textContent?.includes(text) &&
          ![...each.children].some(child => child.textContent?.includes(text)),
      );
    // Two slices, because `slice(-1, 0)` would be empty: of a, b, c, `at` 0 leaves a and -1 leaves
    // c.
    if (at !== undefined) found = found.slice(at).slice(0, 1);
  }
  const [element] = found as HTMLElement[];
  // Without a box on the page, as under `display: none`, the element counts as not found and
  // `insist` goes on asking.
  if (!element?.getClientRects().length) return null;
  const { value } = element as HTMLInputElement;
  // a click at what moves hits its neighbour
  const moves = document
    .getAnimations()
    .some(({ effect }) => (effect as KeyframeEffect).target?.contains(element));
  return {
    element,
    value,
    isReady:
      !moves && !element.matches(':disabled, [aria-disabled=true], [inert] *, [data-settling] *'),
  };
}

/** A web view like an iPhone's. Its page has those of playwright's methods that the walks use. */
export async function openWebKit() {
  const port = await freePort();
  // Detached, the child leads a process group of its own, which `endDriver` needs.
  const driver = spawn('xvfb-run', ['-a', 'WebKitWebDriver', `--port=${port}`], { detached: true });

  async function send(path: string, body?: object, method = 'POST') {
    const url = `http://127.0.0.1:${port}/session${path}`;
    const answer = await fetch(url, { method, body: body ? JSON.stringify(body) : null });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }
  /** Until it succeeds with a result. */
  async function insist<T>(what: string, attempt: () => Promise<T>): Promise<NonNullable<T>> {
    const end = Date.now() + PATIENCE_MS;
    // The deadline is looked at only after a failed attempt, so there is at least one and a late
    // success still counts. A falsy result is a failure too.
    for (let failure: unknown; ; await wait(50)) {
      const result = await attempt().catch(error => {
        failure = error;
      });
      if (result) return result;
      if (Date.now() > end) throw new Error(`WebKit has no ${what}: ${failure}`);
    }
  }

  // The minus sign addresses the whole group, so what `xvfb-run` has started ends with it.
  const endDriver = () => process.kill(-driver.pid!);

  const capabilities = { alwaysMatch: {} };
  // Requests are refused until the driver listens, hence the repetition. When even that fails,
  // nobody gets a `close` to call, so the processes are ended here.
  const { sessionId } = await insist('driver', () => send('', { capabilities })).catch(error => {
    endDriver();
    throw error;
  });
  const post = (path: string, body = {}) => send(`/${sessionId}/${path}`, body);
  // The function travels as its source text: it can't use variables or imports from around it, and
  // its arguments go through JSON.
  const run = <T, A extends unknown[]>(code: (...args: A) => T, ...args: A): Promise<Awaited<T>> =>
    post('execute/sync', { script: `return (${code}).apply(null, arguments)`, args });

  function locator(steps: Parameters<typeof find>[0]) {
    const what = JSON.stringify(steps);
    /** As soon as the element can be used. */
    const use = async (action: string, body = {}) => {
      // Search and action are separate requests. If the element vanishes between them, the action
      // throws and the next attempt searches again.
      await insist(what, async () => {
        const found = await run(find, steps);
        if (!found?.isReady) return false;
        // an element travels as an object with its id
        const [id] = Object.values(found.element);
        await post(`element/${id}/${action}`, body);
        return true;
      });
    };
    const deeper = (step: (typeof steps)[0]) => locator([...steps, step]);
    return {
      first: () => deeper({ at: 0 }),
      last: () => deeper({ at: -1 }),
      getByRole: (role: 'dialog' | 'button') =>
        deeper({ css: `:is(${role}, [role=${role}]):not([aria-hidden] *)` }),
      click: () => use('click'),
      fill: (text: string) => use('value', { text }),
      inputValue: async () => (await insist(what, () => run(find, steps))).value,
      waitFor: async () => {
        await insist(what, () => run(find, steps));
      },
    };
  }
  const page = {
    ...locator([]),
    locator: (css: string) => locator([{ css }]),
    getByText: (text: string) => locator([{ text }]),
    goto: (url: string) => post('url', { url }),
    goBack: () => post('back'),
    evaluate: run,
  };
  return {
    page,
    sent: (method: string) => run(name => window.previewHost!.sent(name), method),
    open: (route: string) =>
      page.goto(`${inject('previewUrl')}?route=${route}&platform=ios&session=webkit-${port}`),
    async close() {
      await send(`/${sessionId}`, undefined, 'DELETE');
      endDriver();
    },
  };
}

/** What a walk may use in every browser. */
export interface AnyPhone {
  page: Pick<Awaited<ReturnType<typeof openWebKit>>['page'], 'locator' | 'getByRole' | 'getByText'>;
}

/**
 * Port 0 lets the system choose. The listener must be closed before the number is returned, or the
 * driver couldn't bind to it.
 */
async function freePort(): Promise<number> {
  const server = createServer();
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const address = server.address() as { port: number };
  await new Promise(resolve => server.close(resolve));
  return address.port;
}
