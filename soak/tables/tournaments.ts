/*
 * Keeps tournaments on offer in the world, enters the player through the SDK's controller, and
 * checks afterwards what they did to the player's money. The check sets two sums side by side for
 * each listed cash tournament: one worked out from the entrant's record and the offer, the other
 * added up from the ledger's bookings. Both are in paise, with money taken from the player as a
 * minus, so they can be compared directly.
 */
import { GamesController } from '../../gameplay-sdk/engine/GamesController';
import { toPaise } from '../../money';
import { organiserOf } from '../../sandbox/tournaments/organiser';
import { quickFire } from '../../sandbox/tournaments/timetable';
import { type Entrant, prizeOf, type Tournament } from '../../sandbox/tournaments/tournament';
import type { Account } from '../../sandbox/world/accounts';
import { minute } from '../../sandbox/world/clock';
import { changeFor } from '../../sandbox/world/ledger';
import type { World } from '../../sandbox/world/world';

interface Scene {
  world: World;
  player: Account;
}

const open = 3;

/** Everybody who comes to the last table wins something. */
const prizes = [60, 50, 40, 30, 20, 10].map((amount) => ({ amount: toPaise(amount) }));

/** One of two rounds begins every few minutes. */
export function keepTournamentsComing(world: World) {
  // The spread comes first, so the fields after it replace those of quickFire.
  const offer = { ...quickFire, fee: toPaise(10), prizes, opensBefore: 4, repeatsEvery: 5 };
  organiserOf(world).announce(offer, world.clock.now() + 4 * minute);
}

/** The player enters the next that begins. */
export async function enterTournament() {
  const reply = await GamesController.getTournaments();
  // A reply without data leaves the order empty, so no tournament is found and no request to join
  // goes out.
  const { tournaments = {}, order = [] } = reply?.data ?? {};
  const next = order.find((id) => {
    const { status, userStatus } = tournaments[id] ?? {};
    // An id without a record has no status and is passed over, as is a tournament where the
    // player's waitlist position is 0 or more.
    return status === open && userStatus && userStatus.waitlistPosition < 0;
  });
  if (next !== undefined) await GamesController.joinTournament(next, () => {});
}

export const tournamentsPlayed = ({ world, player }: Scene): number =>
  organiserOf(world)
    .listed('cash')
    .filter(({ phase, entrants }) => phase === 'over' && entrants.some(isFor(player))).length;

/** Tournaments that have taken from the player, or paid, anything but one entry and one prize. */
export function entriesAstray({ world, player }: Scene): string[] {
  return organiserOf(world)
    .listed('cash')
    .flatMap((tournament) => {
      const due = dueTo(player, tournament);
      const booked = bookedFor(world, player, tournament);
      return due === booked
        ? []
        : [`tournament ${tournament.id} changed the balance by ${booked} paise, not by ${due}`];
    });
}

const isFor =
  ({ userId }: Account) =>
  ({ id }: Entrant): boolean =>
    id === userId;

function dueTo(player: Account, tournament: Tournament): number {
  const entrant = tournament.entrants.find(isFor(player));
  if (!entrant) return 0;
  const hasPaid = entrant.entry !== undefined && 'reference' in entrant.entry;
  // With a fee of 10 rupees and a prize of 60 this gives 6000 - 1000 = 5000; a paid entry without
  // a prize gives -1000. An entry without a reference costs nothing here.
  return (prizeOf(tournament, entrant)?.amount ?? 0) - (hasPaid ? tournament.offer.fee : 0);
}

const bookedFor = ({ ledger }: World, { userId }: Account, { id }: Tournament): number =>
  ledger
    .bookingsOf(userId)
    .filter(({ about }) => about?.kind === 'tournament' && about.tournamentId === id)
    .reduce((sum, booking) => sum + changeFor(userId, booking, ['deposits', 'winnings']), 0);
