let isMissed = false;
let isAskedAgain = false;

/**
 * Some web views remember that a file of code failed to load and never request it again: iPhones if the page had
 * preloaded it, older Android ones always. If it fails again after "Retry" although the line works, the page is
 * reloaded.
 */
addEventListener('vite:preloadError', async () => {
  isMissed = true;
  if (!isAskedAgain) return;
  const page = await fetch(location.href, { cache: 'no-store' }).catch(() => null);
  if (page?.ok) location.reload();
});

/** Runs the action of a "Retry" button. */
export async function runRetry(retry: () => unknown) {
  isAskedAgain = isMissed;
  isMissed = false;
  await retry();
  isAskedAgain = false;
}
