import { useEffect, useRef, useState } from 'preact/hooks';
import { countDown } from '../../common/count-down.ts';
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
