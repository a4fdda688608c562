import type { Theme } from './theme.ts';

/** The account opening has a white palette of its own, whatever the host's colour mode is. */
export const themeOfRoute = (name: string | null, colorMode: number | null | undefined): Theme => {
  if (name === 'OaPage' || name === 'IpoHandSignature') return 'account';
  return colorMode === 0 ? 'dark' : colorMode === 1 ? 'blue' : 'white';
};
