import { ACE_HIGH, bySuitAndRank, type Card, cardPoints, isJoker, removeAll, SUITS } from './cards';
import { CARDS_IN_HAND, judge } from './declaration';
import { createPlacer, IMPOSSIBLE } from './placing';

interface BestDeclaration {
  groups: Card[][];
  points: number;
  /** The card to part with, for a hand of fourteen. */
  discard?: Card;
}

/**
 * The grouping with the fewest points, found exactly: every pure sequence that the hand offers is
 * tried as the one that is required, and for the remaining cards all ways to place them are compared.
 */
export function bestDeclaration(hand: readonly Card[], cutJoker: Card): BestDeclaration {
  if (hand.length > CARDS_IN_HAND + 1) throw new RangeError(`A hand of ${hand.length} cards`);
  const jokers = hand.filter((card) => isJoker(card, cutJoker));
  const cards = hand.filter((card) => !isJoker(card, cutJoker)).sort(bySuitAndRank);
  const points = cards.map((card) => cardPoints(card, cutJoker));
  const canThrow = hand.length > CARDS_IN_HAND;
  const everyCard = (1 << cards.length) - 1;

  let best: Start & { points: number; isMelded: boolean } = {
    pure: [],
    left: everyCard,
    jokers,
    points: costOfLeaving(everyCard, points, canThrow),
    isMelded: false,
  };
  const starts = startsWithPureSequence(cards, jokers);
  const placer = starts.length > 0 ? createPlacer(cards, points, jokers.length) : undefined;
  for (const start of starts) {
    const alone = costOfLeaving(start.left, points, canThrow);
    if (alone < best.points) best = { ...start, points: alone, isMelded: false };
    const melded = placer?.cost(start.left, start.jokers.length, canThrow) ?? IMPOSSIBLE;
    if (melded < best.points) best = { ...start, points: melded, isMelded: true };
    if (best.points === 0) break;
  }

  const placed =
    best.isMelded && placer
      ? placer.place(best.left, best.jokers, canThrow)
      : { melds: [], leftOver: [...cards.filter((_, i) => best.left & (1 << i)), ...best.jokers] };
  const groups = [best.pure, ...placed.melds, placed.leftOver].filter((group) => group.length > 0);
  return canThrow ? partWithOne(groups, best.points, cutJoker) : { groups, points: best.points };
}

/** The dearest card that the hand can do without. */
function partWithOne(groups: Card[][], points: number, cutJoker: Card): BestDeclaration {
  const byPoints = groups.flat().sort((a, b) => cardPoints(b, cutJoker) - cardPoints(a, cutJoker));
  for (const discard of byPoints) {
    for (const group of groups) {
      if (!group.includes(discard)) continue;
      const rest = groups.map((other) => (other === group ? removeAll(group, [discard]) : other));
      if (judge(rest, cutJoker).points === points) {
        return { groups: rest.filter((cards) => cards.length > 0), points, discard };
      }
    }
  }
  throw new Error(`No card to part with in ${groups.flat().join(' ')}`);
}

/** One pure sequence laid down, and what is left for the rest of the hand. */
interface Start {
  pure: Card[];
  /** A bit for each card that is not yet placed. */
  left: number;
  jokers: Card[];
}

// Longer ones are two sequences in a row.
const PURE_LENGTHS = [3, 4, 5];

function startsWithPureSequence(cards: readonly Card[], jokers: readonly Card[]): Start[] {
  const everyCard = (1 << cards.length) - 1;
  const starts: Start[] = [];
  for (const suit of SUITS) {
    for (const length of PURE_LENGTHS) {
      for (let first = 1; first + length - 1 <= ACE_HIGH; first++) {
        const pure = Array.from({ length }, (_, i) => `${((first + i - 1) % 13) + 1}${suit}`);
        if (!pure.every((card) => cards.includes(card) || jokers.includes(card))) continue;
        starts.push({
          pure,
          left: pure.reduce(
            (left, card) => (cards.includes(card) ? left & ~(1 << cards.indexOf(card)) : left),
            everyCard,
          ),
          jokers: removeAll(jokers, pure),
        });
      }
    }
  }
  return starts;
}

function costOfLeaving(left: number, points: readonly number[], canThrow: boolean): number {
  let sum = 0;
  let highest = 0;
  points.forEach((value, i) => {
    if (!(left & (1 << i))) return;
    sum += value;
    highest = Math.max(highest, value);
  });
  return canThrow ? sum - highest : sum;
}
