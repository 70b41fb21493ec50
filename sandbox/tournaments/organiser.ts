import { newBot } from '../games/bots/names';
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { whyRefused } from '../world/permissions';
import { Refusal } from '../world/refusal';
import type { Currency } from '../world/variants';
import { keep, type World } from '../world/world';
import { enter, refund, sendHome } from './entries';
import { playTournament } from './play';
import { prizesFor } from './prizes';
import { timetable } from './timetable';
import {
  type Entrant,
  isOpen,
  isPast,
  type Offer,
  type Tournament,
  waitlisted,
} from './tournament';

/** Between the end of registration and the first deal. */
const drawMs = { usual: minute, sitAndGo: 15_000 };
/** Bots follow a player into a tournament that starts when it is full, one after another. */
const botFollowsMs = 5000;
/** How long after its start a tournament stays in the list. */
const shownFor = 3 * 60 * minute;
/** With fewer nothing is played. */
const leastEntrants = 2;

/** What was played before the sandbox began is over after a few seconds. */
const quick = 0.005;

const firstId = 500;

export const organiserOf = keep(createOrganiser);

/** Plans the tournaments, opens and closes their registration, and starts them by the clock. */
function createOrganiser(world: World) {
  const { clock, accounts } = world;
  const beganAt = clock.now();
  const tournaments: Tournament[] = [];

  const at = (time: number, action: () => void) => {
    const wait = time - clock.now();
    if (wait > 0) clock.after(wait, action);
    else action();
  };

  function announce(offer: Offer, startsAt: number): Tournament {
    const tournament: Tournament = {
      id: firstId + tournaments.length,
      offer,
      phase: 'registering',
      registrationStartsAt: startsAt - offer.opensBefore * minute,
      registrationEndsAt: startsAt - drawMs.usual,
      startsAt,
      entrants: [],
      prizes: offer.prizes,
    };
    tournaments.push(tournament);
    inviteBots(tournament);
    if (!offer.isSitAndGo) {
      at(tournament.registrationEndsAt, () => closeRegistration(tournament));
      at(startsAt, () => start(tournament));
    }
    return tournament;
  }

  /** They come one after another while registration is open. */
  function inviteBots(tournament: Tournament) {
    const { offer, registrationStartsAt, registrationEndsAt } = tournament;
    const pause = (registrationEndsAt - registrationStartsAt) / (offer.bots + 1);
    for (let bot = 1; bot <= offer.bots; bot++) {
      at(registrationStartsAt + bot * pause, () => enterBot(tournament));
    }
  }

  function enterBot(tournament: Tournament) {
    if (!isOpen(tournament, clock.now())) return;
    tournament.entrants.push(newBot());
    startIfFull(tournament);
  }

  function enterPlayer(player: Account, tournament: Tournament) {
    enter(world, player, tournament);
    const { isSitAndGo, seats } = tournament.offer;
    if (!isSitAndGo) return;
    const missing = seats - tournament.entrants.length;
    tournament.startsAt = clock.now() + missing * botFollowsMs + drawMs.sitAndGo;
    for (let bot = 1; bot <= missing; bot++) {
      clock.after(bot * botFollowsMs, () => enterBot(tournament));
    }
    startIfFull(tournament);
  }

  function startIfFull(tournament: Tournament) {
    const { offer, entrants } = tournament;
    if (!offer.isSitAndGo || entrants.length < offer.seats) return;
    tournament.registrationEndsAt = clock.now();
    tournament.startsAt = clock.now() + drawMs.sitAndGo;
    closeRegistration(tournament);
    at(tournament.startsAt, () => start(tournament));
  }

  /** The law or the player's account may have changed since the entry. */
  const isBarred = ({ id }: Entrant): boolean => {
    const player = accounts.find(id);
    return player !== undefined && whyRefused(world, player, 'joinTournament') !== undefined;
  };

  /** Now it is known who plays, and for what. */
  function closeRegistration(tournament: Tournament) {
    const { offer, phase } = tournament;
    if (phase !== 'registering') return;
    sendHome(world, tournament, waitlisted(tournament));
    if (offer.currency === 'cash') {
      sendHome(world, tournament, tournament.entrants.filter(isBarred));
    }
    const empty = offer.isFilledUp ? offer.seats - tournament.entrants.length : 0;
    for (let bot = 0; bot < empty; bot++) tournament.entrants.push(newBot());
    tournament.prizes = prizesFor(offer, tournament.entrants.length);
    tournament.phase = 'closed';
    if (tournament.entrants.length < leastEntrants) callOff(tournament);
  }

  /** Everybody gets back what they have paid. */
  function callOff(tournament: Tournament) {
    if (tournament.phase !== 'registering' && tournament.phase !== 'closed') {
      throw new Refusal('400', 'This tournament has begun, or is past');
    }
    tournament.phase = 'calledOff';
    for (const entrant of tournament.entrants) refund(world, entrant);
  }

  function start(tournament: Tournament) {
    const { offer, startsAt } = tournament;
    if (tournament.phase === 'closed')
      playTournament(world, tournament, startsAt < beganAt ? quick : 1);
    // What would have started while the clock was moved on is left out.
    const period = offer.repeatsEvery * minute;
    const missed = Math.floor((clock.now() - startsAt) / period);
    announce(offer, startsAt + (missed + 1) * period);
  }

  for (const offer of timetable) announce(offer, clock.now() + offer.startsIn * minute);

  return {
    announce,
    enter: enterPlayer,
    callOff,

    /** Those that are played and those to come, and after them for a while those that are past. */
    listed(currency: Currency): Tournament[] {
      const shown = tournaments
        .filter(
          ({ offer, startsAt }) => offer.currency === currency && startsAt > clock.now() - shownFor,
        )
        .sort((a, b) => a.startsAt - b.startsAt);
      return [...shown.filter((each) => !isPast(each)), ...shown.filter(isPast).reverse()];
    },

    find(id: number): Tournament {
      const tournament = tournaments.find((each) => each.id === id);
      if (!tournament) throw new Refusal('404', 'There is no such tournament');
      return tournament;
    },
  };
}
