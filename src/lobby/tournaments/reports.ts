import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { getCurrentTournamentFilter, getTournamentObjectFromState } from '@/store/selectors';

const { na, tourneyCard, tourneyModal } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

type Properties = Record<string, unknown>;

/** What reports call the place of a tap. */
export const clickSourceOf = (isInDetails: boolean) => (isInDetails ? tourneyModal : tourneyCard);

/** Tells product analytics what was done with a tournament. */
export function reportTournament(event: string, tournamentId: number, more?: Properties): void {
  const tournament = getTournamentObjectFromState(tournamentId);
  tellMixPanel(event, {
    filterName: getCurrentTournamentFilter()?.filterDisplayName,
    tournamentId,
    tournamentName: parseTournamentDisplayName(tournament?.displayName),
    ticketId: tournament?.entryFeeString || na,
    tournamentEntryFee: tournament?.entryFee,
    ...more,
  });
}

/** Tells the engagement service, which speaks to players about it. */
export const engageTournament = (event: string, tournamentId: number, more?: Properties): void =>
  tellCleverTap(event, {
    tournamentId,
    filterType: getCurrentTournamentFilter()?.filterType,
    ...more,
  });
