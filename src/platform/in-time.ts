/** What no native screen stands behind is answered soon, if at all. */
const SOON_MS = 5000;

/**
 * Limits how long somebody waits, not what is done with the answer: fails after the time, while whatever
 * else follows the promise still happens.
 */
export function inTime<T>(promise: Promise<T>, ms = SOON_MS): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`no answer in ${ms / 1000} s`)), ms);
  });
  return Promise.race([promise, silence]).finally(() => clearTimeout(timer));
}
