import { type Card, PRINTED_JOKER, rankOf, suitOf } from '@rummy';

const PICTURES: Readonly<Record<number, string>> = {
  1: 'Ace',
  11: 'Jack',
  12: 'Queen',
  13: 'King',
};
const SUITS: Readonly<Record<string, string>> = {
  s: 'spades',
  h: 'hearts',
  d: 'diamonds',
  c: 'clubs',
};

/** What a screen reader says for a card, and for one that is marked as a joker. */
export function cardName(card: Card, isMarked = false): string {
  if (card === PRINTED_JOKER) return 'Joker';
  const rank = rankOf(card);
  return `${PICTURES[rank] ?? rank} of ${SUITS[suitOf(card)]}${isMarked ? ', joker' : ''}`;
}
