type Listener = (message: string) => void;

const listeners = new Set<Listener>();

export function onAnnouncement(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Shows a message whatever screen is open, such as why a request failed. An empty or missing one isn't shown. */
export function announce(message: string | null | undefined) {
  if (message) for (const listener of listeners) listener(message);
}
