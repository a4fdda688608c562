import { computed, signal } from '@preact/signals';
import { configuration } from '../common/common-model.ts';

export type Theme = 'white' | 'blue' | 'dark';

/** The route that the host opened: its colour mode counts until a configuration says otherwise. */
export const openedRoute = signal<{ name: string | null; colorMode: number | null }>({
  name: null,
  colorMode: null,
});

const themeOf = (colorMode: number | null | undefined): Theme =>
  colorMode === 0 ? 'dark' : colorMode === 1 ? 'blue' : 'white';

/** The account opening is always white. */
export const theme = computed<Theme>(() => {
  const { name, colorMode } = openedRoute.value;
  if (name === 'OaPage') return 'white';
  return themeOf(configuration.value ? configuration.value.colorMode : colorMode);
});
