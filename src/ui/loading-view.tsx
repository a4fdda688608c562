import { t } from '../strings/text.ts';
import styles from './loading-view.module.css';

/** Lies over a screen while it waits; nothing below it can be touched. */
export function LoadingView() {
  return (
    <div class={styles.cover} role="progressbar" aria-label={t('labelLoading')}>
      <div class={styles.candles}>
        <span />
        <span />
        <span />
      </div>
    </div>
  );
}
