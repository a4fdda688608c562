import { computed, signal } from '@preact/signals';
import { configuration } from '../common/common-model.ts';

/** The account opening has a white palette of its own, in whatever colours its host is. */
export type Theme = 'white' | 'blue' | 'dark' | 'account';

/** The route that the host opened: its colour mode counts until a configuration says otherwise. */
export const openedRoute = signal<{ name: string | null; colorMode: number | null }>({
  name: null,
  colorMode: null,
});

const themeOf = (colorMode: number | null | undefined): Theme =>
  colorMode === 0 ? 'dark' : colorMode === 1 ? 'blue' : 'white';

export const theme = computed<Theme>(() => {
  const { name, colorMode } = openedRoute.value;
  if (name === 'OaPage') return 'account';
  return themeOf(configuration.value ? configuration.value.colorMode : colorMode);
});
