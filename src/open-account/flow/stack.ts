import { signal } from '@preact/signals';
import { reportError } from '../../platform/corvan-trade-plugin.ts';
import { whenIdle } from '../../platform/when-idle.ts';
import { closeFloats } from '../../ui/navigator.ts';
import { endCountdown } from '../../ui/toast.ts';
import { saveAt } from '../model/saved-application.ts';
import { session } from '../model/session.ts';
import { trackEvent } from '../model/track.ts';
import { createLoads, type Loads } from './loads.ts';
import type { CleanUp, StepDefinition } from './step.ts';
import { nextPage } from './ways.ts';

/**
 * A step on the stack, with all that it may do to the flow. Once it has been left its calls do nothing: a
 * late answer changes neither the screen nor the stack.
 */
export interface StackEntry<S = unknown> extends Loads {
  readonly id: number;
  readonly page: string;
  readonly argument: unknown;
  readonly definition: StepDefinition<S>;
  readonly state: S;
  /** Aborted when the step leaves the stack. */
  readonly signal: AbortSignal;
  isOnTop(): boolean;
  /** Saves the application and opens a page on top of this one. */
  push(page: string, argument?: unknown): Promise<void>;
  /** Opens the page that follows this one in `ways.ts`. */
  next(): Promise<void>;
  /** Opens several pages at once, the last on top. */
  pushAll(...pages: string[]): Promise<void>;
  /** Replaces this step with others, the last on top. */
  replace(...pages: string[]): Promise<void>;
  /** Closes this step, with a count also those below it. */
  pop(count?: number): void;
}

export const stack = signal<readonly StackEntry[]>([]);
const MOST = 50;
let lastId = 0;

type StepLoader = (page: string) => Promise<StepDefinition<never>>;
let stepOf: StepLoader;
let flow = 0;

/** Empties the stack. Steps open each other by name: `loader` knows their files. */
export function resetStack(loader: StepLoader) {
  stepOf = loader;
  show([]);
  flow++;
}

export const topStep = () => stack.value.at(-1);

/**
 * Opens pages on top of the stack, unless the flow was restarted meanwhile. For the flow itself; steps
 * have `push`.
 */
export async function pushPages(pages: readonly string[]) {
  const mine = flow;
  const next = await createEntries(pages);
  if (mine === flow) show([...stack.value, ...next]);
}

/** Removes the steps before this one: their answers have been sent, and changing them would do nothing. */
export const forgetStepsBefore = (entry: StackEntry) => show([entry]);

const ends = new WeakMap<StackEntry, AbortController>();
let stopTop: CleanUp | undefined;

function show(next: readonly StackEntry[]) {
  if (next.length > MOST) throw new RangeError('too many steps');
  const before = stack.value;
  stack.value = next;
  const now = topStep();
  if (now !== before.at(-1)) {
    stopTop?.();
    stopTop = undefined;
    // sheets, dialogs and count-downs close with their step
    closeFloats();
    endCountdown();
    if (now) begin(now);
  }
  for (const entry of before) if (!next.includes(entry)) ends.get(entry)?.abort();
}

/** Starts a step, each time it comes to the top. */
async function begin(entry: StackEntry) {
  const { section, enter } = entry.definition;
  session.pageStartTime = Date.now();
  if (section) trackEvent(section, '页面曝光');
  let isCovered = false;
  let stop: CleanUp | undefined;
  stopTop = () => {
    isCovered = true;
    stop?.();
  };
  try {
    stop = await enter?.(entry);
    if (isCovered) stop?.();
    else whenIdle(() => loadNext(entry.page).catch(() => {}), 1000);
  } catch (error) {
    reportError(error);
  }
}

/** Loads the code of the next step while this one is answered. */
async function loadNext(page: string) {
  const [opening] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  // files on the device are there at once
  if (!opening?.nextHopProtocol) return;
  // some web views never ask again for code that failed to load: the line is tried first
  const { ok } = await fetch(location.href, { method: 'HEAD', cache: 'no-store' });
  if (ok) await stepOf(nextPage(page));
}

const createEntries = (pages: readonly string[], argument: unknown = null) =>
  Promise.all(
    pages.map(async page =>
      createEntry(page, argument, (await stepOf(page)) as unknown as StepDefinition<unknown>),
    ),
  );

function createEntry(
  page: string,
  argument: unknown,
  definition: StepDefinition<unknown>,
): StackEntry {
  const isOnTop = () => topStep() === entry;
  const end = new AbortController();
  const loads = createLoads(isOnTop, end.signal);
  let isLeaving = false;

  /** Offers a retry when the next step's code can't be fetched. */
  const goOn = async (
    pages: readonly string[],
    { argument = null as unknown, replaces = false } = {},
  ) => {
    if (!isOnTop() || isLeaving) return;
    isLeaving = true;
    saveAt(pages.at(-1)!);
    const create = async () => ({ isSuccess: true, data: await createEntries(pages, argument) });
    const { data: next } = await loads.load(create, 'retry');
    isLeaving = false;
    if (next && isOnTop()) show([...(replaces ? stack.value.slice(0, -1) : stack.value), ...next]);
  };

  const entry: StackEntry & { state: unknown } = {
    ...loads,
    id: ++lastId,
    page,
    argument,
    definition,
    state: undefined,
    signal: end.signal,
    isOnTop,
    next: () => goOn([nextPage(page)]),
    push: (next, argument) => goOn([next], { argument }),
    pushAll: (...pages) => goOn(pages),
    replace: (...pages) => goOn(pages, { replaces: true }),
    pop(count = 1) {
      if (!isOnTop()) return;
      const left = stack.value.slice(0, Math.max(1, stack.value.length - count));
      show(left);
      saveAt(left.at(-1)!.page);
    },
  };
  ends.set(entry, end);
  entry.state = definition.state?.(entry);
  return entry;
}
