import { openWeb } from '../../common/open-web.ts';
import { t } from '../../strings/text.ts';
import { mustBeClaimed, type Task } from '../data/task.ts';

export const actionText = (task: Task) =>
  mustBeClaimed(task) ? t('taskClaim') : task.button_name || t('goButton');

export const doTask = ({ jump_link }: Task) => openWeb(jump_link);
