import { computed, signal } from '@preact/signals';
import { configuration } from '../common/common-model.ts';
import { type HostRoute, themeOfRoute } from './host-route.ts';

export type Theme = 'white' | 'blue' | 'dark' | 'account';

/** The route that the host opened: its theme counts until the host's settings have come. */
export const openedRoute = signal<HostRoute>({ colorMode: 2 });

export const theme = computed(() =>
  themeOfRoute(openedRoute.value, configuration.value ?? undefined),
);
