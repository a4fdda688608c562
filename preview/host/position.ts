/** Where the phone is, or why it does not tell. */
const places = {
  hongKong: { latitude: 22.3193, longitude: 114.1694 },
  mainland: { latitude: 22.5431, longitude: 114.0579 },
  refused: { code: 1, message: 'User denied Geolocation' },
  unknown: { code: 2, message: 'Position unavailable' },
};
/**
 * Stands in for the browser's geolocation and its permission query, with one current place behind
 * both. Single requests and watches are answered through tell, which looks the place up at that
 * moment, so moveTo changes later answers and also reports at once to the open watches. An entry
 * with a code becomes an error, any other a position.
 */
export type Place = keyof typeof places;

interface Watch {
  onPosition: PositionCallback;
  onError?: PositionErrorCallback | null;
}

/** Replaces the web view's own geolocation. */
export function simulatedPosition(place: Place) {
  const watches = new Map<number, Watch>();
  let lastId = 0;
  const tell = ({ onPosition, onError }: Watch) => {
    const found = places[place];
    const codes = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 } as const;
    // The error carries the constants too, since callers may compare code with
    // error.PERMISSION_DENIED, as on the browser's own error object.
    if ('code' in found) return onError?.({ ...found, ...codes });
    const coords = { ...found, accuracy: 100 } as GeolocationCoordinates;
    onPosition({ coords, timestamp: Date.now() } as GeolocationPosition);
  };
  const geolocation: Geolocation = {
    getCurrentPosition(onPosition, onError) {
      setTimeout(() => tell({ onPosition, onError }));
    },
    watchPosition(onPosition, onError) {
      const id = ++lastId;
      watches.set(id, { onPosition, onError });
      // The first report comes after watchPosition has returned, so the caller has its id by then.
      // A watch cleared in the meantime hears nothing.
      setTimeout(() => watches.has(id) && tell({ onPosition, onError }));
      return id;
    },
    clearWatch: id => void watches.delete(id),
  };
  // A property defined this way can't be defined again, so a second call of simulatedPosition on
  // the same page throws.
  Object.defineProperty(navigator, 'geolocation', { value: geolocation });
  // Taken before the replacement below and bound, since the browser's query fails without its own
  // object.
  const query = navigator.permissions?.query.bind(navigator.permissions);
  Object.defineProperty(navigator, 'permissions', {
    value: {
      query: async (what: PermissionDescriptor) =>
        what.name === 'geolocation'
          ? { name: what.name, state: place === 'refused' ? 'denied' : 'granted', onchange: null }
          : query(what),
    },
  });
  return {
    /** How many times the module is listening. */
    watches: () => watches.size,
    moveTo(next: Place) {
      place = next;
      for (const watch of watches.values()) tell(watch);
    },
  };
}
