import { useLayoutEffect, useRef } from 'preact/hooks';

/** People tap twice. The second tap comes within this time, and is meant for what the first one has replaced. */
const SECOND_TAP_MS = 400;

let tappedAt = Number.NEGATIVE_INFINITY;
let isSecondTap = false;
/** The time at which each element begins to take taps. */
const settledAt = new WeakMap<EventTarget, number>();

/** Stops a tap on an element that takes none yet. Busy phones report taps late: the time of the touch counts. */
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
 * Keeps an element from taking the second of two quick taps; it can be scrolled at once. `shown` identifies what the
 * element shows, and is false while that is covered. Something new takes no tap for a moment after it has appeared, and
 * what is uncovered none for a moment after the last tap. `first` doesn't count as new.
 */
export function useSettling(
  element: { current: HTMLElement | null },
  shown: unknown,
  first?: unknown,
) {
  const last = useRef(first);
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
    // The mark puts the controls out of reach. Its end may come late: until then a tap on a button would hit what lies
    // behind the button.
    current.setAttribute('data-settling', '');
    settledAt.set(current, Number.POSITIVE_INFINITY);
    const timer = setTimeout(settle, end - now);
    return () => {
      clearTimeout(timer);
      settle();
    };
  }, [shown]);
}
