/*
 * Enters players into a tournament and lets them out again, moving the payment both ways. Entering
 * checks the rules, then spends a ticket or books the fee into the tournament's pot, and only then
 * adds the entrant. What was paid stays with the entrant as the entry, from which a refund later
 * learns whether to return a ticket or reverse a booking. Players can withdraw only while
 * registration is open.
 */
import type { Account } from '../world/accounts';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import { findTicket, returnTicket, spendTicket } from '../world/tickets';
import type { World } from '../world/world';
import { potOf } from './prizes';
import { type Entrant, type Entry, isOpen, type Tournament } from './tournament';

const codes = {
  noTicket: '3002',
  onlyForDepositors: '3007',
  closed: '3010',
  notEntered: '3012',
  tooManyTables: '3013',
};

const mostTables = 3;

/** Takes a player in, on the waitlist if need be. */
export function enter(world: World, player: Account, tournament: Tournament) {
  const { userId, displayName } = player;
  // Checks come first and payment before the push, so a refusal at either leaves no entrant
  // behind.
  requireEntry(world, player, tournament);
  const entry = payEntry(world, player, tournament);
  tournament.entrants.push({ id: userId, name: displayName, entry });
}

function requireEntry(world: World, player: Account, tournament: Tournament) {
  const { currency, isForDepositors } = tournament.offer;
  if (!isOpen(tournament, world.clock.now())) {
    throw new Refusal(codes.closed, 'Registration is not open');
  }
  if (currency === 'cash') requirePermissionHere(world, player, 'joinTournament');
  // Whoever sits at two tables may enter; whoever sits at three is refused.
  if (world.games.tablesOf(player.userId).length >= mostTables) {
    throw new Refusal(codes.tooManyTables, `You already play at ${mostTables} tables`);
  }
  if (isForDepositors && player.depositCount === 0) {
    throw new Refusal(codes.onlyForDepositors, 'Add cash once to play this free tournament');
  }
}

/** With a ticket, if there is one. */
function payEntry(world: World, player: Account, tournament: Tournament): Entry | undefined {
  const { name, fee, isTicketOnly } = tournament.offer;
  // A ticket goes before the fee, even where cash would do; undefined is returned only for a free
  // entry.
  const ticket = tournament.offer.ticket && findTicket(world, player, name);
  if (ticket) {
    spendTicket(world, ticket);
    return { ticket };
  }
  if (isTicketOnly) throw new Refusal(codes.noTicket, 'You need a ticket for this tournament');
  if (fee === 0) return undefined;
  const { id: tournamentId } = tournament;
  return world.ledger.book({
    reference: newReference(world, tournament, player),
    reason: 'Tournament entry',
    moves: world.ledger.cashFrom(player.userId, fee, potOf(tournament)),
    about: { kind: 'tournament', tournamentId, step: 'join' },
  });
}

/** Somebody may enter, withdraw and enter again: each entry is paid for itself. */
function newReference({ ledger }: World, { id }: Tournament, { userId }: Account): string {
  const reference = (count: number) => `tournament ${id} ${userId} entry ${count}`;
  let count = 1;
  // If entry 1 is in the ledger, the next is entry 2. Each needs its own reference, because refund
  // reverses a booking by it.
  while (ledger.find(reference(count))) count++;
  return reference(count);
}

export function withdraw(world: World, player: Account, tournament: Tournament) {
  const entrant = tournament.entrants.find(({ id }) => id === player.userId);
  if (!entrant || !isOpen(tournament, world.clock.now())) {
    throw new Refusal(codes.notEntered, 'You can no longer withdraw');
  }
  sendHome(world, tournament, [entrant]);
}

/** Takes entrants off the list and gives them back what they have paid. */
export function sendHome(world: World, tournament: Tournament, leaving: readonly Entrant[]) {
  // The filter builds a new array, so leaving may be the entrants list itself.
  tournament.entrants = tournament.entrants.filter((entrant) => !leaving.includes(entrant));
  for (const entrant of leaving) refund(world, entrant);
}

export function refund(world: World, entrant: Entrant) {
  // Read before it is deleted; a second call finds nothing, so no entry is given back twice.
  const { entry } = entrant;
  // Whatever is given back is no longer owed.
  delete entrant.entry;
  if (!entry) return;
  if ('ticket' in entry) returnTicket(world, entry.ticket);
  else world.ledger.reverse(entry.reference, 'Tournament entry returned');
}
