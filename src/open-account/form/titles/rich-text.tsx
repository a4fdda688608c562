import type { RichTextSpan } from '../items.ts';
import styles from './titles.module.css';

/** Pieces of a text, some of them links. */
export function RichText({ spans }: { spans: readonly RichTextSpan[] }) {
  return (
    <>
      {spans.map(({ text, style, onTap }, position) =>
        onTap ? (
          // biome-ignore lint/a11y/useValidAnchor: a button cannot break across lines
          <a
            key={position}
            href="#"
            class={styles.link}
            style={style}
            onClick={event => {
              event.preventDefault();
              onTap();
            }}
          >
            {text}
          </a>
        ) : (
          <span key={position} style={style}>
            {text}
          </span>
        ),
      )}
    </>
  );
}
