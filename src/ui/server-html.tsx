import { useEffect, useState } from 'preact/hooks';
import { openWeb } from '../common/open-web.ts';
import styles from './server-html.module.css';

interface ServerHtmlProps {
  html: string;
  /** Leaves out pictures and styles. */
  textOnly?: boolean;
  class?: string | undefined;
}

/**
 * Cleaned HTML of a server; its links open in the host app. Shows the plain text until the cleaner is loaded, and
 * if it can't be.
 */
export function ServerHtml({ html, textOnly = false, class: own = '' }: ServerHtmlProps) {
  const [clean, setClean] = useState({ of: '', html: '' });
  const marked = /[<&]/.test(html);

  useEffect(() => {
    let wanted = marked;
    if (marked)
      import('./clean-html.ts').then(
        ({ cleanHtml, cleanText }) =>
          wanted && setClean({ of: html, html: textOnly ? cleanText(html) : cleanHtml(html) }),
        () => {},
      );
    return () => {
      wanted = false;
    };
  }, [html, marked, textOnly]);

  const follow = (event: MouseEvent) => {
    const link = (event.target as Element).closest('a');
    if (!link) return;
    event.preventDefault();
    openWeb(link.getAttribute('href'));
  };
  const look = `${styles.html} ${own}`;
  if (clean.of !== html || !marked) {
    return <div class={look}>{marked ? textOf(html) : html}</div>;
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the clicks are those of the links inside
    <div
      role="presentation"
      class={`${look} ${clean.html.includes('<') ? styles.marked : ''}`}
      onClick={follow}
      dangerouslySetInnerHTML={{ __html: clean.html }}
    />
  );
}

/** Nothing runs or loads in a document that is only parsed. */
const textOf = (html: string) =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent?.trim();
