import { useMemo, useRef } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { Page } from '../../ui/page.tsx';
import { getDoneTaskCombos } from '../data/service.ts';
import { mergeCombos } from '../data/task.ts';
import { NoItems } from '../no-items.tsx';
import { TaskList } from '../tasks/task-list.tsx';
import { usePagedList } from '../use-paged-list.ts';
import styles from './scoreMallTaskRecords.module.css';

const PAGE_SIZE = 20;

/** The tasks that the user has done. */
export default function ScoreMallTaskRecords() {
  const content = useRef<HTMLElement>(null);
  const list = usePagedList(content, getDoneTaskCombos, (data, page) => {
    const items = data?.done_task_combos ?? [];
    const isLast = !items.length || page * PAGE_SIZE >= (data?.total_num ?? Infinity);
    return { items, isLast };
  });
  const combos = useMemo(() => mergeCombos(list.items), [list.items]);
  return (
    <Page title={t('missionRecord')} content={content} onScroll={list.onScroll}>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: a keyboard scrolls only what has the focus */}
      <div class={styles.list} tabIndex={0}>
        <TaskList combos={combos} />
        <NoItems list={list} />
      </div>
    </Page>
  );
}
