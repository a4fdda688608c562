import styles from './spinner.module.css';

/** Turns while something is loading, in the colour of the text around it. */
export function Spinner({ class: own = '' }: { class?: string | undefined }) {
  return (
    <svg class={`${styles.spinner} ${own}`} viewBox="0 0 26 26" aria-hidden="true">
      <circle cx="13" cy="13" r="12" pathLength="100" />
    </svg>
  );
}
