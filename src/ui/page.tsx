import type { ComponentChildren, Ref } from 'preact';
import { AppBar } from './app-bar.tsx';
import styles from './page.module.css';
import type { Theme } from './theme.ts';

interface PageProps {
  title?: string;
  titleWidget?: ComponentChildren;
  actions?: ComponentChildren;
  barBackground?: ComponentChildren;
  barTheme?: Theme;
  /** Whether the content begins at the top of the screen and scrolls away under the bar. */
  behindBar?: boolean;
  /** Keeps the end of the content clear of the system's bar at the lower edge. True by default. */
  safeArea?: boolean;
  /** May set "--page", the colour behind bar and content. */
  class?: string | undefined;
  content?: Ref<HTMLElement>;
  onScroll?: (event: Event) => void;
  children?: ComponentChildren;
}

/** A screen with a top bar and a content that scrolls under it. */
export function Page({
  behindBar = false,
  safeArea = true,
  class: own = '',
  content,
  onScroll,
  children,
  ...bar
}: PageProps) {
  return (
    <div class={`${styles.page} ${behindBar ? styles.behind : ''} ${own}`}>
      <AppBar {...bar} />
      <main
        class={`${styles.content} ${safeArea ? styles.safe : ''}`}
        ref={content}
        onScroll={onScroll}
      >
        {children}
      </main>
    </div>
  );
}
