import {
  bestDeclaration,
  bySuitAndRank,
  type Card,
  cardPoints,
  isJoker,
  judge,
  rankOf,
  suitOf,
} from '@rummy';

/** Takes the open card when it completes a group that saves points, or when it is a joker. */
export function wantsOpenCard(hand: readonly Card[], open: Card, cutJoker: Card): boolean {
  if (!open) return false;
  if (isJoker(open, cutJoker)) return true;
  const { groups, points } = bestDeclaration([...hand, open], cutJoker);
  const isMelded = judge(groups, cutJoker).groups.some(
    ({ counts, cards }) => counts && cards.includes(open),
  );
  return isMelded && points < bestDeclaration(hand, cutJoker).points;
}

export interface Choice {
  card: Card;
  groups: Card[][];
  /** The rest of the hand is a right declaration. */
  isComplete: boolean;
}

/** Chooses which of fourteen cards to part with: the one that goes least with the others. */
export function chooseDiscard(hand: readonly Card[], cutJoker: Card): Choice {
  const best = bestDeclaration(hand, cutJoker);
  const card = best.discard as Card;
  const judged = judge(best.groups, cutJoker);
  if (judged.isValid) return { card, groups: best.groups, isComplete: true };

  const melded = judged.groups.filter(({ counts }) => counts).map(({ cards }) => [...cards]);
  const loose = [
    ...judged.groups.filter(({ counts }) => !counts).flatMap(({ cards }) => cards),
    card,
  ];
  const [worst] = loose
    .filter((each) => !isJoker(each, cutJoker))
    .map((each) => ({ each, bonds: bonds(each, loose), points: cardPoints(each, cutJoker) }))
    .sort((a, b) => a.bonds - b.bonds || b.points - a.points);
  const thrown = worst?.each ?? card;
  const kept = [...loose];
  kept.splice(kept.indexOf(thrown), 1);
  return { card: thrown, groups: [...melded, kept.sort(bySuitAndRank)], isComplete: false };
}

/** How well a card fits to others: neighbours of its suit first, then cards of its rank. */
function bonds(card: Card, others: readonly Card[]): number {
  let sum = 0;
  for (const other of others) {
    const apart = distance(rankOf(card), rankOf(other));
    if (suitOf(other) === suitOf(card) && apart > 0) sum += apart === 1 ? 3 : apart === 2 ? 2 : 0;
    else if (apart === 0 && suitOf(other) !== suitOf(card)) sum += 1;
  }
  return sum;
}

/** The ace stands beside the king as well as beside the two. */
function distance(a: number, b: number): number {
  const apart = Math.abs(a - b);
  return Math.min(apart, 13 - apart);
}

/** No joker, no pure sequence and hardly two cards that go together. */
export function isHopeless(hand: readonly Card[], cutJoker: Card): boolean {
  if (hand.some((card) => isJoker(card, cutJoker))) return false;
  const fitting = hand.reduce((sum, card) => sum + bonds(card, hand), 0);
  return fitting < 34 && bestDeclaration(hand, cutJoker).points > 80;
}
