import { ACE_HIGH, type Card, rankOf, SUITS, suitOf } from './cards';
import { LONGEST_SEQUENCE, SMALLEST_MELD } from './melds';

/** Cards that go together once some jokers join them. */
interface Meld {
  /** A bit for each, by its place in the hand. */
  cards: number;
  /** How many. */
  jokers: number;
  isSequence: boolean;
}

export const IMPOSSIBLE = 10_000;
const UNKNOWN = -1;
const LEFT_OVER = -1;
const THROWN_AWAY = -2;

// One entry for each set of cards still to be placed, with the number of jokers left and two yes-or-no
// questions: no hand of fourteen needs more. They are shared because making them anew costs more than
// a usual search.
const leastCost = new Int16Array(1 << 16);
const bestStep = new Int16Array(1 << 16);

/** Compares all ways to place cards, for each set of remaining cards only once. */
function createSearch(melds: readonly Meld[], points: readonly number[], jokerCount: number) {
  const meldsFrom = points.map((_, i) =>
    melds.flatMap((meld, at) => (lowestBit(meld.cards) === i ? [at] : [])),
  );
  leastCost.fill(UNKNOWN, 0, (1 << points.length) * (jokerCount + 1) * 4);

  const keyOf = (left: number, jokers: number, needsSequence: boolean, canThrow: boolean) =>
    ((left * (jokerCount + 1) + jokers) << 2) | (needsSequence ? 2 : 0) | (canThrow ? 1 : 0);

  function cost(left: number, jokers: number, needsSequence: boolean, canThrow: boolean): number {
    // Three jokers are a sequence of their own.
    if (left === 0) return needsSequence && jokers < SMALLEST_MELD ? IMPOSSIBLE : 0;
    const key = keyOf(left, jokers, needsSequence, canThrow);
    const known = leastCost[key] as number;
    if (known !== UNKNOWN) return known;

    const first = lowestBit(left);
    const others = left & (left - 1);
    let least = (points[first] as number) + cost(others, jokers, needsSequence, canThrow);
    let step = LEFT_OVER;
    const consider = (otherCost: number, otherStep: number) => {
      if (otherCost >= least) return;
      least = otherCost;
      step = otherStep;
    };
    if (canThrow) consider(cost(others, jokers, needsSequence, false), THROWN_AWAY);
    for (const at of meldsFrom[first] as number[]) {
      if (least === 0) break;
      const meld = melds[at] as Meld;
      if ((meld.cards & left) !== meld.cards || meld.jokers > jokers) continue;
      const stillNeedsSequence = needsSequence && !meld.isSequence;
      consider(cost(left & ~meld.cards, jokers - meld.jokers, stillNeedsSequence, canThrow), at);
    }
    leastCost[key] = least;
    bestStep[key] = step;
    return least;
  }

  /** What to do with the first of the remaining cards, once their cost is known. */
  const stepFor = (...state: Parameters<typeof keyOf>) => bestStep[keyOf(...state)] as number;

  return { cost, stepFor };
}

/** Finds the cheapest way to place cards, and lays them out. */
export function createPlacer(
  cards: readonly Card[],
  points: readonly number[],
  jokerCount: number,
) {
  const melds = [...findSequences(cards, jokerCount), ...findSets(cards, jokerCount)];
  const { cost, stepFor } = createSearch(melds, points, jokerCount);

  /** Lays out what `cost` found for the same cards. */
  function place(from: number, withJokers: readonly Card[], mayThrow: boolean) {
    const groups: Card[][] = [];
    const leftOver: Card[] = [];
    const jokers = [...withJokers];
    let sequence: Card[] | undefined;
    let left = from;
    let canThrow = mayThrow;
    while (left !== 0) {
      const step = stepFor(left, jokers.length, !sequence, canThrow);
      const meld = melds[step];
      if (meld) {
        const natural = cards.filter((_, i) => meld.cards & (1 << i));
        const group = laidOut(natural, jokers.splice(0, meld.jokers), meld.isSequence);
        groups.push(group);
        if (meld.isSequence) sequence ??= group;
        left &= ~meld.cards;
      } else {
        leftOver.push(cards[lowestBit(left)] as Card);
        left &= left - 1;
        if (step === THROWN_AWAY) canThrow = false;
      }
    }
    // A sequence takes any number of further jokers.
    if (sequence) sequence.push(...jokers);
    else groups.push(jokers);
    return { melds: groups, leftOver };
  }

  return {
    cost: (left: number, jokers: number, canThrow: boolean) => cost(left, jokers, true, canThrow),
    place,
  };
}

function lowestBit(bits: number): number {
  return 31 - Math.clz32(bits & -bits);
}

/** The jokers that join so many cards to fill a meld of that length, or the smallest one. */
function jokersFor(length: number, cards: number): number {
  return Math.max(length, SMALLEST_MELD) - cards;
}

function findSequences(cards: readonly Card[], jokerCount: number): Meld[] {
  const melds: Meld[] = [];
  for (const suit of SUITS) {
    const run = cards
      .flatMap((card, at) => {
        if (suitOf(card) !== suit) return [];
        const rank = rankOf(card);
        return rank === 1 ? [rank, ACE_HIGH].map((each) => ({ at, rank: each })) : [{ at, rank }];
      })
      .sort((a, b) => a.rank - b.rank);
    const extend = (used: number, count: number, first: number, last: number, from: number) => {
      const length = last - first + 1;
      if (length - count > jokerCount) return;
      const jokers = jokersFor(length, count);
      if (jokers <= jokerCount) melds.push({ cards: used, jokers, isSequence: true });
      for (let i = from; i < run.length; i++) {
        const next = run[i] as { at: number; rank: number };
        if (next.rank === last || next.rank - first >= LONGEST_SEQUENCE) continue;
        extend(used | (1 << next.at), count + 1, first, next.rank, i + 1);
      }
    };
    run.forEach(({ at, rank }, i) => {
      extend(1 << at, 1, rank, rank, i + 1);
    });
  }
  return melds;
}

function findSets(cards: readonly Card[], jokerCount: number): Meld[] {
  const melds: Meld[] = [];
  const extend = (used: number, rank: number, suits: string[], from: number) => {
    const jokers = Math.max(jokersFor(SMALLEST_MELD, suits.length), 0);
    if (suits.length > 1 && jokers <= jokerCount) {
      melds.push({ cards: used, jokers, isSequence: false });
    }
    for (let at = from; at < cards.length; at++) {
      const card = cards[at] as Card;
      if (rankOf(card) !== rank || suits.includes(suitOf(card))) continue;
      extend(used | (1 << at), rank, [...suits, suitOf(card)], at + 1);
    }
  };
  for (const rank of new Set(cards.map(rankOf))) extend(0, rank, [], 0);
  return melds;
}

/** A sequence in order, with the jokers in its gaps. */
function laidOut(natural: readonly Card[], jokers: Card[], isSequence: boolean): Card[] {
  if (!isSequence) return [...natural, ...jokers];
  const aceIsHigh = natural.some((card) => rankOf(card) > natural.length + jokers.length);
  const places = natural
    .map((card) => ({ card, rank: aceIsHigh && rankOf(card) === 1 ? ACE_HIGH : rankOf(card) }))
    .sort((a, b) => a.rank - b.rank);
  const run: Card[] = [];
  let next = places[0]?.rank ?? 0;
  for (const { card, rank } of places) {
    run.push(...jokers.splice(0, rank - next), card);
    next = rank + 1;
  }
  return [...run, ...jokers];
}
