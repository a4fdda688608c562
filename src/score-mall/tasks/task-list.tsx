import { onActionClick } from '../../common/coin-events.ts';
import { formatDateMs } from '../../common/time.ts';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import question from '../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import coin from '../../ui/pictures/score_mall_coin_small.svg?raw';
import { isDone, mustBeClaimed, type Task, type TaskCombo } from '../data/task.ts';
import { actionText, doTask } from './task-action.ts';
import styles from './task-list.module.css';
import { showTaskDetails } from './task-sheet.tsx';

interface TaskListProps {
  combos: readonly TaskCombo[];
  /** Claims a task. Without it the list is a record of what was done. */
  onClaim?: (task: Task) => void;
}

export function TaskList({ combos, onClaim }: TaskListProps) {
  // the home has a heading above the list
  const Heading = onClaim ? 'h3' : 'h2';
  return (
    <>
      {combos.map((combo, index) => (
        <section key={index}>
          <Heading class={styles.group}>{combo.name}</Heading>
          {combo.task_list.map((task, at) => (
            <div key={task.id ?? at} class={styles.task}>
              <Body task={task} isRecord={!onClaim} />
              <div class={styles.end}>
                <Action task={task} onClaim={onClaim} />
                {task.cycle_endtime > 0 && !mustBeClaimed(task) && (
                  <small>{t('taskEndtime', formatDateMs(task.cycle_endtime, 'MM.dd HH:mm'))}</small>
                )}
              </div>
            </div>
          ))}
        </section>
      ))}
    </>
  );
}

function Body({ task, isRecord }: { task: Task; isRecord: boolean }) {
  const { name, jump_desc, rules, score, task_done_times } = task;
  const [rule] = rules;
  const content = (
    <>
      <span class={styles.name}>
        {name}
        {isRecord && task_done_times ? `*${task_done_times}` : ''}
        {jump_desc && <Picture svg={question} width={16} class={styles.question} />}
      </span>
      <span class={styles.progress}>
        <Progress done={rule?.done_count ?? 1} need={rule?.need_count ?? 1} />
        {rule && (
          <span class={styles.counts}>
            <b>{rule.done_count}</b>/{rule.need_count}
          </span>
        )}
        <span class={styles.reward}>
          <Picture svg={coin} width={16} />+{score}
        </span>
      </span>
    </>
  );
  if (!jump_desc) return <div class={styles.body}>{content}</div>;
  const open = () => {
    showTaskDetails(task);
    onActionClick('任务完成提示按钮');
  };
  return (
    <button type="button" class={styles.body} onClick={open}>
      {content}
    </button>
  );
}

/** An empty, begun or full bar; the numbers stand beside it. */
function Progress({ done, need }: { done: number; need: number }) {
  const look = done === need ? styles.whole : done ? styles.begun : '';
  return <span class={`${styles.bar} ${look}`} />;
}

function Action({ task, onClaim }: { task: Task; onClaim: TaskListProps['onClaim'] }) {
  if (!onClaim || isDone(task)) return <span class={styles.done}>{t('collected')}</span>;
  const claimable = mustBeClaimed(task);
  const act = () => {
    if (claimable) onClaim(task);
    else doTask(task);
    onActionClick('go按钮点击', { task_name: task.name });
  };
  return (
    <button
      type="button"
      class={claimable ? styles.claim : styles.go}
      aria-label={`${actionText(task)}, ${task.name ?? ''}`}
      onClick={act}
    >
      {actionText(task)}
    </button>
  );
}
