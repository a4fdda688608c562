import { FlutterInitRoute } from '../platform/host-records.ts';
import { isScreen } from '../ui/screens.ts';

/** What the host opens: normally the JSON text of a route, sometimes a plain route name. */
export function readInitialRoute(): FlutterInitRoute {
  const given = window.corvanInitialRoute ?? '';
  // it may hold tokens
  delete window.corvanInitialRoute;
  const empty = { name: null, params: null, colorMode: 1, configuration: null };
  if (isScreen(given)) return { ...empty, name: given };
  try {
    return FlutterInitRoute(JSON.parse(given));
  } catch {
    return empty;
  }
}
