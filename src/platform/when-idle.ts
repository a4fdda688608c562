/** Runs what a cheap phone shall only do when it has nothing better to do, though after this time at the latest. */
export function whenIdle(run: () => void, latest: number) {
  const isKnown = 'requestIdleCallback' in window;
  if (isKnown) requestIdleCallback(run, { timeout: latest });
  else setTimeout(run, 50);
}
