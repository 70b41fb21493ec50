/*
 * Enters or leaves a tournament that stays open long enough, and compares what the app says with
 * the list of entrants. The claim is about having a place, not about the last request, so it
 * changes as the player changes their mind.
 */
import { organiserOf } from '../../../sandbox/tournaments/organiser';
import { isOpen } from '../../../sandbox/tournaments/tournament';
import { minute } from '../../../sandbox/world/clock';
import { notePosition } from '../../../sandbox/world/positions';
import type { World } from '../../../sandbox/world/world';
import { between, chance, oneOf } from '../../random';
import type { Claim } from '../books';
import { type Errand, rest } from './errand';

const longestErrand = 20 * minute;

/**
 * Sit-and-go tournaments are left out, and registration must last longer than the longest errand,
 * so that it does not close between tries.
 */
function staysOpen(world: World, id: number): boolean {
  const { offer, registrationEndsAt } = organiserOf(world).find(id);
  return !offer.isSitAndGo && registrationEndsAt > Date.now() + longestErrand;
}

function placeIn(id: number, { books, world, player }: Errand): Claim {
  const tournament = organiserOf(world).find(id);
  let isIn = false;
  return books.claim(`a place in tournament ${id}`, () => {
    // Later the organisers decide who stays.
    if (isOpen(tournament, world.clock.now())) {
      // Remembered outside the function, so that once the tournament is closed the last reading
      // from its open time still stands.
      isIn = tournament.entrants.some((entrant) => entrant.id === player.userId);
    }
    return Number(isIn);
  });
}

/** Enters a tournament or leaves it, and maybe thinks better of it. */
export async function enterTournament(errand: Errand) {
  const { app, world, player } = errand;
  const open = (await app.readOpenTournaments()).filter(({ id }) => staysOpen(world, id));
  if (open.length === 0) return;
  const { id, isIn } = oneOf(open);
  notePosition(world, player, 'joinTournament', player.homeState);
  const place = placeIn(id, errand);
  for (let wantsIn = !isIn, tries = 0; tries < 4; tries++) {
    place.told = undefined;
    const told = await (wantsIn ? app.joinTournament(id) : app.leaveTournament(id));
    // Leaving counts as 'refused', since it means no place: 'in' gives 'done', 'out' gives
    // 'refused', and no answer stays unknown.
    place.told = told && (told === 'in' ? 'done' : 'refused');
    if (told === (wantsIn ? 'in' : 'out')) {
      if (chance() < 0.5) return;
      // Turning round uses the same four tries; after a failure wantsIn stays, and the same
      // request is repeated.
      wantsIn = !wantsIn;
    }
    await rest(between(500, minute));
  }
}
