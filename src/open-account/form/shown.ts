import type { FormItem } from './items.ts';

type Row = readonly [isShown: boolean, make: () => FormItem | readonly FormItem[]];

/** Makes the items whose condition is true. */
export const shown = (...rows: readonly Row[]): FormItem[] =>
  rows.flatMap(([isShown, make]) => (isShown ? make() : []));
