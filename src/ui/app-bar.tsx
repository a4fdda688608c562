import type { ComponentChildren } from 'preact';
import { t } from '../strings/text.ts';
import styles from './app-bar.module.css';
import { back } from './navigator.ts';

interface AppBarProps {
  title?: string;
  /** Stands in place of the title. */
  titleWidget?: ComponentChildren;
  actions?: ComponentChildren;
}

/** The top bar of a screen. Its arrow goes back in the module, or from the first screen to the host. */
export function AppBar({ title, titleWidget, actions }: AppBarProps) {
  return (
    <header class={styles.bar}>
      <button type="button" class={styles.back} aria-label={t('labelBack')} onClick={back}>
        <svg viewBox="0 0 18 18" width="18" height="18" aria-hidden="true">
          <path d="M11.5 3 5.5 9l6 6" fill="none" stroke="currentColor" stroke-width="1.6" />
        </svg>
      </button>
      <div class={styles.title}>{titleWidget ?? (title && <h1>{title}</h1>)}</div>
      <div class={styles.actions}>{actions}</div>
    </header>
  );
}
