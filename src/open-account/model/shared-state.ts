import { type Signal, signal } from '@preact/signals';

const resets: (() => void)[] = [];

/** Runs when the flow ends, so that the next one starts anew. */
export const onReset = (reset: () => void) => void resets.push(reset);

/**
 * State that lives as long as the page. Each member is a signal behind a plain property: components that
 * read it are redrawn when it is set. Set whole values; a change inside one goes unnoticed.
 */
export function sharedState<T extends object>(initial: () => T) {
  const state = {} as { [K in keyof T]: Readonly<T[K]> };
  const signals = new Map<keyof T, Signal>();
  const start = initial();
  for (const key of Object.keys(start) as (keyof T)[]) {
    const member = signal(start[key]);
    signals.set(key, member);
    Object.defineProperty(state, key, {
      enumerable: true,
      get: () => member.value,
      set: value => {
        member.value = value;
      },
    });
  }
  onReset(() => Object.assign(state, initial()));
  return state;
}

export function resetSharedState() {
  for (const reset of resets) reset();
}
