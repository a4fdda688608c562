import { useEffect } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import type { Exchange } from './exchange-model.ts';
import styles from './open-redemption.module.css';
import { openRedemption, recallRedemption } from './redemption.ts';

const CHECK_MS = 5000;

/** The open pages of gifts. The last one asks for all: what follows must be seen. */
const pages: Exchange[] = [];

/** Tells of a redemption whose outcome is unknown, and asks for it until it is known. */
export function OpenRedemption({ exchange }: { exchange: Exchange }) {
  const open = openRedemption.value;
  useEffect(() => {
    pages.push(exchange);
    recallRedemption();
    return () => {
      pages.splice(pages.indexOf(exchange), 1);
    };
  }, []);
  useEffect(() => {
    if (!open) return;
    const check = () => pages.at(-1) === exchange && exchange.settle();
    check();
    const timer = setInterval(check, CHECK_MS);
    return () => clearInterval(timer);
  }, [open]);
  return (
    <div role="status">
      {open && <p class={styles.notice}>{t('scoreMallRedemptionOpen', open.name)}</p>}
    </div>
  );
}
