import { computed, signal } from '@preact/signals';
import { configuration } from '../common/common-model.ts';
import { themeOfRoute } from './theme-of-route.ts';

export type Theme = 'white' | 'blue' | 'dark' | 'account';

/** The route that the host opened: its colour mode counts until a configuration says otherwise. */
export const openedRoute = signal<{ name: string | null; colorMode: number | null }>({
  name: null,
  colorMode: null,
});

export const theme = computed<Theme>(() => {
  const { name, colorMode } = openedRoute.value;
  return themeOfRoute(name, configuration.value ? configuration.value.colorMode : colorMode);
});
