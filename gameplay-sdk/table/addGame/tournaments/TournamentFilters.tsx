import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { FilterBar } from '../../../lobby/tournament/FilterBar';
import { useSdkSelector } from '../../../store/hooks';
import { setCurrentTournamentFilter } from '../gameRoomLobbyActions';

/** Which tournaments to list. */
export const TournamentFilters = () => (
  <FilterBar
    filters={useSdkSelector((state) => state.tournamentReducer.tournamentsAvailableFilters)}
    current={useSdkSelector((state) => state.gameRoomLobbyReducer.currentTournamentFilter)}
    onSelect={(place, { filterType }) => {
      setCurrentTournamentFilter(place);
      recordEvent(sdkAnalyticsEvents.TournamentFilterClick, { filterType });
    }}
  />
);
