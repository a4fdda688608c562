import { computed, effect, signal } from '@preact/signals';
import type { ComponentChild } from 'preact';
import { closeFlutterPage, reportError } from '../platform/corvan-trade-plugin.ts';
import type { Theme } from './theme.ts';

/**
 * The one list of everything that can be left by going back: screens, dialogs, sheets and pickers.
 * The top entry decides what "back" means, for the system's gesture as for every arrow on screen.
 */
export interface Entry {
  readonly id: number;
  readonly kind: 'screen' | 'float';
  readonly transition: 'slide' | 'none';
  /** Null where it has the page's. */
  readonly theme: Theme | null;
  readonly draw: () => ComponentChild;
  /** Leaves without an answer; absent where only an answer leads on. */
  readonly dismiss: (() => void) | null;
}

export const entries = signal<readonly Entry[]>([]);
/** The entries that handle "back" themselves. */
const guards = signal<ReadonlyMap<number, () => void>>(new Map());
let lastId = 0;

const top = () => entries.value.at(-1);
export const isFloating = () => top()?.kind === 'float';

/** Whether "back" means something inside the module; otherwise it belongs to the host. */
export const canGoBack = computed(() => {
  const entry = top();
  if (!entry) return false;
  return entry.kind === 'float' || guards.value.has(entry.id) || entries.value.length > 1;
});

export function back() {
  const entry = top();
  if (!entry) return;
  const guard = guards.value.get(entry.id);
  if (entry.kind === 'float') entry.dismiss?.();
  else if (guard) guard();
  else if (entries.value.length > 1) remove(entry.id);
  else leaveModule();
}

/** Closes the module; the host goes on. */
function leaveModule() {
  closeFlutterPage().catch(reportError);
}

/** Lets an entry take "back" for itself; returns the way to give it back. */
export function guardBack(id: number, guard: () => void): () => void {
  guards.value = new Map(guards.value).set(id, guard);
  return () => {
    if (guards.value.get(id) !== guard) return;
    const rest = new Map(guards.value);
    rest.delete(id);
    guards.value = rest;
  };
}

/** Takes an entry away, and with it everything that it opened. */
export function remove(id: number) {
  const at = entries.value.findIndex(entry => entry.id === id);
  if (at >= 0) entries.value = entries.value.slice(0, at);
}

/** Closes all dialogs and sheets over the screen, unless one of them must be answered. */
export function closeFloats() {
  const screen = entries.value.map(entry => entry.kind).lastIndexOf('screen');
  const first = entries.value[screen + 1];
  if (first && entries.value.slice(screen + 1).every(entry => entry.dismiss)) remove(first.id);
}

type ScreenOptions = Partial<Pick<Entry, 'transition' | 'theme'>>;

export function pushScreen(draw: Entry['draw'], options?: ScreenOptions) {
  entries.value = [...entries.value, screenEntry(draw, options)];
}

/** The screen becomes the only entry. It stands there at once: a first screen that fades in is seen later. */
export function replaceAll(draw: Entry['draw'], options?: Pick<ScreenOptions, 'theme'>) {
  entries.value = [screenEntry(draw, { ...options, transition: 'none' })];
}

const screenEntry = (draw: Entry['draw'], options?: ScreenOptions): Entry => ({
  id: ++lastId,
  kind: 'screen',
  transition: 'slide',
  theme: null,
  draw,
  dismiss: null,
  ...options,
});

interface FloatOptions {
  /** False where neither "back" nor a tap beside it may leave it without an answer. */
  dismissible?: boolean;
  /** Its theme, where it differs from that of the screen below. */
  theme?: Theme;
}

/**
 * Opens a dialog or sheet and resolves to its answer, or to undefined if it was left without one. If the screen below
 * is removed first, it never resolves.
 */
export function open<T>(
  draw: (close: (answer?: T) => void) => ComponentChild,
  { dismissible = true, theme: own }: FloatOptions = {},
): Promise<T | undefined> {
  return new Promise(resolve => {
    const id = ++lastId;
    const close = (answer?: T) => {
      if (!entries.value.some(entry => entry.id === id)) return;
      remove(id);
      resolve(answer);
    };
    const screen = entries.value.filter(({ kind }) => kind === 'screen').at(-1);
    const entry: Entry = {
      id,
      kind: 'float',
      transition: 'none',
      theme: own ?? screen?.theme ?? null,
      draw: () => draw(close),
      dismiss: dismissible ? () => close() : null,
    };
    entries.value = [...entries.value, entry];
  });
}

/** Resolves to true once nothing covers the entry, to false if the entry has been removed. */
export const whenUncovered = (id: number): Promise<boolean> =>
  new Promise(resolve => {
    const stop = effect(() => {
      const isThere = entries.value.some(entry => entry.id === id);
      if (isThere && top()?.id !== id) return;
      resolve(isThere);
      queueMicrotask(() => stop());
    });
  });
