import type { ComponentChildren } from 'preact';
import { t } from '../strings/text.ts';
import styles from './app-bar.module.css';
import { back } from './navigator.ts';
import { Picture } from './picture.tsx';
import arrow from './pictures/ic_base_toolbar_back.svg?raw';
import type { Theme } from './theme.ts';

interface AppBarProps {
  title?: string;
  /** Shown instead of the title. */
  titleWidget?: ComponentChildren;
  actions?: ComponentChildren;
  /** Drawn behind the bar, such as a gradient. */
  barBackground?: ComponentChildren;
  /** The bar's theme, where it differs from the page's. */
  barTheme?: Theme;
}

/** The top bar of a screen. Its arrow goes back in the module, or from the first screen to the host. */
export function AppBar({ title, titleWidget, actions, barBackground, barTheme }: AppBarProps) {
  return (
    <header class={styles.bar} data-theme={barTheme}>
      {barBackground && <div class={styles.background}>{barBackground}</div>}
      <button type="button" class={styles.back} aria-label={t('labelBack')} onClick={back}>
        <Picture svg={arrow} width={18} />
      </button>
      <div class={styles.title}>{titleWidget ?? (title && <h1>{title}</h1>)}</div>
      <div class={styles.actions}>{actions}</div>
    </header>
  );
}
