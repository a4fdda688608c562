type Listener = (score: number) => void;

const listeners = new Set<Listener>();

/** Hears of every balance that another page of the mall has learned. */
export function onScore(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function setScore(score: number) {
  for (const listener of listeners) listener(score);
}
