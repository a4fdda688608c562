let isMissed = false;
let isAskedAgain = false;

/**
 * Some web views never ask again for code that they have once missed: iPhones where the page had asked for it
 * ahead, older Android ones always. If "Retry" fails while the module can be reached, the page begins anew.
 */
addEventListener('vite:preloadError', async () => {
  isMissed = true;
  if (!isAskedAgain) return;
  const page = await fetch(location.href, { cache: 'no-store' }).catch(() => null);
  if (page?.ok) location.reload();
});

/** Runs what "Retry" stands for, whatever could not be loaded. */
export async function runRetry(retry: () => unknown) {
  isAskedAgain = isMissed;
  isMissed = false;
  await retry();
  isAskedAgain = false;
}
