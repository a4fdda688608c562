import { useLayoutEffect, useRef } from 'preact/hooks';
import {
  type ChineseArea,
  type CountryInfo,
  display,
  indexLetter,
  type Option,
  sameOption,
} from '../../model/option-values.ts';
import styles from './az-list.module.css';
import { OptionRow } from './option-row.tsx';

interface Group<T> {
  /** The heading of the group. The index shows a star unless it is one letter. */
  tag: string;
  entries: readonly T[];
}

/** Groups entries by their first letter, "#" last. */
export function byLetter<T extends CountryInfo | ChineseArea>(entries: readonly T[]): Group<T>[] {
  const groups = new Map<string, T[]>();
  for (const entry of entries) {
    const letter = indexLetter(entry);
    const group = groups.get(letter);
    if (group) group.push(entry);
    else groups.set(letter, [entry]);
  }
  const rank = (letter: string) => letter.replace('#', '~');
  return [...groups]
    .sort(([a], [b]) => (rank(a) < rank(b) ? -1 : 1))
    .map(([tag, entries]) => ({ tag, entries }));
}

interface AZListProps<T extends Option> {
  groups: readonly Group<T>[];
  current: T | null;
  /** Scrolls to the current entry on opening. False by default. */
  reveals?: boolean;
  choose(entry: T): void;
}

const bottomOf = (element: Element) => element.getBoundingClientRect().bottom;

/** Groups with sticky headings, and an index that jumps to them. */
export function AZList<T extends Option>({
  groups,
  current,
  reveals = false,
  choose,
}: AZListProps<T>) {
  const list = useRef<HTMLDivElement>(null);

  // to the lower edge, unless the row is visible without scrolling
  useLayoutEffect(() => {
    const element = list.current;
    const row = element?.querySelector<HTMLElement>('[aria-current]');
    if (reveals && element && row) {
      element.scrollTop += bottomOf(row) - bottomOf(element);
    }
  }, []);

  const jump = ({ currentTarget, clientY }: PointerEvent) => {
    const strip = (currentTarget as HTMLElement).getBoundingClientRect();
    const place = Math.floor(((clientY - strip.top) / strip.height) * groups.length);
    const group = list.current?.children[Math.min(Math.max(place, 0), groups.length - 1)];
    if (list.current && group) list.current.scrollTop = (group as HTMLElement).offsetTop;
  };

  return (
    <div class={styles.frame}>
      <div ref={list} class={styles.list}>
        {groups.map(({ tag, entries }) => (
          <section key={tag} class={styles.group} style={{ '--rows': entries.length }}>
            <h3 class={styles.letter}>{tag}</h3>
            {entries.map((entry, position) => (
              <OptionRow
                key={position}
                oneLine
                text={display(entry)}
                chosen={sameOption(entry, current)}
                onTap={() => choose(entry)}
              />
            ))}
          </section>
        ))}
      </div>
      <div
        aria-hidden="true"
        class={styles.index}
        onTouchStart={event => event.stopPropagation()}
        onPointerDown={event => {
          event.currentTarget.setPointerCapture(event.pointerId);
          jump(event);
        }}
        onPointerMove={event => event.buttons && jump(event)}
      >
        {groups.map(({ tag }) => (
          <span key={tag}>{tag.length === 1 ? tag : '★'}</span>
        ))}
      </div>
    </div>
  );
}
