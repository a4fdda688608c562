/** `askedAt` is when the server was asked for it: what was asked for later is newer. */
type Listener = (score: number, askedAt: number) => void;

const listeners = new Set<Listener>();

/** Hears of every balance that another page of the mall has learned. */
export function onScore(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function setScore(...score: Parameters<Listener>) {
  for (const listener of listeners) listener(...score);
}
