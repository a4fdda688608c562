import { useEffect } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import type { Exchange } from './exchange-model.ts';
import styles from './pending-redemption.module.css';
import { pendingRedemption } from './redemption.ts';

const CHECK_MS = 5000;

/** The open exchange pages. Only the last is visible: it alone asks, and tells the outcome. */
const pages: Exchange[] = [];

/** Shows that the outcome of a redemption is unknown, and asks until it is known. */
export function PendingRedemption({ exchange }: { exchange: Exchange }) {
  const pending = pendingRedemption.value;
  useEffect(() => {
    pages.push(exchange);
    exchange.settle();
    return () => {
      pages.splice(pages.indexOf(exchange), 1);
    };
  }, []);
  useEffect(() => {
    if (!pending) return;
    const check = () => pages.at(-1) === exchange && exchange.settle();
    check();
    const timer = setInterval(check, CHECK_MS);
    return () => clearInterval(timer);
  }, [pending]);
  return (
    <div role="status">
      {pending && <p class={styles.notice}>{t('scoreMallRedemptionOpen', pending.name)}</p>}
    </div>
  );
}
