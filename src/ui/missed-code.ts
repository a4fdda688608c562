/** The address of the code that could not be loaded last. */
let missed: string | undefined;
addEventListener('vite:preloadError', ({ payload }) => {
  missed = payload.message.match(/https?:\S+\.js/)?.[0];
});

/**
 * Older Android web views never ask again for code that they have once missed, only a new page does. True when
 * that is on its way: the file can be had, but not by this page.
 */
export async function reloadForMissedCode(): Promise<boolean> {
  const file = missed;
  if (!file || !(await fetch(file).catch(() => null))?.ok) return false;
  try {
    await import(/* @vite-ignore */ file);
    missed = undefined;
    return false;
  } catch {
    location.reload();
    return true;
  }
}
