import type { TextArea } from '../strings/text.ts';
import type { Screen, ScreenSource } from '../ui/screens.ts';

/** Every route that the host can open is a file in the folder "screens" of its feature. */
const files = import.meta.glob<Screen>(['../*/screens/*.tsx', '!../*/screens/*.test.tsx'], {
  import: 'default',
});

export const screenTable: Record<string, ScreenSource> = Object.fromEntries(
  Object.entries(files).map(([path, code]) => {
    const [, feature, name] = path.match(/([\w-]+)\/screens\/(\w+)/)!;
    return [name, { code, texts: feature as TextArea }];
  }),
);
