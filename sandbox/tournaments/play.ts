import { randomInt } from 'node:crypto';
import { shuffled } from '@rummy';
import { update } from '../records';
import { minute } from '../world/clock';
import type { RoundResult, RoundSeat } from '../world/gameServers';
import { sendPush } from '../world/messages';
import type { TournamentRound, Variant } from '../world/variants';
import type { World } from '../world/world';
import { describeEntry } from './describe';
import { payPrize, takeEntries } from './prizes';
import { planRounds } from './rounds';
import type { Tournament } from './tournament';

/** From the end of a round's last table to the next round. */
const breakMs = 15_000;
/** Tables of bots alone hurry, as players wait for them. */
const unseen = 0.25;
/** What players are told to expect while others still play. */
const dealMs = 3 * minute;

/**
 * Plays round after round until the last table is over, and pays the prizes. The pace is 1 at the
 * usual speed, and less for what has to be over soon.
 */
export function playTournament(world: World, tournament: Tournament, pace: number) {
  const { clock, games, accounts } = world;
  tournament.phase = 'playing';
  takeEntries(world, tournament);
  playRound(1, tournament.entrants);

  function playRound(round: number, players: readonly RoundSeat[]) {
    if (players.length < 2) return finish(players.map(({ id }) => id));
    const [{ tables, qualifying }, ...later] = planRounds(players.length);
    const variant = variantFor(tournament, { round, rounds: round + later.length, qualifying });
    const qualified: RoundSeat[] = [];
    let remaining = tables;
    let nextStartsAt = clock.now() + tournament.offer.dealsPerRound * dealMs;

    function onEnd({ tableId, ranking, ...result }: RoundResult) {
      remaining--;
      if (qualifying === 0) return finish(ranking);
      for (const { id, name } of tournament.entrants) {
        if (result.qualified.includes(id)) qualified.push({ id, name, from: tableId });
        else if (ranking.includes(id)) eliminate(id);
      }
      if (remaining > 0) return;
      nextStartsAt = clock.now() + breakMs;
      clock.after(breakMs * pace, () => playRound(round + 1, qualified.filter(isWaiting)));
    }

    const progress = () => ({ round, tables, remaining, nextStartsAt });
    for (const seats of draw(players, tables)) {
      const hasPlayers = seats.some(({ id }) => accounts.find(id));
      const ownPace = hasPlayers ? pace : pace * unseen;
      games.playRound(variant, seats, { pace: ownPace, onEnd, onLeave: eliminate, progress });
    }
    if (pace === 1) callPlayers(world, tournament, round, players);
  }

  /** Whoever has left the table of the round before has given up. */
  const isWaiting = ({ id, from }: RoundSeat): boolean =>
    games.tablesOf(id).some(({ tableId }) => tableId === from);

  function eliminate(userId: number) {
    const entrant = tournament.entrants.find(({ id }) => id === userId);
    if (entrant) entrant.isOut = true;
  }

  function finish(ranking: readonly number[]) {
    tournament.phase = 'over';
    for (const entrant of tournament.entrants) {
      const place = ranking.indexOf(entrant.id) + 1;
      update(entrant, { isOut: true, ...(place > 0 && { place }) });
      payPrize(world, tournament, entrant);
    }
  }
}

/** Wherever they are in the app, or out of it. */
function callPlayers(
  world: World,
  { offer }: Tournament,
  round: number,
  players: readonly RoundSeat[],
) {
  const message = {
    channel: 'JoinTournament',
    title: `${round > 1 ? `Round ${round} of ` : ''}${offer.name} has begun`,
    body: 'Your table is ready, and the first deal starts soon.',
    data: {},
  };
  for (const { id } of players) if (world.accounts.find(id)) sendPush(world, message, id);
}

/** Tables of nearly the same size, by lot. */
function draw(players: readonly RoundSeat[], tables: number): RoundSeat[][] {
  const drawn = shuffled(players, randomInt);
  return Array.from({ length: tables }, (_, table) =>
    drawn.filter((_player, i) => i % tables === table),
  );
}

type Stage = Pick<TournamentRound, 'round' | 'rounds' | 'qualifying'>;

const variantFor = ({ id, offer, prizes }: Tournament, stage: Stage): Variant => ({
  variantId: 0,
  game: 'deals',
  currency: offer.currency,
  isPrivate: false,
  players: 6,
  stake: 0,
  isRapid: false,
  deals: offer.dealsPerRound,
  tournament: {
    tournamentId: id,
    name: offer.name,
    prizes,
    entry: describeEntry(offer),
    ...stage,
  },
});
