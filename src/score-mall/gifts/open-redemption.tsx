import { useEffect } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import type { Exchange } from './exchange-model.ts';
import styles from './open-redemption.module.css';
import { openRedemption, recallRedemption } from './redemption.ts';

const CHECK_MS = 5000;

/** Tells of a redemption whose outcome is unknown, and asks for it until it is known. */
export function OpenRedemption({ exchange }: { exchange: Exchange }) {
  const open = openRedemption.value;
  useEffect(() => {
    recallRedemption();
  }, []);
  useEffect(() => {
    if (!open) return;
    exchange.settle();
    const timer = setInterval(exchange.settle, CHECK_MS);
    return () => clearInterval(timer);
  }, [open]);
  return (
    <div role="status">
      {open && <p class={styles.notice}>{t('scoreMallRedemptionOpen', open.name)}</p>}
    </div>
  );
}
