/** For tests: numbers that look random, the same ones for the same seed. */
export function randomFrom(seed: number) {
  let state = seed;
  const below = (limit: number) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return Math.floor((((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32) * limit);
  };
  return { below, one: <T>(list: readonly T[]): T => list[below(list.length)]! };
}

/** What the applicant of a test decides, and what is the same for everybody with the same seed. */
export const chance = { random: randomFrom(0), seed: 0 };

export function startWith(seed: number) {
  chance.seed = seed;
  chance.random = randomFrom(seed * 7919);
}

/** A fact of the world, not of the applicant: asked again it is the same. */
export function decided<T>(what: string, outcomes: readonly T[]): T {
  const letters = [...what].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7);
  return randomFrom((chance.seed + letters) % 2 ** 31).one(outcomes);
}
