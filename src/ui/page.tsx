import type { ComponentChildren, CSSProperties, Ref } from 'preact';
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
  /** What lies behind bar and content. */
  background?: string;
  content?: Ref<HTMLElement>;
  onScroll?: (event: Event) => void;
  children?: ComponentChildren;
}

/** A screen with a top bar and a content that scrolls under it. */
export function Page({
  behindBar = false,
  background,
  content,
  onScroll,
  children,
  ...bar
}: PageProps) {
  const style: CSSProperties | undefined = background ? { background } : undefined;
  return (
    <div class={`${styles.page} ${behindBar ? styles.behind : ''}`} style={style}>
      <AppBar {...bar} />
      <main class={styles.content} ref={content} onScroll={onScroll}>
        {children}
      </main>
    </div>
  );
}
