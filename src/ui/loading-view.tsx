import { t } from '../strings/text.ts';
import styles from './loading-view.module.css';

/** Lies over a screen while it waits; nothing below it can be touched. */
export function LoadingView() {
  return (
    <div class={styles.cover} role="progressbar" aria-label={t('labelLoading')}>
      <svg class={styles.candles} viewBox="0 0 64 76" aria-hidden="true">
        <path d="M10 24v12m0 20v12M5 36h10v20H5z" />
        <path d="M32 24v12m0 20v12M27 36h10v20H27z" />
        <path d="M54 24v12m0 20v12M49 36h10v20H49z" />
      </svg>
    </div>
  );
}
