/*
 * Checks which groups `mergeCombos` joins and that it leaves its input alone.
 */
import { expect, test } from 'vitest';
import { mergeCombos, TaskCombo } from './task.ts';

test('neighbouring groups of one name become one', () => {
  const combo = (name: string, ...ids: number[]) =>
    TaskCombo({ name, task_list: ids.map(id => ({ id })) });
  // A stands at both ends and must stay two groups, as B lies between them.
  const pages = [combo('A', 1), combo('B', 2), combo('B', 3, 4), combo('A', 5)];
  const merged = mergeCombos(pages).map(({ name, task_list }) => [
    name,
    ...task_list.map(t => t.id),
  ]);
  expect(merged).toEqual([
    ['A', 1],
    ['B', 2, 3, 4],
    ['A', 5],
  ]);
  // Fails if tasks were appended to the caller's own group.
  expect(pages[1]!.task_list).toHaveLength(1);
});
