import { useEffect, useState } from 'preact/hooks';
import type { Theme } from './theme.ts';
import { message } from './toast.ts';
import styles from './toast-view.module.css';

/** Draws the current message over everything; taps on a plain one reach the screen below. */
export function ToastView({ theme }: { theme: Theme | null | undefined }) {
  const shown = message.value;
  return (
    <div role="status" data-theme={theme} class={shown?.seconds ? styles.blocking : styles.area}>
      {shown &&
        (shown.seconds ? (
          <Countdown key={shown.id} text={shown.text} seconds={shown.seconds} />
        ) : (
          <div
            key={shown.id}
            class={`${styles.toast} ${shown.turned ? styles.turned : styles.flat}`}
          >
            {shown.text}
          </div>
        ))}
    </div>
  );
}

function Countdown({ text, seconds }: { text: string; seconds: number }) {
  const left = useCountdown(seconds);
  return (
    <div class={styles.countdown}>
      <div class={styles.ring} aria-hidden="true">
        <svg
          aria-hidden="true"
          viewBox="0 0 44 44"
          style={{ '--turns': seconds - 1, '--seconds': `${seconds}s` }}
        >
          <circle cx="22" cy="22" r="21" />
          <path d="M22 1a21 21 0 0 1 21 21" />
        </svg>
        <span>{left}</span>
      </div>
      <p>{text}</p>
    </div>
  );
}

/** From `seconds` down to 0, each number standing equally long. */
function useCountdown(seconds: number) {
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    const step = (seconds * 1000) / (seconds + 1);
    const timer = setInterval(() => setLeft(now => Math.max(0, now - 1)), step);
    return () => clearInterval(timer);
  }, [seconds]);
  return left;
}
