import { CARDS_IN_HAND, type Card, packsFor, removeAll } from '@rummy';
import type { StackedDeal } from './table/stackedDeck';

/** Cards for whichever player sits at the next table that deals. */
export type TesterDeal = (player: number) => StackedDeal;

const cardPattern = /^((1[0-3]|[1-9])[shdc]|j)$/;

/**
 * Understands what a tester wishes: `{ hand: "1s 2s 3s", joker: "5h", open: "9d", closed: "4c 7h",
 * first: true }`, each part optional. Cards that are not named are dealt as shuffled.
 */
export function readDeal({
  hand,
  joker,
  open,
  closed,
  first,
}: Record<string, unknown>): TesterDeal {
  const held = readCards(hand);
  if (held.length > CARDS_IN_HAND) throw new Error(`A hand has ${CARDS_IN_HAND} cards`);
  const [cutJoker] = readCards(joker);
  const [openCard] = readCards(open);
  const next = readCards(closed);
  // Better refused now than when the table deals.
  const wished = [held, cutJoker ?? [], openCard ?? [], next].flat();
  const [lacking] = removeAll(wished, packsFor({ game: 'points', players: 2 }));
  if (lacking) throw new Error(`There are not so many ${lacking} in two packs`);
  return (player) => ({
    hands: new Map([[player, held]]),
    joker: cutJoker,
    open: openCard,
    closed: next,
    first: first === false ? undefined : player,
  });
}

function readCards(text: unknown): Card[] {
  const cards = String(text ?? '')
    .split(/[\s,|]+/)
    .filter(Boolean);
  const wrong = cards.find((card) => !cardPattern.test(card));
  if (wrong)
    throw new Error(`"${wrong}" is not a card: write 1s for the ace of spades, j for a joker`);
  return cards;
}
