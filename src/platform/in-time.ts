/** Calls that open no native screen are answered within this time, if at all. */
const SOON_MS = 5000;

/**
 * Rejects after the time. The promise itself goes on: a late answer still reaches everything else that was
 * chained to it.
 */
export function inTime<T>(promise: Promise<T>, ms = SOON_MS): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`no answer in ${ms / 1000} s`)), ms);
  });
  return Promise.race([promise, silence]).finally(() => clearTimeout(timer));
}
