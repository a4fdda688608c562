import type { FormItem } from './items.ts';

type Row = readonly [isShown: boolean, make: () => FormItem | readonly FormItem[]];

/** A table of items, each after the condition under which it appears. Only those are made. */
export const shown = (...rows: readonly Row[]): FormItem[] =>
  rows.flatMap(([isShown, make]) => (isShown ? make() : []));
