import type { Screen, ScreenParts } from '../ui/screens.ts';

/** Every route that the host can open is a file in the folder "screens" of its feature. */
const files = import.meta.glob<Screen>('../*/screens/*.tsx', { import: 'default' });

export const screenTable: Record<string, ScreenParts> = Object.fromEntries(
  Object.entries(files).map(([path, code]) => [
    path.split('/').at(-1)!.replace('.tsx', ''),
    { code, texts: path.includes('/open-account/') ? 'open-account' : 'common' },
  ]),
);
