import type { Game } from './games';

/** A card's code: rank 1 (ace) to 13 (king) and the suit's letter, or "j" for the printed joker. */
export type Card = string;

export const PRINTED_JOKER: Card = 'j';
export const SUITS = ['s', 'h', 'd', 'c'] as const;

const ACE = 1;
/** The rank of an ace that follows the king. */
export const ACE_HIGH = 14;
const HIGHEST_NUMBER_CARD = 10;

export function suitOf(card: Card): string {
  return card.slice(-1);
}

/** 0 for the printed joker, which has none. */
export function rankOf(card: Card): number {
  return Number(card.slice(0, -1));
}

export function bySuitAndRank(a: Card, b: Card): number {
  // Phones are slow at comparing words as a language orders them; these are single letters.
  return suitOf(a).charCodeAt(0) - suitOf(b).charCodeAt(0) || rankOf(a) - rankOf(b);
}

/** The cut joker makes every card of its rank a joker; a printed joker cut makes every ace one. */
export function isJoker(card: Card, cutJoker: Card): boolean {
  if (card === PRINTED_JOKER) return true;
  return rankOf(card) === (cutJoker === PRINTED_JOKER ? ACE : rankOf(cutJoker));
}

export function cardPoints(card: Card, cutJoker: Card): number {
  if (isJoker(card, cutJoker)) return 0;
  const rank = rankOf(card);
  return rank === ACE || rank > HIGHEST_NUMBER_CARD ? 10 : rank;
}

export function sumOfPoints(cards: readonly Card[], cutJoker: Card): number {
  return cards.reduce((sum, card) => sum + cardPoints(card, cutJoker), 0);
}

/** Deals for two is played with one pack, everything else with two. */
export function packsFor({ game, players }: { game: Game; players: number }): Card[] {
  const pack = SUITS.flatMap((suit) => Array.from({ length: 13 }, (_, i) => `${i + 1}${suit}`));
  if (game === 'deals' && players === 2) return [...pack, PRINTED_JOKER];
  const printedJokers = players > 2 ? 4 : 2;
  return [...pack, ...pack, ...Array<Card>(printedJokers).fill(PRINTED_JOKER)];
}

/** `below(n)` gives a fair random whole number from 0 to n - 1. */
export function shuffled<Item>(items: readonly Item[], below: (limit: number) => number): Item[] {
  const deck = [...items];
  for (let last = deck.length - 1; last > 0; last--) {
    const other = below(last + 1);
    [deck[last], deck[other]] = [deck[other] as Item, deck[last] as Item];
  }
  return deck;
}

/** The hand without those of the cards that it has, each taken out once. */
export function removeAll(hand: readonly Card[], cards: readonly Card[]): Card[] {
  const rest = [...hand];
  for (const card of cards) {
    const at = rest.indexOf(card);
    if (at >= 0) rest.splice(at, 1);
  }
  return rest;
}

/** The hand without these cards; null when one of them is not in the hand. */
export function without(hand: readonly Card[], cards: readonly Card[]): Card[] | null {
  const rest = removeAll(hand, cards);
  return rest.length === hand.length - cards.length ? rest : null;
}

export function holdSameCards(a: readonly Card[], b: readonly Card[]): boolean {
  return a.length === b.length && without(a, b) !== null;
}
