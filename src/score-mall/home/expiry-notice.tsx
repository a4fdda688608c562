import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import close from '../../ui/pictures/home_banner_close.svg?raw';
import notice from '../../ui/pictures/ic_notice.svg?raw';
import { expireDuration, type ScoreExpire } from '../data/balance.ts';
import styles from './expiry-notice.module.css';

/** Pixels a second. */
const SPEED = 25;

export function ExpiryNotice({ coins, hide }: { coins: ScoreExpire; hide: () => void }) {
  const text = t('scoreMallCoinExpireAndUse', coins.will_expire_score, expireDuration(coins));
  return (
    <div class={styles.notice}>
      <Picture svg={notice} width={18} />
      <Marquee key={text} text={text} />
      <button type="button" class={styles.close} aria-label={t('labelClose')} onClick={hide}>
        <Picture svg={close} width={18} />
      </button>
    </div>
  );
}

/** Runs from right to left without an end where it is too long for its place. */
function Marquee({ text }: { text: string }) {
  const place = useRef<HTMLParagraphElement>(null);
  const [width, setWidth] = useState(0);
  useLayoutEffect(() => {
    const { scrollWidth, clientWidth } = place.current!;
    if (scrollWidth > clientWidth) setWidth(scrollWidth);
  }, []);
  return (
    <p ref={place} class={styles.text}>
      <span
        class={width ? styles.running : undefined}
        style={{ animationDuration: `${width / SPEED}s` }}
      >
        <span>{text}</span>
        {width > 0 && <span aria-hidden="true">{text}</span>}
      </span>
    </p>
  );
}
