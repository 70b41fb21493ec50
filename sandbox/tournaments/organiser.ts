import { newBot } from '../games/bots/names';
import type { Account } from '../world/accounts';
import { hour, minute } from '../world/clock';
import { Refusal } from '../world/refusal';
import type { Currency } from '../world/variants';
import { keep, type World } from '../world/world';
import { enter } from './entries';
import { playTournament } from './play';
import { closeRegistration } from './registration';
import { timetable } from './timetable';
import { isOpen, isPast, type Offer, type Tournament } from './tournament';

/** Between the end of registration and the first deal. */
const drawMs = { usual: minute, sitAndGo: 15_000 };
const botFollowsMs = 5000;
/** How long after its start a tournament stays in the list. */
const shownFor = 3 * hour;
/** What was played before the sandbox began is over after a few seconds. */
const quick = 0.005;

const firstId = 500;

export const organiserOf = keep(createOrganiser);

/** Plans the tournaments, opens and closes their registration, and starts them by the clock. */
function createOrganiser(world: World) {
  const { clock } = world;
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
      at(tournament.registrationEndsAt, () => closeRegistration(world, tournament));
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

  /** Whoever asks again has their seat already, and pays nothing more. */
  function enterPlayer(player: Account, tournament: Tournament) {
    if (tournament.entrants.some(({ id }) => id === player.userId)) return;
    enter(world, player, tournament);
    if (tournament.offer.isSitAndGo) callBots(tournament);
  }

  /** They follow the first player into a tournament that starts when it is full. */
  function callBots(tournament: Tournament) {
    const missing = tournament.offer.seats - tournament.entrants.length;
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
    closeRegistration(world, tournament);
    at(tournament.startsAt, () => start(tournament));
  }

  function start(tournament: Tournament) {
    const { offer, startsAt, phase } = tournament;
    if (phase === 'closed') playTournament(world, tournament, startsAt < beganAt ? quick : 1);
    // What would have started while the clock was moved on is left out.
    const period = offer.repeatsEvery * minute;
    const missed = Math.floor((clock.now() - startsAt) / period);
    announce(offer, startsAt + (missed + 1) * period);
  }

  for (const offer of timetable) announce(offer, clock.now() + offer.startsIn * minute);

  return {
    announce,
    enter: enterPlayer,

    /** Those that are played and those to come, and after them for a while those that are past. */
    listed(currency: Currency): Tournament[] {
      const inOrder = tournaments
        .filter(({ offer }) => offer.currency === currency)
        .sort((a, b) => a.startsAt - b.startsAt);
      const past = inOrder.filter(isPast).reverse();
      return [
        ...inOrder.filter((each) => !isPast(each)),
        ...past.filter(({ startsAt }) => startsAt > clock.now() - shownFor),
      ];
    },

    find(id: number): Tournament {
      const tournament = tournaments.find((each) => each.id === id);
      if (!tournament) throw new Refusal('404', 'There is no such tournament');
      return tournament;
    },
  };
}
