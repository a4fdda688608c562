import { expect, test } from 'vitest';
import { entries, open, pushScreen } from './navigator.ts';
import { openSheet } from './sheet.tsx';

test('toasts have the colours of a white sheet, a dialog that it opens has those of the screen', () => {
  pushScreen(() => null, { theme: 'dark' });
  openSheet(() => null, { theme: 'white' });
  open(() => null);
  expect(entries.value.map(({ theme }) => theme)).toEqual(['dark', 'white', 'dark']);
});
