/** `askedAt` is the time of the request: an answer to a later one is newer. */
type Listener = (score: number, askedAt: number) => void;

const listeners = new Set<Listener>();

/** Calls the listener with every balance that a page of the mall has loaded. */
export function onScore(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function setScore(...score: Parameters<Listener>) {
  for (const listener of listeners) listener(...score);
}
