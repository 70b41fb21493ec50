/*
 * Shuffles decks and lets a tester's wish replace the result once. The wish is shared by all
 * tables and waits for a shuffle at one where somebody passes `isPlayer`.
 */
import { randomInt } from 'node:crypto';
import { type Card, shuffled } from '@rummy';
import { stack, stackToss } from './table/stackedDeck';
import type { Surroundings } from './table/step';
import { playing, type Table } from './table/table';
import type { TesterDeal } from './testerDeals';

/** Shuffles for all tables. Once, it deals what a tester has wished for. */
export function createDealer(isPlayer: (userId: number) => boolean) {
  let nextDeal: TesterDeal | undefined;

  return {
    stackNextDeal(deal: TesterDeal) {
      nextDeal = deal;
    },

    shuffle(table: Table, ...[cards, reason]: Parameters<Surroundings['shuffle']>): Card[] {
      const deck = shuffled(cards, randomInt);
      const players = playing(table).map(({ id }) => id);
      const player = players.find(isPlayer);
      if (!nextDeal || !player || reason === 'reshuffle') return deck;
      const deal = nextDeal(player);
      // The toss leaves the wish in place, because the deal still needs it; a reshuffle neither
      // follows nor uses it up.
      if (reason === 'toss') return deal.first ? stackToss(players, deal.first) : deck;
      nextDeal = undefined;
      return stack(deck, deal, players);
    },
  };
}
