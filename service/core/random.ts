/** A seeded random number generator. */
export interface Random {
  /** In the range [0, 1). */
  next(): number;
  between(low: number, high: number): number;
  /**
   * Includes both ends: `high + 1` is the exclusive bound before rounding down, so `whole(1, 3)`
   * gives 1, 2 or 3.
   */
  whole(low: number, high: number): number;
  chance(probability: number): boolean;
  pick<Item>(items: readonly Item[]): Item;
}

/**
 * The same seed repeats the same sequence. The methods all draw from one state, so an added or
 * removed call shifts the later results.
 */
export function createRandom(seed: number): Random {
  let state = Math.imul(seed + 1, 0x9e3779b9) >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    // An unsigned 32-bit value divided by 2^32 stays below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (low: number, high: number) => low + next() * (high - low);
  return {
    next,
    between,
    whole: (low, high) => Math.floor(between(low, high + 1)),
    chance: (probability) => next() < probability,
    pick: (items) => cycle(items, Math.floor(next() * items.length)),
  };
}

/** Returns the item at `index`, wrapping around at the end of the list. */
export function cycle<Item>(items: readonly Item[], index: number): Item {
  // With an empty list the index is `NaN`, so the item is `undefined` and the call throws.
  const item = items[index % items.length];
  if (item === undefined) throw new Error('Nothing to choose from.');
  return item;
}
