import { type Paise, toPaise, toRupees } from '@money';
import { type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import type { Currency } from '../world/variants';
import { keep, type World } from '../world/world';

interface Tournament {
  id: number;
  name: string;
  currency: Currency;
  entryFee: Paise;
  /** For the first, the second and so on. */
  prizes: Paise[];
  seats: number;
  registrationStartsAt: number;
  startsAt: number;
  endsAt: number;
  /** Who is registered, in order; who comes after the last seat waits. */
  players: number[];
  isCalledOff: boolean;
}

const codes = { closed: '3010', alreadyJoined: '3011', notJoined: '3012' };
const filters = {
  ALL: 'All',
  MY_JOINED: 'Joined',
  REG_OPEN: 'Open',
  UPCOMING: 'Upcoming',
};

const tournamentsIn = keep((world) => {
  const now = world.clock.now();
  const plan = [
    { name: 'Quick Fire', entryFee: 0, prizes: [100, 50, 25], opensIn: -30, startsIn: 20 },
    { name: 'Evening Cup', entryFee: 10, prizes: [500, 250, 100], opensIn: -60, startsIn: 90 },
    { name: 'Night Owls', entryFee: 25, prizes: [1500, 750, 250], opensIn: 45, startsIn: 240 },
    { name: 'Sunday Grand', entryFee: 50, prizes: [10000, 5000], opensIn: 1440, startsIn: 4320 },
  ];
  const currencies: Currency[] = ['cash', 'practice'];
  const tournaments = currencies.flatMap((currency, family) =>
    plan.map(
      ({ name, entryFee, prizes, opensIn, startsIn }, index): Tournament => ({
        id: 500 + family * 100 + index,
        name,
        currency,
        entryFee: currency === 'cash' ? toPaise(entryFee) : 0,
        prizes: prizes.map(toPaise),
        seats: 36,
        registrationStartsAt: now + opensIn * minute,
        startsAt: now + startsIn * minute,
        endsAt: now + (startsIn + 60) * minute,
        players: [],
        isCalledOff: false,
      }),
    ),
  );
  for (const tournament of tournaments) {
    world.clock.after(tournament.startsAt - now, () => callOff(world, tournament));
  }
  return tournaments;
});

/** No tournament is played here, so whoever has joined one gets the entry back when it should start. */
function callOff(world: World, tournament: Tournament) {
  tournament.isCalledOff = tournament.players.length > 0;
  for (const userId of tournament.players) returnEntry(world, userId, tournament);
}

export const tournamentRoutes: Route[] = signedIn({
  'GET /tournament': ({ world, player, input }) => {
    const currency = input.optionalText('trnType') === 'PRACTICE' ? 'practice' : 'cash';
    const listed = tournamentsIn(world)
      .filter((tournament) => tournament.currency === currency)
      .sort((a, b) => a.startsAt - b.startsAt);
    return {
      tournaments: Object.fromEntries(
        listed.map((tournament) => [tournament.id, describe(world, player, tournament)]),
      ),
      order: listed.map(({ id }) => id),
      availableFilters: Object.entries(filters).map(([filterType, filterDisplayName]) => ({
        filterType,
        filterDisplayName,
      })),
    };
  },

  'GET /tournament/details': ({ world, input }) => {
    const { prizes } = find(world, input.number('tournamentId'));
    const places = prizes.map((prize, index) => [
      index + 1,
      { totalPlayers: 1, amount: toRupees(prize), amountString: '' },
    ]);
    return {
      tournament: {
        winners: {},
        prizes: { 1: Object.fromEntries(places) },
        metadata: { addWinningsToDeposit: false },
      },
    };
  },

  'POST /tournament/join': ({ world, player, input }) => {
    const tournament = find(world, input.number('tournamentId'));
    const { id, entryFee, players, currency } = tournament;
    if (statusOf(world, tournament) !== states.open) {
      throw new Refusal(codes.closed, 'Registration is not open');
    }
    if (players.includes(player.userId)) {
      throw new Refusal(codes.alreadyJoined, 'You have joined this tournament already');
    }
    if (currency === 'cash') requirePermission(world, player, 'joinTournament');
    if (entryFee > 0) {
      world.ledger.book({
        reference: entryReference(world, player.userId, id, 'next'),
        reason: 'Tournament entry',
        moves: world.ledger.cashFrom(player.userId, entryFee, `pot/tournament ${id}`),
        about: { kind: 'tournament', tournamentId: id, step: 'join' },
      });
    }
    players.push(player.userId);
    const { filters, userJoiningDetails, userStatus } = describe(world, player, tournament);
    return { waitListPosition: userStatus.waitlistPosition, filters, userJoiningDetails };
  },

  'POST /tournament/withdraw': ({ world, player, input }) => {
    const tournament = find(world, input.number('tournamentId'));
    if (!tournament.players.includes(player.userId) || tournament.startsAt <= world.clock.now()) {
      throw new Refusal(codes.notJoined, 'You can no longer withdraw');
    }
    tournament.players = tournament.players.filter((userId) => userId !== player.userId);
    returnEntry(world, player.userId, tournament);
    const { filters, userJoiningDetails } = describe(world, player, tournament);
    return { filters, userJoiningDetails };
  },
});

function find(world: World, id: number): Tournament {
  const tournament = tournamentsIn(world).find((each) => each.id === id);
  if (!tournament) throw new Refusal('404', 'There is no such tournament');
  return tournament;
}

/** Somebody may join, withdraw and join again: each entry is paid for itself. */
function entryReference(world: World, userId: number, id: number, which: 'next' | 'last') {
  let count = 1;
  while (world.ledger.find(`tournament ${id} ${userId} entry ${count}`)) count++;
  return `tournament ${id} ${userId} entry ${which === 'next' ? count : count - 1}`;
}

function returnEntry(world: World, userId: number, { id, entryFee }: Tournament) {
  if (entryFee === 0) return;
  world.ledger.reverse(entryReference(world, userId, id, 'last'), 'Tournament entry returned');
}

/** As the app numbers them, rising in time. */
const states = { comingSoon: 1, open: 3, aboutToStart: 4, inPlay: 5, over: 6, calledOff: 7 };

function statusOf({ clock }: World, tournament: Tournament) {
  const { registrationStartsAt, startsAt, endsAt, isCalledOff } = tournament;
  const now = clock.now();
  if (isCalledOff) return states.calledOff;
  if (now < registrationStartsAt) return states.comingSoon;
  if (now < startsAt - minute) return states.open;
  if (now < startsAt) return states.aboutToStart;
  return now < endsAt ? states.inPlay : states.over;
}

function describe(world: World, { userId }: Account, tournament: Tournament) {
  const { id, name, entryFee, prizes, seats, players, registrationStartsAt, startsAt } = tournament;
  const status = statusOf(world, tournament);
  const place = players.indexOf(userId);
  const isJoined = place >= 0;
  return {
    id,
    displayName: name,
    status,
    prize: toRupees(prizes.reduce((sum, prize) => sum + prize, 0)),
    prizeString: '',
    prizeType: 1,
    entryFee: toRupees(entryFee),
    entryFeeString: '',
    entryFeeType: 1,
    maxDealsPerRound: 2,
    totalPlayers: seats,
    registeredPlayers: Math.min(players.length, seats),
    waitlistedPlayers: Math.max(players.length - seats, 0),
    registrationStartsAt,
    registrationEndsAt: startsAt - minute,
    startsAt,
    isSitAndGo: false,
    ticketPresent: false,
    image: `${world.hosts.static}/app/tournaments/cup.png`,
    tagDetails: { type: 'default', text: '' },
    filters: [
      'ALL',
      ...(isJoined ? ['MY_JOINED'] : []),
      ...(status === states.open ? ['REG_OPEN'] : []),
      ...(status < states.open ? ['UPCOMING'] : []),
    ],
    userStatus: {
      waitlistPosition: isJoined ? Math.max(0, place + 1 - seats) : -1,
      isEliminated: false,
    },
    userJoiningDetails: { ticketUsed: false },
    metadata: { footerMessage: '', bannerImage: '', winnerCount: prizes.length },
    groupId: 0,
    tournamentGroupTypeId: 0,
    groupCommission: 0,
    isPrizePoolUpdated: false,
    isPrizePoolGuaranteed: true,
  };
}
