import { newBot } from '../games/bots/names';
import { whyRefused } from '../world/permissions';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { refund, sendHome } from './entries';
import { prizesFor } from './prizes';
import { type Entrant, type Tournament, waitlisted } from './tournament';

/** With fewer nothing is played. */
const leastEntrants = 2;

/** Now it is known who plays, and for what. */
export function closeRegistration(world: World, tournament: Tournament) {
  const { offer, phase } = tournament;
  if (phase !== 'registering') return;
  sendHome(world, tournament, waitlisted(tournament));
  if (offer.currency === 'cash') sendHome(world, tournament, barred(world, tournament));
  const empty = offer.isFilledUp ? offer.seats - tournament.entrants.length : 0;
  for (let bot = 0; bot < empty; bot++) tournament.entrants.push(newBot());
  tournament.prizes = prizesFor(offer, tournament.entrants.length);
  tournament.phase = 'closed';
  if (tournament.entrants.length < leastEntrants) callOff(world, tournament);
}

/** The law or a player's account may have changed since the entry. */
const barred = (world: World, { entrants }: Tournament): Entrant[] =>
  entrants.filter(({ id }) => {
    const player = world.accounts.find(id);
    return player && whyRefused(world, player, 'joinTournament') !== undefined;
  });

/** Everybody gets back what they have paid. */
export function callOff(world: World, tournament: Tournament) {
  if (tournament.phase !== 'registering' && tournament.phase !== 'closed') {
    throw new Refusal('400', 'This tournament has begun, or is past');
  }
  tournament.phase = 'calledOff';
  for (const entrant of tournament.entrants) refund(world, entrant);
}
