import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import styles from './marquee.module.css';

interface MarqueeProps {
  text: string;
  /** In pixels a second. */
  speed: number;
}

/** One line of text. If it is too long for its place, it runs from right to left without end. */
export function Marquee({ text, speed }: MarqueeProps) {
  const place = useRef<HTMLSpanElement>(null);
  const line = useRef<HTMLSpanElement>(null);
  /** The width of a text that is too long, else 0. */
  const [width, setWidth] = useState(0);
  useLayoutEffect(() => {
    // the font may come later, and the phone may be turned
    const observer = new ResizeObserver(() => {
      const { offsetWidth } = line.current!;
      setWidth(offsetWidth > place.current!.clientWidth ? offsetWidth : 0);
    });
    observer.observe(place.current!);
    observer.observe(line.current!);
    return () => observer.disconnect();
  }, []);
  return (
    <span ref={place} class={styles.place}>
      <span class={width ? styles.running : undefined} style={{ '--seconds': `${width / speed}s` }}>
        <span ref={line}>{text}</span>
        {width > 0 && <span aria-hidden="true">{text}</span>}
      </span>
    </span>
  );
}
