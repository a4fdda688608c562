import { Fragment } from 'preact';
import { useRef } from 'preact/hooks';
import type { Operation } from '../../common/result.ts';
import { formatDateMs } from '../../common/time.ts';
import { t } from '../../strings/text.ts';
import { coinWord } from '../coins.tsx';
import { type ScoreHistory, signed } from '../data/history.ts';
import { NoItems } from '../no-items.tsx';
import { usePagedList } from '../use-paged-list.ts';
import styles from './coin-list.module.css';

interface CoinListProps {
  load: Operation<[page: number], ScoreHistory>;
  onPage?: (page: ScoreHistory) => void;
}

/** Coins received or spent, with a heading for each month. */
export function CoinList({ load, onPage }: CoinListProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const list = usePagedList(scroller, load, data => {
    if (data) onPage?.(data);
    const items = data?.records ?? [];
    return { items, isLast: !items.length };
  });
  const months = list.items.map(({ ts }) => formatDateMs(ts * 1000, 'yyyy-MM'));
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: a keyboard scrolls only what has the focus
    <div ref={scroller} class={styles.list} tabIndex={0} onScroll={list.onScroll}>
      {list.items.map(({ reason, score, ts }, index) => (
        <Fragment key={index}>
          {months[index] !== months[index - 1] && <h2>{months[index]}</h2>}
          <div class={styles.item}>
            <p class={styles.reason}>
              {reason}
              <small>{formatDateMs(ts * 1000, 'MM-dd HH:mm')}</small>
            </p>
            <p class={styles.coins}>
              <b>{signed(score)}</b> {coinWord(score)}
            </p>
          </div>
        </Fragment>
      ))}
      <NoItems list={list} text={t('noRecords')} />
    </div>
  );
}
