import { type Signal, useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useId, useLayoutEffect, useRef } from 'preact/hooks';
import styles from './tabbed-pages.module.css';

interface TabbedPagesProps {
  titles: readonly string[];
  /** The index of the selected tab; the owner may change it, too. */
  selected: Signal<number>;
  /** Draws a page when it first comes into sight; it stays from then on. */
  page: (index: number) => ComponentChildren;
  /** Whether the titles can be scrolled, where they may be wider than the screen. */
  scrolls?: boolean;
}

/** Pages that lie side by side, with their titles above. */
export function TabbedPages({ titles, selected, page, scrolls = false }: TabbedPagesProps) {
  const id = useId();
  const bar = useRef<HTMLDivElement>(null);
  const pages = useRef<HTMLDivElement>(null);
  const seen = useSignal<readonly number[]>([selected.value]);
  /** Whether the pages are scrolling to a tapped tab: those in between are not selected. */
  const gliding = useRef(false);
  const current = selected.value;

  useLayoutEffect(() => {
    const { clientWidth, scrollLeft } = pages.current!;
    const left = current * clientWidth;
    if (Math.abs(left - scrollLeft) >= clientWidth / 2) {
      gliding.current = true;
      pages.current!.scrollTo({ left, behavior: 'smooth' });
    }
    const tab = bar.current!.children[current] as HTMLElement;
    const middle = tab.offsetLeft + tab.offsetWidth / 2;
    bar.current!.scrollTo({ left: middle - bar.current!.clientWidth / 2, behavior: 'smooth' });
  }, [current]);

  const onScroll = () => {
    const { clientWidth, scrollLeft } = pages.current!;
    const at = scrollLeft / clientWidth;
    const visible = [Math.floor(at), Math.ceil(at)].filter(index => !seen.value.includes(index));
    if (visible.length) seen.value = [...seen.value, ...visible];
    if (!gliding.current) selected.value = Math.round(at);
    else if (Math.abs(at - selected.value) < 0.01) gliding.current = false;
  };
  const onKeyDown = ({ key }: KeyboardEvent) => {
    const next = current + (key === 'ArrowRight' ? 1 : key === 'ArrowLeft' ? -1 : 0);
    if (next === current || !titles[next]) return;
    selected.value = next;
    (bar.current!.children[next] as HTMLElement).focus();
  };

  return (
    <div class={styles.tabs}>
      <div
        ref={bar}
        role="tablist"
        class={`${styles.bar} ${scrolls ? styles.scrolling : ''}`}
        onKeyDown={onKeyDown}
      >
        {titles.map((title, index) => (
          <button
            key={index}
            id={`${id}-${index}`}
            type="button"
            role="tab"
            aria-selected={index === current}
            tabIndex={index === current ? 0 : -1}
            onClick={() => {
              selected.value = index;
            }}
          >
            {title}
          </button>
        ))}
      </div>
      <div
        ref={pages}
        class={styles.pages}
        onScroll={onScroll}
        onPointerDown={() => {
          gliding.current = false;
        }}
      >
        {titles.map((_, index) => (
          <div
            key={index}
            role="tabpanel"
            aria-labelledby={`${id}-${index}`}
            class={styles.page}
            inert={index !== current}
          >
            {seen.value.includes(index) && page(index)}
          </div>
        ))}
      </div>
    </div>
  );
}
