/*
 * Frames a part of the kit with a heading and lays out its children in one of two styles, chosen
 * by wide.
 */
import type { ComponentChildren } from 'preact';
import styles from './section.module.css';

interface SectionProps {
  title: string;
  /** Whether each part takes the whole width. */
  wide?: boolean;
  children: ComponentChildren;
}

export function Section({ title, wide = false, children }: SectionProps) {
  return (
    <section class={styles.section}>
      <h2>{title}</h2>
      <div class={wide ? styles.wide : styles.parts}>{children}</div>
    </section>
  );
}
