import { useComputed } from '@preact/signals';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { pushScreen } from '../../ui/navigator.ts';
import { tiers } from '../art/tiers.ts';
import { LevelInfo } from '../level-info/level-info.tsx';
import { isLevelUp } from '../records.ts';
import { addHomeStat } from '../stats.ts';
import { LevelCard } from './level-card.tsx';
import styles from './level-cards.module.css';
import type { HomeModel } from './membership-home-model.ts';

function openLevelInfo() {
  addHomeStat('会员名片图片_点击');
  pushScreen(() => <LevelInfo />);
}

/** A card for each level; the one in the middle decides whose privileges are shown below. */
export function LevelCards({ model }: { model: HomeModel }) {
  const center = model.memberCenter.value!;
  const isLevelNew = useComputed(
    () => !!model.noticeInfo.value && isLevelUp(model.noticeInfo.value),
  ).value;
  const count = Math.min(center.level_info.length, tiers.length);
  const own = Math.min(Math.max(center.user_level, 1), count);
  const [glides] = useState(isLevelNew && own > 1);
  const pager = usePager(count ? own - 1 : -1, page => {
    model.selectedLevel.value = page + 1;
  });
  // the member's own card is drawn first, the others in the next frame
  const [hasAll, setHasAll] = useState(false);
  useEffect(() => setHasAll(true), []);
  if (!count) return null;
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys swipe cards without a button, too
    <div ref={pager.element} class={styles.pager} tabIndex={0} onScroll={pager.follow}>
      <div class={`${styles.cards} ${glides ? styles.gliding : ''}`}>
        {Array.from({ length: count }, (_, page) => {
          const level = page + 1;
          return (
            <div key={level} class={styles.page}>
              <div
                class={styles.place}
                style={{ '--height-before': heightAt(page - own + 2) / heightAt(page - own + 1) }}
              >
                {(hasAll || level === own) && (
                  <LevelCard
                    center={center}
                    level={level}
                    arrives={isLevelNew && level === center.user_level}
                    follows={isLevelNew && level === center.user_level + 1}
                    onTap={openLevelInfo}
                  />
                )}
              </div>
            </div>
          );
        })}
      </div>
    </div>
  );
}

/** The share of its height that a card keeps so many pages away from the middle. */
const heightAt = (pages: number) => 1 - 0.1 * Math.min(Math.abs(pages), 1);

/** With fractions of a pixel: over eight pages, rounding would add up. */
const widthOf = (page: Element) => page.getBoundingClientRect().width;

/** A swipe is over when nothing has moved for this time. */
const REST_MS = 80;

/**
 * Opens on `initialPage`, and goes there again only when it changes. `onPageChange` waits for the end of a swipe,
 * so that drawing the privileges costs it no frame.
 */
function usePager(initialPage: number, onPageChange: (page: number) => void) {
  const element = useRef<HTMLDivElement>(null);
  const middle = useRef(initialPage);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const follow = () => {
    const { scrollLeft, firstElementChild } = element.current!;
    const pages = firstElementChild!.children;
    const position = scrollLeft / widthOf(pages[0]!);
    for (let page = 0; page < pages.length; page++) {
      // not the page itself: swipes stop where a page is
      const place = pages[page]!.firstElementChild as HTMLElement;
      place.style.transform = `scaleY(${heightAt(page - position)})`;
    }
    clearTimeout(rest.current);
    const page = Math.round(position);
    if (page === middle.current) return;
    rest.current = setTimeout(() => {
      middle.current = page;
      onPageChange(page);
    }, REST_MS);
  };

  useLayoutEffect(() => {
    const pager = element.current;
    if (!pager) return;
    pager.scrollLeft = initialPage * widthOf(pager.firstElementChild!.firstElementChild!);
    follow();
  }, [initialPage]);
  return { element, follow };
}
