import { useEffect, useRef, useState } from 'preact/hooks';
import styles from './marquee.module.css';

interface MarqueeProps {
  text: string;
  /** In pixels a second. */
  speed: number;
}

/** One line that runs from right to left without an end where it is too long for its place. */
export function Marquee({ text, speed }: MarqueeProps) {
  const line = useRef<HTMLSpanElement>(null);
  const [width, setWidth] = useState(0);
  useEffect(() => {
    const { offsetWidth, parentElement } = line.current!;
    setWidth(offsetWidth > parentElement!.clientWidth ? offsetWidth : 0);
  }, [text]);
  return (
    <span class={styles.place}>
      <span class={width ? styles.running : undefined} style={{ '--seconds': `${width / speed}s` }}>
        <span ref={line}>{text}</span>
        {width > 0 && <span aria-hidden="true">{text}</span>}
      </span>
    </span>
  );
}
