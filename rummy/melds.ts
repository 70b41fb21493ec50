import { ACE_HIGH, type Card, isJoker, PRINTED_JOKER, rankOf, suitOf } from './cards';

export type MeldKind = 'pureSequence' | 'sequence' | 'set' | 'invalid';

export const SMALLEST_MELD = 3;
const LARGEST_SET = 4;
export const LONGEST_SEQUENCE = 13;

/** What these cards are together. Cards that are both a sequence and a set count as a sequence. */
export function meldKind(cards: readonly Card[], cutJoker: Card): MeldKind {
  if (cards.length < SMALLEST_MELD) return 'invalid';
  if (!cards.includes(PRINTED_JOKER) && fitsSequence(cards, cards.length)) return 'pureSequence';
  const natural = cards.filter((card) => !isJoker(card, cutJoker));
  if (fitsSequence(natural, cards.length)) return 'sequence';
  if (cards.length <= LARGEST_SET && fitsSet(natural)) return 'set';
  return 'invalid';
}

/** Whether the cards fit into a run of one suit of that length, jokers filling the gaps. */
function fitsSequence(natural: readonly Card[], length: number): boolean {
  if (length > LONGEST_SEQUENCE) return false;
  if (new Set(natural.map(suitOf)).size > 1) return false;
  const ranks = natural.map(rankOf);
  if (new Set(ranks).size < ranks.length) return false;
  return (
    spanOf(ranks) <= length || spanOf(ranks.map((rank) => (rank === 1 ? ACE_HIGH : rank))) <= length
  );
}

function spanOf(ranks: readonly number[]): number {
  return ranks.length === 0 ? 0 : Math.max(...ranks) - Math.min(...ranks) + 1;
}

function fitsSet(natural: readonly Card[]): boolean {
  return (
    new Set(natural.map(rankOf)).size <= 1 && new Set(natural.map(suitOf)).size === natural.length
  );
}
