/*
 * Turns tournaments into the records the app shows: one for the list, one for what depends on the
 * player, and one for the prizes of each round with their winners. describeTournament joins the
 * parts for prizes, entry and entrant, which also work alone. Nothing is stored here: the status
 * follows from the phase and the clock at the moment of asking, and amounts in paise go out as
 * rupees.
 */
import { toRupees } from '@money';
import type { Account } from '../world/accounts';
import { findTicket } from '../world/tickets';
import type { World } from '../world/world';
import { totalOf } from './prizes';
import { planRounds } from './rounds';
import { timetable } from './timetable';
import {
  isOpen,
  type Offer,
  type Phase,
  type Prize,
  prizeOf,
  seated,
  type Tournament,
  waitlisted,
} from './tournament';

/** As the app numbers them, rising in time. */
const states = { comingUp: 2, open: 3 };
/**
 * Registering is left out because it has two numbers, between which statusOf chooses by the clock.
 */
const stateOf: Record<Exclude<Phase, 'registering'>, number> = {
  closed: 4,
  playing: 5,
  over: 6,
  calledOff: 7,
};

const kinds = { cash: 1, ticket: 2, cashAndTicket: 3 };
const independentGroup = 6;
const commission = 0.1;
/** Whoever comes so far goes on to the next round. */
const noPrize = -1;

export const filters = {
  ALL: 'All',
  MY_JOINED: 'Joined',
  REG_OPEN: 'Open',
  UPCOMING: 'Upcoming',
};

/** A tournament as this player finds it in the list. */
export function describeTournament(world: World, player: Account, tournament: Tournament) {
  // Two comparisons below go by identity: a copied offer is not found in the timetable and gets
  // groupId 0, and prizes count as updated once another array has replaced the offer's own.
  const { id, offer, prizes, registrationStartsAt, registrationEndsAt, startsAt } = tournament;
  return {
    id,
    displayName: offer.name,
    status: statusOf(world, tournament),
    ...describePrizes(prizes),
    ...describeEntry(offer),
    maxDealsPerRound: offer.dealsPerRound,
    totalPlayers: offer.seats,
    registeredPlayers: seated(tournament).length,
    waitlistedPlayers: waitlisted(tournament).length,
    registrationStartsAt,
    registrationEndsAt,
    startsAt,
    isSitAndGo: offer.isSitAndGo ?? false,
    ticketPresent: offer.ticket !== undefined && !!findTicket(world, player, offer.name),
    image: `${world.hosts.static}/app/tournaments/cup.png`,
    ...(offer.tag && { tagDetails: offer.tag }),
    metadata: {
      footerMessage: offer.ticket ? `${offer.ticket.source}###` : '',
      bannerImage: offer.picture ?? '',
      winnerCount: prizes.length,
    },
    groupId: timetable.indexOf(offer) + 1,
    tournamentGroupTypeId: independentGroup,
    groupCommission: offer.fee > 0 || offer.ticket ? commission : 0,
    isPrizePoolUpdated: prizes !== offer.prizes,
    isPrizePoolGuaranteed: offer.isGuaranteed,
    isEntryRestrictedDueToExclusiveFreeTrn: !!offer.isForDepositors && player.depositCount === 0,
    ...describeEntrant(world, player, tournament),
  };
}

function statusOf({ clock }: World, tournament: Tournament): number {
  if (tournament.phase !== 'registering') return stateOf[tournament.phase];
  return isOpen(tournament, clock.now()) ? states.open : states.comingUp;
}

function describePrizes(prizes: readonly Prize[]) {
  const prize = toRupees(totalOf(prizes));
  // Prizes without a ticket drop out; a single code is enough to make the type cash and ticket.
  const prizeString = prizes.flatMap(({ ticket }) => ticket?.code ?? []).join(', ');
  return { prize, prizeString, prizeType: prizeString ? kinds.cashAndTicket : kinds.cash };
}

export function describeEntry({ fee, ticket, isTicketOnly }: Offer) {
  const ticketKind = isTicketOnly ? kinds.ticket : kinds.cashAndTicket;
  return {
    entryFee: toRupees(fee),
    entryFeeString: ticket?.code ?? '',
    entryFeeType: ticket ? ticketKind : kinds.cash,
  };
}

/** What entering and withdrawing change, too. */
export function describeEntrant(world: World, { userId }: Account, tournament: Tournament) {
  const status = statusOf(world, tournament);
  // Gives -1 for someone who has not entered; indexing with it yields undefined, which the lines
  // below rely on.
  const place = tournament.entrants.findIndex(({ id }) => id === userId);
  const entrant = tournament.entrants[place];
  const won = entrant && prizeOf(tournament, entrant);
  const names: (keyof typeof filters | false)[] = [
    'ALL',
    entrant !== undefined && 'MY_JOINED',
    status === states.open && 'REG_OPEN',
    status === states.comingUp && 'UPCOMING',
  ];
  // With 6 seats, the entrant at index 5 gets waitlist position 0 and the one at index 6 gets 1;
  // -1 means not entered. The entry is checked before `in`, which throws on undefined, as free
  // entries have none.
  return {
    filters: names.filter((name) => name !== false),
    userStatus: {
      waitlistPosition: entrant ? Math.max(0, place + 1 - tournament.offer.seats) : -1,
      isEliminated: entrant?.isOut ?? false,
    },
    userJoiningDetails: { ticketUsed: entrant?.entry !== undefined && 'ticket' in entrant.entry },
    ...(won && { userWinnerDetails: describePrize(won) }),
  };
}

function describePrize({ amount, ticket }: Prize) {
  const prizeType = ticket ? kinds.cashAndTicket : kinds.cash;
  return { prizeType, amount: toRupees(amount), amountString: ticket?.code ?? '' };
}

/** The prizes of each round, from the first to the last, and who has won them. */
export function describeDetails({ offer, prizes, phase, entrants }: Tournament) {
  // During registration the rounds are planned for a full tournament, afterwards for those who
  // came.
  const players = phase === 'registering' ? offer.seats : entrants.length;
  // With 3 tables and 2 qualifying, a round lists two places of 3 players each, as each table
  // sends on one player per place. The last round, from which nobody qualifies, lists the real
  // prizes.
  const rounds = planRounds(players).map(({ tables, qualifying }) =>
    qualifying > 0
      ? Array.from({ length: qualifying }, () => ({
          amount: noPrize,
          amountString: '',
          totalPlayers: tables,
        }))
      : prizes.map((prize) => ({ ...describePrize(prize), totalPlayers: 1 })),
  );
  // Entrants without a place match nothing, so nobody is listed before places are given.
  const winners = prizes.map((prize, i) => {
    const displayName = entrants.find(({ place }) => place === i + 1)?.name;
    return displayName !== undefined && { displayName, ...describePrize(prize) };
  });
  return {
    prizes: fromOne(rounds.map(fromOne)),
    winners: fromOne(winners.filter((winner) => winner !== false)),
    metadata: { addWinningsToDeposit: false },
  };
}

/**
 * ['a', 'b'] becomes { 1: 'a', 2: 'b' }, and an empty list an empty record.
 */
const fromOne = <Item>(items: readonly Item[]): Record<number, Item> =>
  Object.fromEntries(items.map((item, i) => [i + 1, item]));
