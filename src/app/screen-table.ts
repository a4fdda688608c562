import type { ScreenCode } from '../ui/screens.ts';

/** Every route that the host can open is a file in the folder "screens" of its feature. */
const files = import.meta.glob<Awaited<ReturnType<ScreenCode>>>('../*/screens/*.tsx', {
  import: 'default',
});

export const screenTable: Record<string, ScreenCode> = Object.fromEntries(
  Object.entries(files).map(([path, code]) => [path.split('/').at(-1)!.replace('.tsx', ''), code]),
);
