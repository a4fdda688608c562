import { t } from '../../strings/text.ts';
import { Button } from '../../ui/button.tsx';
import { Picture } from '../../ui/picture.tsx';
import coin from '../../ui/pictures/score_mall_coin_small.svg?raw';
import { ServerHtml } from '../../ui/server-html.tsx';
import { openSheet } from '../../ui/sheet.tsx';
import { coinWord } from '../coins.tsx';
import { isDone, type Task } from '../data/task.ts';
import { actionText, doTask } from './task-action.ts';
import styles from './task-sheet.module.css';

/** Its button opens the task; it never claims it. */
export function showTaskDetails(task: Task) {
  const { jump_desc, name, score } = task;
  const done = isDone(task);
  openSheet(
    close => (
      <>
        <ServerHtml class={styles.description} html={jump_desc ?? ''} />
        <p class={styles.reward}>
          <Picture svg={coin} width={16} />
          {coinWord(score ?? 0)} <b>+{score}</b>
        </p>
        <div class={styles.button}>
          <Button
            onTap={() => {
              if (!done) doTask(task);
              close();
            }}
          >
            {done ? t('taskCompletedButton') : actionText(task)}
          </Button>
        </div>
      </>
    ),
    { label: name ?? undefined, handle: true, theme: 'white', class: styles.sheet },
  );
}
