import { CARDS_IN_HAND, type Card } from '@rummy';

/** Cards that a tester or a test puts in place before a deal. Everything else stays as shuffled. */
export interface StackedDeal {
  /** By user id; fewer than thirteen cards are filled up. */
  hands?: ReadonlyMap<number, readonly Card[]>;
  joker?: Card;
  /** The first card of the open pile. */
  open?: Card;
  /** The first cards of the closed deck. */
  closed?: readonly Card[];
  /** Who wins the toss. */
  first?: number;
}

/**
 * Arranges a shuffled deck so that dealing it to these players gives the wished cards. In place of one that
 * the deck lacks, as a single pack does when it is wished twice, comes the next.
 */
export function stack(deck: readonly Card[], deal: StackedDeal, players: readonly number[]) {
  const rest = [...deck];
  const draw = (card: Card): Card[] => {
    const at = rest.indexOf(card);
    return at < 0 ? [] : rest.splice(at, 1);
  };
  const hands = players.map((id) =>
    (deal.hands?.get(id) ?? []).slice(0, CARDS_IN_HAND).flatMap(draw),
  );
  const [joker] = draw(deal.joker ?? '');
  const [open] = draw(deal.open ?? '');
  const closed = (deal.closed ?? []).flatMap(draw);
  for (const hand of hands) hand.push(...rest.splice(0, CARDS_IN_HAND - hand.length));
  return [...hands.flat(), joker ?? take(rest), open ?? take(rest), ...closed, ...rest];
}

const take = (cards: Card[]): Card => cards.shift() as Card;

/** The cards drawn for the toss, in the order of the players. */
export const stackToss = (players: readonly number[], first: number): Card[] =>
  players.map((id, i) => (id === first ? '13s' : `${i + 2}h`));
