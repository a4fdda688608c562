import type { RefObject } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { readUntil } from '../common/back-end.ts';
import { type Operation, reasonOf } from '../common/result.ts';
import { showToast } from '../ui/toast.ts';

interface ListPage<T> {
  items: readonly T[];
  /** Whether it is the last page. */
  isLast: boolean;
}

/**
 * A list that loads its next page when its end is scrolled into sight, and a failed one again the next time, or when
 * somebody touches the list there. If page 1 fails, the caller shows why; for later pages a toast does.
 */
export function usePagedList<D, T>(
  scroller: RefObject<HTMLElement | null>,
  load: Operation<[page: number], D>,
  read: (data: D | null, page: number) => ListPage<T>,
) {
  const [items, setItems] = useState<readonly T[]>([]);
  const [state, setState] = useState<'loading' | 'failed' | 'idle'>('loading');
  const [reason, setReason] = useState<string | null>(null);
  const at = useRef({
    next: 1,
    busy: false,
    done: false,
    /** The next page has failed, and since then nobody has touched the list or left its end. */
    hasFailed: false,
    end: new AbortController(),
  }).current;

  const more = async () => {
    if (at.busy || at.done) return;
    at.busy = true;
    setState('loading');
    const answer = await readUntil(at.end.signal, () => load(at.next));
    const failure = reasonOf(answer);
    at.busy = false;
    at.hasFailed = !!failure;
    setState(failure ? 'failed' : 'idle');
    setReason(failure);
    if (failure) {
      if (at.next > 1) showToast(failure);
      return;
    }
    const page = read(answer.data, at.next);
    at.next += 1;
    at.done ||= page.isLast;
    setItems(all => [...all, ...page.items]);
  };
  const moreAtEnd = () => {
    const { scrollTop, clientHeight, scrollHeight } = scroller.current!;
    const isAtEnd = scrollHeight - clientHeight - scrollTop < 1;
    // the scroll events of an iPhone's list that bounces at its end must not repeat a failed request
    at.hasFailed &&= isAtEnd;
    if (isAtEnd && at.next > 1 && !at.hasFailed) more();
  };

  useEffect(() => {
    const list = scroller.current!;
    const askAgain = () => {
      at.hasFailed = false;
      moreAtEnd();
    };
    more();
    list.addEventListener('touchstart', askAgain, { passive: true });
    return () => {
      list.removeEventListener('touchstart', askAgain);
      at.end.abort();
    };
  }, []);
  // a tall screen has nothing to scroll
  useLayoutEffect(moreAtEnd, [items]);

  return { items, state, reason, more, onScroll: moreAtEnd };
}
export type PagedList<T> = ReturnType<typeof usePagedList<unknown, T>>;
