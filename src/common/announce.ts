/**
 * What the user must read whatever screen is open, such as why a request failed. Whoever shows it
 * listens; here nobody knows how it looks.
 */
type Listener = (message: string) => void;

const listeners = new Set<Listener>();

export function onAnnouncement(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Nothing is shown for an empty or missing message. */
export function announce(message: string | null | undefined) {
  if (message) for (const listener of listeners) listener(message);
}
