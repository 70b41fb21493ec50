import type { Paise } from '@money';
import { type Holder, purseOf } from '../world/ledger';
import { sendPush } from '../world/messages';
import { giveTicket } from '../world/tickets';
import { inWords } from '../world/variants';
import type { World } from '../world/world';
import { type Entrant, type Offer, type Prize, prizeOf, type Tournament } from './tournament';

const house: Holder = 'house/tournaments';
export const potOf = ({ id }: Tournament): Holder => `pot/tournament ${id}`;

/** Prizes that are not guaranteed shrink with every seat that stays empty. */
export function prizesFor(
  { prizes, isGuaranteed, seats }: Offer,
  players: number,
): readonly Prize[] {
  if (isGuaranteed || players >= seats) return prizes;
  const [first, ...others] = prizes
    .slice(0, players)
    .map((prize): Prize => ({ ...prize, amount: Math.floor((prize.amount * players) / seats) }));
  if (!first) return [];
  // The winner also gets what nobody is there to win, and the paise that cannot be shared.
  const all = Math.floor((totalOf(prizes) * players) / seats);
  return [{ ...first, amount: all - totalOf(others) }, ...others];
}

export const totalOf = (prizes: readonly Prize[]): Paise =>
  prizes.reduce((sum, { amount }) => sum + amount, 0);

/** The game begins: from now on no entry is given back. */
export function takeEntries({ ledger }: World, tournament: Tournament) {
  const from = potOf(tournament);
  const amount = ledger.balance(from);
  if (amount === 0) return;
  const reference = `tournament ${tournament.id} begins`;
  ledger.book({ reference, reason: 'Tournament entries', moves: [{ from, to: house, amount }] });
}

const resultsReadWithin = 10_000;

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
  const won = inWords('cash', prize.amount, world.flavour) + (prize.ticket ? ' and a ticket' : '');
  const title = `You have won ${won} in ${tournament.offer.name}`;
  const body = 'You find it in your wallet.';
  // Whoever has played to the end reads the results first.
  world.clock.after(resultsReadWithin, () =>
    sendPush(world, { channel: 'Transactional', title, body, data: {} }, player.userId),
  );
}
