/** The next value: a second less, or 0 if that leaves less than a second. */
const after = (left: number) => (left >= 2000 ? left - 1000 : 0);

/**
 * Calls `onTick` with the remaining milliseconds: at once, every second, and with 0 at the end. After the device has
 * slept, it continues with what is then left. Returns a function that stops it.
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
