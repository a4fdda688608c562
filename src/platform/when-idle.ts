/** Runs something that isn't urgent as soon as the phone is idle, but no later than after `latest` milliseconds. */
export function whenIdle(run: () => void, latest: number) {
  if ('requestIdleCallback' in window) requestIdleCallback(run, { timeout: latest });
  // older iPhones can't tell when they are idle
  else setTimeout(run, 50);
}
