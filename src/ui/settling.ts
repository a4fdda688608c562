import { useLayoutEffect, useRef } from 'preact/hooks';

/**
 * How long taps are ignored by what has just opened, or after the tap that uncovered it: they may be the second of two
 * quick ones, meant for what was there before.
 */
const SECOND_TAP_MS = 400;

let tappedAt = Number.NEGATIVE_INFINITY;
let isSecondTap = false;
/** Until when elements ignore taps. */
const settledAt = new WeakMap<EventTarget, number>();

/** A busy phone reports a tap late: what counts is when the finger tapped. */
export function ignoreSecondTap(event: MouseEvent) {
  // clicks of keyboards and screen readers have no detail
  if (!event.detail) return;
  if (event.type === 'mousedown')
    isSecondTap = event.composedPath().some(each => event.timeStamp < (settledAt.get(each) ?? 0));
  if (!isSecondTap) tappedAt = event.timeStamp;
  else {
    event.stopImmediatePropagation();
    event.preventDefault();
  }
}

/**
 * Has an element ignore taps, but not scrolling, for a moment after it shows something new or is uncovered. `shown` is
 * what it shows, or false while that is covered; `before` isn't new.
 */
export function useSettling(
  element: { current: HTMLElement | null },
  shown: unknown,
  before?: unknown,
) {
  const last = useRef(before);
  useLayoutEffect(() => {
    const { current } = element;
    if (!shown || !current) return;
    const now = performance.now();
    const end = (shown === last.current ? tappedAt : now) + SECOND_TAP_MS;
    last.current = shown;
    const settle = () => {
      settledAt.set(current, end);
      current.removeAttribute('data-settling');
    };
    if (end <= now) return settle();
    // as long as it is marked, a tap misses the control under the finger
    current.setAttribute('data-settling', '');
    settledAt.set(current, Number.POSITIVE_INFINITY);
    const timer = setTimeout(settle, end - now);
    return () => {
      clearTimeout(timer);
      settle();
    };
  }, [shown]);
}
