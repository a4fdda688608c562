import * as logan from '../common/logan.ts';
import { FlutterInitRoute, FlutterRoute } from '../platform/host-records.ts';
import { isScreen } from '../ui/screens.ts';

/** Reads the route that the host opens: normally JSON text, sometimes a plain route name. */
export function readInitialRoute(): FlutterInitRoute {
  const given = window.corvanInitialRoute ?? '';
  // it may hold tokens; a host's "var" can't be deleted
  window.corvanInitialRoute = undefined;
  logan.behavior(`onGenerateRoute name:${given}, arguments:null`);
  const plain = { name: given, params: null, colorMode: 1, configuration: null };
  if (isScreen(given)) return plain;
  try {
    const route: unknown = JSON.parse(given);
    try {
      return FlutterInitRoute(route);
    } catch {
      // the screen opens without settings that can't be read: the host is asked for them again
      return { ...FlutterRoute(route), configuration: null };
    }
  } catch {
    return { ...plain, name: null };
  }
}
