import { useEffect, useState } from 'preact/hooks';
import { formatDateMs } from '../../common/time.ts';
import { t } from '../../strings/text.ts';
import styles from './restock-clock.module.css';

const DAY_MS = 86_400_000;

/** Tells when new stock comes; both times are in milliseconds. */
export function restockText(update: number, now: number): string {
  const isOn = (day: number) => formatDateMs(day) === formatDateMs(update);
  if (isOn(now)) return t('scoreMallUpdateGift', formatDateMs(update, 'HH:mm'));
  if (isOn(now + DAY_MS)) return t('scoreMallUpdateGiftTomorrow', formatDateMs(update, 'HH:mm'));
  return t('scoreMallUpdateGift', formatDateMs(update, 'MM-dd HH:mm'));
}

export function RestockClock({ update }: { update: number }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 500);
    return () => clearInterval(timer);
  }, []);
  return <p class={styles.clock}>{restockText(update, now)}</p>;
}
