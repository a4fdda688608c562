import { type ComponentChildren, toChildArray } from 'preact';
import { useState } from 'preact/hooks';
import styles from './pager.module.css';

interface PagerProps {
  height: number;
  /** The distance from the pager's upper edge to its indicators, in pixels. */
  indicatorTop: number;
  /** The pages, each as wide as the pager. */
  children: ComponentChildren;
}

/** Pages that are swiped sideways. */
export function Pager({ height, indicatorTop, children }: PagerProps) {
  const pages = toChildArray(children);
  const [current, setCurrent] = useState(0);
  return (
    <div class={styles.pager} style={{ height: `${height}px` }}>
      <div
        class={styles.pages}
        onScroll={({ currentTarget: { scrollLeft, clientWidth } }) =>
          setCurrent(Math.round(scrollLeft / clientWidth))
        }
      >
        {pages.map((page, index) => (
          <div key={index} class={styles.page}>
            {page}
          </div>
        ))}
      </div>
      <div class={styles.indicators} style={{ top: `${indicatorTop}px` }} aria-hidden="true">
        {pages.map((_, index) => (
          <span key={index} class={index === current ? styles.current : undefined} />
        ))}
      </div>
    </div>
  );
}
