/** The whole show: the number has arrived after a third, then it beats once and the gifts come. */
export const WHOLE_MS = 1200;
const STEPS = 40;
const STEP_MS = 10;

/** The number on screen so many milliseconds after the start: forty equal steps to its target. */
export function scoreAt(from: number, to: number, elapsed: number): number {
  const step = Math.min(STEPS, Math.max(0, Math.floor(elapsed / STEP_MS)));
  const way = ((to - from) / STEPS) * step;
  return from + Math.sign(way) * Math.round(Math.abs(way));
}
