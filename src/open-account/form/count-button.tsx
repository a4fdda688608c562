import { useEffect, useRef, useState } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import styles from './count-button.module.css';

interface CountButtonProps {
  /** A code was sent; whoever sets it clears it when the time is up. */
  counting: boolean;
  seconds: number;
  /** While nothing counts. */
  text: string;
  /** Looks as if it could be tapped; whether it can is the page's decision. */
  active: boolean;
  onTap?(): void;
  onEnd?(): void;
}

/** Sends a code, then counts down until it may be sent again. */
export function CountButton({ counting, seconds, text, active, onTap, onEnd }: CountButtonProps) {
  const [left, setLeft] = useState<number | null>(null);
  const isRunning = left !== null;

  const ended = useRef(onEnd);
  ended.current = onEnd;

  useEffect(() => {
    if (counting && !isRunning) setLeft(seconds);
  }, [counting, isRunning]);

  useEffect(() => {
    if (!isRunning) return;
    // A page in the background gets no ticks, but time goes on.
    const end = Date.now() + seconds * 1000;
    const timer = setInterval(() => {
      const rest = Math.ceil((end - Date.now()) / 1000);
      if (rest > 0) return setLeft(rest);
      setLeft(null);
      ended.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  return (
    <button
      type="button"
      class={`${styles.button} ${active && !counting ? styles.active : ''}`}
      onClick={() => !counting && onTap?.()}
    >
      {isRunning ? t('oaResentVerifyCode', `${left}s`) : text}
    </button>
  );
}
