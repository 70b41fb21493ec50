/*
 * Answers the app's requests to list, read, join and leave tournaments. Each handler finds its
 * tournament through the organiser of the world, and the answers are put into words by the
 * describe functions.
 */
import { signedIn } from '../http/routes';
import { describeDetails, describeEntrant, describeTournament, filters } from './describe';
import { withdraw } from './entries';
import { organiserOf } from './organiser';

export const tournamentRoutes = signedIn({
  'GET /tournament': ({ world, player, input }) => {
    // Whatever is not exactly PRACTICE, a missing type included, lists the cash tournaments.
    const currency = input.optionalText('trnType') === 'PRACTICE' ? 'practice' : 'cash';
    const listed = organiserOf(world).listed(currency);
    // An object with numeric keys is read in ascending order of the keys, so the order of the list
    // travels separately.
    return {
      tournaments: Object.fromEntries(
        listed.map((tournament) => [tournament.id, describeTournament(world, player, tournament)]),
      ),
      order: listed.map(({ id }) => id),
      availableFilters: Object.entries(filters).map(([filterType, filterDisplayName]) => ({
        filterType,
        filterDisplayName,
      })),
    };
  },

  'GET /tournament/details': ({ world, input }) => ({
    tournament: describeDetails(organiserOf(world).find(input.number('tournamentId'))),
  }),

  'POST /tournament/join': ({ world, player, input }) => {
    const organiser = organiserOf(world);
    const tournament = organiser.find(input.number('tournamentId'));
    organiser.enter(player, tournament);
    // Described after entering, so that the waiting position is the new one; it goes out under a
    // name of its own, not within userStatus.
    const { userStatus, ...changed } = describeEntrant(world, player, tournament);
    return { ...changed, waitListPosition: userStatus.waitlistPosition };
  },

  'POST /tournament/withdraw': ({ world, player, input }) => {
    const tournament = organiserOf(world).find(input.number('tournamentId'));
    withdraw(world, player, tournament);
    return describeEntrant(world, player, tournament);
  },
});
