/*
 * Reads tasks and the named groups they come in, tells what state a task is in, and joins groups
 * that belong together. Nearly all fields may be missing, so the helpers work on nulls and
 * defaults.
 */
import { bool, int, list, optional, type Read, record, text } from '../../platform/record.ts';

export const Task = record({
  id: optional(int()),
  name: optional(text()),
  status: optional(text()),
  expire_ts: optional(int()),
  jump_link: optional(text()),
  /** HTML. */
  jump_desc: optional(text()),
  button_name: optional(text()),
  rules: list(
    record({
      id: optional(int()),
      need_count: optional(int()),
      done_count: optional(int()),
      status: optional(text()),
    }),
    [],
  ),
  type: optional(text()),
  edition: optional(text()),
  campaign_number: optional(text()),
  score: optional(int()),
  /** Whether it counts only once the user has claimed it. */
  need_enter: bool(false),
  is_enter: bool(false),
  /** In milliseconds. */
  cycle_endtime: int(0),
  task_done_times: optional(int()),
});
export type Task = Read<typeof Task>;

/**
 * Unlike a task's `rules`, `task_list` has no fallback: a group without it fails the read.
 */
export const TaskCombo = record({
  name: optional(text()),
  sort: optional(int()),
  task_list: list(Task),
});
export type TaskCombo = Read<typeof TaskCombo>;

export const TaskComboDone = record({
  done_task_combos: list(TaskCombo, []),
  page_size: optional(int()),
  page_count: optional(int()),
  total_num: optional(int()),
});

export const isDone = ({ status }: Task) => status === 'done';
/**
 * Both flags default to false, so a task that lacks them needs no claim.
 */
export const mustBeClaimed = ({ need_enter, is_enter }: Task) => need_enter && !is_enter;

/** Joins neighbouring groups of the same name, which a page of the list may have parted. */
export function mergeCombos(combos: readonly TaskCombo[]): TaskCombo[] {
  const merged: TaskCombo[] = [];
  for (const combo of combos) {
    // Comparing with the last merged group, not the last one read, folds a run of any length into
    // one. Two neighbours whose names are both null are joined as well.
    const last = merged.at(-1);
    // The last group may be the caller's own object, so it is replaced by a copy, not extended.
    // The copy keeps the other fields, such as `sort`, of the first group in the run.
    if (last && last.name === combo.name)
      merged[merged.length - 1] = { ...last, task_list: [...last.task_list, ...combo.task_list] };
    else merged.push(combo);
  }
  return merged;
}
