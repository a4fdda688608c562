import { useEffect, useRef, useState } from 'preact/hooks';
import { countDown } from '../../../common/count-down.ts';
import { t } from '../../../strings/text.ts';
import styles from './count-button.module.css';

interface CountButtonProps {
  /** Starts the countdown. The owner clears it in `onEnd`. */
  counting: boolean;
  seconds: number;
  /** The label while nothing counts. */
  text: string;
  /** Changes the look only: `onTap` runs in any case. */
  active: boolean;
  onTap?(): void;
  onEnd?(): void;
}

/** Sends a code, then counts down until it may be sent again. */
export function CountButton({ counting, seconds, text, active, onTap, onEnd }: CountButtonProps) {
  const [left, setLeft] = useState(0);
  const ended = useRef(onEnd);
  ended.current = onEnd;

  useEffect(() => {
    if (!counting) return;
    return countDown(seconds * 1000, rest => {
      setLeft(rest / 1000);
      if (!rest) ended.current?.();
    });
  }, [counting]);

  return (
    <button
      type="button"
      class={`${styles.button} ${active && !counting ? styles.active : ''}`}
      onClick={() => !counting && onTap?.()}
    >
      {counting && left > 0 ? t('oaResentVerifyCode', `${left}s`) : text}
    </button>
  );
}
