import { t } from '../../strings/text.ts';
import { Marquee } from '../../ui/marquee.tsx';
import { Picture } from '../../ui/picture.tsx';
import close from '../../ui/pictures/home_banner_close.svg?raw';
import notice from '../../ui/pictures/ic_notice.svg?raw';
import styles from './expiry-notice.module.css';

/** Pixels a second. */
const SPEED = 25;

interface ExpiryNoticeProps {
  coins: number;
  days: number;
  hide: () => void;
}

export function ExpiryNotice({ coins, days, hide }: ExpiryNoticeProps) {
  const text = t('scoreMallCoinExpireAndUse', coins, days);
  return (
    <div class={styles.notice}>
      <Picture svg={notice} width={18} />
      <p class={styles.text}>
        <Marquee text={text} speed={SPEED} />
      </p>
      <button type="button" class={styles.close} aria-label={t('labelClose')} onClick={hide}>
        <Picture svg={close} width={18} />
      </button>
    </div>
  );
}
