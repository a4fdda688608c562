import type { ComponentChildren } from 'preact';
import styles from './section.module.css';

export function Section({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section class={styles.section}>
      <h2>{title}</h2>
      <div class={styles.parts}>{children}</div>
    </section>
  );
}
