import type { RefObject } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';

export interface ListPage<T> {
  items: readonly T[];
  /** Whether nothing comes after it. */
  isLast: boolean;
}

/**
 * A list that loads its next page whenever its end comes into sight, from page 1 on. `load` gives null
 * for a failure: the same page is then asked for again when the end is reached again.
 */
export function usePagedList<T>(
  scroller: RefObject<HTMLElement | null>,
  load: (page: number) => Promise<ListPage<T> | null>,
) {
  const [items, setItems] = useState<readonly T[]>([]);
  const [state, setState] = useState<'loading' | 'failed' | 'idle'>('loading');
  const at = useRef({ next: 1, busy: false, done: false }).current;

  const more = async () => {
    if (at.busy || at.done) return;
    at.busy = true;
    setState('loading');
    const page = await load(at.next);
    at.busy = false;
    setState(page ? 'idle' : 'failed');
    if (!page) return;
    at.next += 1;
    at.done ||= page.isLast;
    setItems(all => [...all, ...page.items]);
  };
  const moreAtEnd = () => {
    const { scrollTop, clientHeight, scrollHeight } = scroller.current!;
    if (scrollHeight - clientHeight - scrollTop < 1) more();
  };

  useEffect(() => {
    more();
    return () => {
      at.done = true;
    };
  }, []);
  // a tall screen has nothing to scroll
  useLayoutEffect(() => {
    if (items.length) moreAtEnd();
  }, [items]);

  return { items, state, more, onScroll: moreAtEnd };
}
export type PagedList<T> = ReturnType<typeof usePagedList<T>>;
