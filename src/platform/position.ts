export interface Position {
  latitude: number;
  longitude: number;
}

interface Watcher {
  onPosition(position: Position): void;
  /** Runs at most once, before the first position: access was refused, or none came for long. */
  onFailure(why: 'refused' | 'silent'): void;
}

/** Hosts may leave the question for permission unanswered. */
const MOST_SILENCE_MS = 20_000;
const LEAST_METRES = 500;
const METRES_A_DEGREE = 111_320;

/**
 * Watches roughly where the phone is, until the returned function is called. Moves of less than 500 metres are
 * left out; a position that comes after a failure still counts.
 */
export function watchPosition({ onPosition, onFailure }: Watcher): () => void {
  let last: Position | undefined;
  let hasFailed = false;
  const fail = (why: 'refused' | 'silent') => {
    if (last || hasFailed) return;
    hasFailed = true;
    onFailure(why);
  };
  const silence = setTimeout(fail, MOST_SILENCE_MS, 'silent');
  const watch = navigator.geolocation.watchPosition(
    ({ coords: { latitude, longitude } }) => {
      const position = { latitude, longitude };
      if (last && metresBetween(last, position) < LEAST_METRES) return;
      last = position;
      onPosition(position);
    },
    () => fail('refused'),
  );
  return () => {
    clearTimeout(silence);
    navigator.geolocation.clearWatch(watch);
  };
}

/** Takes the earth as flat: good enough for short distances. */
function metresBetween(a: Position, b: Position) {
  const north = a.latitude - b.latitude;
  const east = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * METRES_A_DEGREE;
}
