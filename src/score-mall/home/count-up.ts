/** How long the animation takes: a third of it counts, then the number pulses and the gifts appear. */
export const WHOLE_MS = 1200;
const STEPS = 40;
const STEP_MS = 10;

/** The number shown after `elapsed` milliseconds: it gets from `from` to `to` in forty equal steps. */
export function scoreAt(from: number, to: number, elapsed: number): number {
  const step = Math.min(STEPS, Math.max(0, Math.floor(elapsed / STEP_MS)));
  const way = ((to - from) / STEPS) * step;
  return from + Math.sign(way) * Math.round(Math.abs(way));
}
