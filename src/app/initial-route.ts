import * as logan from '../common/logan.ts';
import { reportError } from '../platform/corvan-trade-plugin.ts';
import { FlutterInitRoute, FlutterRoute } from '../platform/host-records.ts';
import { parseRoute } from '../ui/host-route.ts';
import { openedRoute } from '../ui/theme.ts';

/** Reads the route that the host opens. What has a wrong type in it is reported. */
export function readInitialRoute(): FlutterInitRoute {
  const given = window.corvanInitialRoute;
  // it may hold tokens; a host's "var" can't be deleted
  window.corvanInitialRoute = undefined;
  logan.behavior(`onGenerateRoute name:${given ?? ''}, arguments:null`);
  const route = parseRoute(given);
  openedRoute.value = route;
  try {
    return FlutterInitRoute(route);
  } catch (error) {
    reportError(error);
  }
  try {
    // the screen opens without settings that can't be read: the host is asked for them again
    return { ...FlutterRoute(route), configuration: null };
  } catch {
    return FlutterInitRoute({});
  }
}
