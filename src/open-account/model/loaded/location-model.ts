import { sharedState } from '../shared-state.ts';

/** The last known position and the country that the server found there. */
export const location = sharedState(() => ({
  latitude: null as number | null,
  longitude: null as number | null,
  country: null as string | null,
  code: null as string | null,
  /** The user was sent to the system's settings to allow positioning. */
  isOpenLocateSettings: false,
}));

/** Stores a new position. False if its country is known already. */
export function isLocationChanged(latitude: number, longitude: number): boolean {
  if (location.country && location.latitude === latitude && location.longitude === longitude)
    return false;
  Object.assign(location, { latitude, longitude });
  return true;
}
