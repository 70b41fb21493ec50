import crypto from 'node:crypto';

/** Chance that comes out the same for the same seed, for the servers and the phone as well. */
let state = 1;

export function seedWith(seed: number) {
  state = seed;
}

/** From 0 up to 1. */
export function chance(): number {
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
}

export const between = (least: number, most: number): number =>
  least + Math.floor(chance() * (most - least + 1));

export const oneOf = <Item>(items: readonly Item[]): Item =>
  items[between(0, items.length - 1)] as Item;

Math.random = chance;
crypto.randomInt = ((first: number, second?: number) =>
  second === undefined
    ? between(0, first - 1)
    : between(first, second - 1)) as typeof crypto.randomInt;
