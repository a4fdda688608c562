import type { CommonConfiguration, FlutterRoute } from '../platform/host-records.ts';
import type { Theme } from './theme.ts';

/** A route as the host gives it: nobody has checked its types. */
export type HostRoute = Partial<FlutterRoute> & {
  configuration?: Partial<CommonConfiguration> | null;
};

// The page's head runs these functions before the module's code has come: they may use nothing but their arguments.

/** Hosts give JSON text or a plain name, which starts white. */
export function parseRoute(given = ''): HostRoute {
  try {
    return JSON.parse(given) ?? {};
  } catch {
    return { name: given, colorMode: 2 };
  }
}

/** The account opening has a white palette of its own, whatever the host's colour mode is. */
export function themeOfRoute(route: HostRoute, settings = route.configuration): Theme {
  if (route.name === 'OaPage' || route.name === 'IpoHandSignature') return 'account';
  const colorMode = settings ? settings.colorMode : (route.colorMode ?? 1);
  return colorMode === 0 ? 'dark' : colorMode === 1 ? 'blue' : 'white';
}
