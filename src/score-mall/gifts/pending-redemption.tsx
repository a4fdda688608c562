import { useEffect } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import type { Exchange } from './exchange-model.ts';
import styles from './pending-redemption.module.css';
import { pendingRedemption } from './redemption.ts';

const CHECK_MS = 5000;

/** The open pages of gifts. The last one asks for all: what follows must be seen. */
const pages: Exchange[] = [];

/** Tells of a redemption whose outcome is unknown, and asks for it until it is known. */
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
