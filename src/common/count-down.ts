/** The step after this one: whole seconds, and a remainder below a second in one go. */
const after = (left: number) => (left >= 2000 ? left - 1000 : 0);

/**
 * Tells what is left of a time in milliseconds: at once, then every second, and 0 at its end. A device that
 * slept meanwhile goes on at the right place. Returns the way to stop it.
 */
export function countDown(totalMs: number, onTick: (left: number) => void): () => void {
  const end = Date.now() + totalMs;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tick = (left: number) => {
    let next = after(left);
    const go = () => {
      while (next > 0 && end - Date.now() <= after(next)) next = after(next);
      tick(next);
    };
    if (left > 0) timer = setTimeout(go, end - next - Date.now());
    onTick(left);
  };
  if (totalMs > 0) tick(totalMs);
  return () => clearTimeout(timer);
}
