import { useLayoutEffect, useRef } from 'preact/hooks';
import styles from './wheel.module.css';

const ROW = 44;

interface WheelProps {
  label: string;
  first: number;
  last: number;
  value: number;
  textOf(value: number): string;
  turn(value: number): void;
}

/** A column of numbers that turns under the finger; what stands in its middle is chosen. */
export function Wheel({ label, first, last, value, textOf, turn }: WheelProps) {
  const wheel = useRef<HTMLDivElement>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const values = Array.from({ length: last - first + 1 }, (_, row) => first + row);

  useLayoutEffect(() => {
    const top = (value - first) * ROW;
    if (wheel.current && Math.abs(wheel.current.scrollTop - top) >= 1) {
      wheel.current.scrollTop = top;
    }
  }, [value, first, last]);
  useLayoutEffect(() => () => clearTimeout(settling.current), []);

  const read = () => {
    const row = Math.round((wheel.current?.scrollTop ?? 0) / ROW);
    turn(Math.min(first + row, last));
  };
  const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

  return (
    <div
      ref={wheel}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={first}
      aria-valuemax={last}
      aria-valuenow={value}
      aria-valuetext={textOf(value)}
      class={styles.wheel}
      onTouchStart={event => event.stopPropagation()}
      onScroll={() => {
        clearTimeout(settling.current);
        settling.current = setTimeout(read, 100);
      }}
      onKeyDown={event => {
        const step = steps[event.key];
        if (!step) return;
        event.preventDefault();
        turn(Math.min(Math.max(value + step, first), last));
      }}
      onClick={({ target }) => {
        const row = (target as HTMLElement).dataset.value;
        if (row) wheel.current?.scrollTo({ top: (+row - first) * ROW, behavior: 'smooth' });
      }}
    >
      {values.map(each => (
        <div key={each} data-value={each} aria-hidden="true">
          {textOf(each)}
        </div>
      ))}
    </div>
  );
}

export const Wheels = styles.wheels;
