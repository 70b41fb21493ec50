import { giveTicket } from '../api/tickets';
import { type Holder, purseOf } from '../world/ledger';
import type { World } from '../world/world';
import { type Entrant, type Offer, type Prize, prizeOf, type Tournament } from './tournament';

const house: Holder = 'house/tournaments';
export const potOf = ({ id }: Tournament): Holder => `pot/tournament ${id}`;

/** Prizes that are not guaranteed shrink with every seat that stays empty. */
export const prizesFor = ({ prizes, isGuaranteed, seats }: Offer, players: number) =>
  isGuaranteed || players >= seats
    ? prizes
    : prizes.map(
        (prize): Prize => ({
          ...prize,
          amount: Math.floor((prize.amount * players) / seats),
        }),
      );

/** The game begins: from now on no entry is given back. */
export function takeEntries({ ledger }: World, tournament: Tournament) {
  const from = potOf(tournament);
  const amount = ledger.balance(from);
  if (amount === 0) return;
  const reference = `tournament ${tournament.id} begins`;
  ledger.book({ reference, reason: 'Tournament entries', moves: [{ from, to: house, amount }] });
}

/** Bots have no purse: what they win stays with the house. */
export function payPrize(world: World, tournament: Tournament, entrant: Entrant) {
  const prize = prizeOf(tournament, entrant);
  const player = world.accounts.find(entrant.id);
  if (!prize || !player) return;
  const { id: tournamentId } = tournament;
  // What the practice app's tournaments pay is no practice chips, but worth money in the cash app.
  const to = purseOf(player.userId, 'winnings');
  world.ledger.book({
    reference: `tournament ${tournamentId} prize ${entrant.place}`,
    reason: 'Tournament prize',
    moves: [{ from: house, to, amount: prize.amount }],
    about: { kind: 'tournament', tournamentId, step: 'payout' },
  });
  if (prize.ticket) giveTicket(world, player, prize.ticket.tournament, prize.ticket.worth);
}
