import { FilterBar } from '@gameplay-sdk';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { SIZES } from '@/ui/theme';
import { setCurrentTournamentFilter } from '../../lobbyActions';

/** Selects the filter that a link has named, once the list offers it. */
function useLinkedFilter(): void {
  const dispatch = useAppDispatch();
  const filters = useAppSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const params = useScreenParameters<typeof ROUTES.Lobby>();
  const place = filters.findIndex(({ filterType }) => filterType === params.tournamentFilterType);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link counts once, also one like the last.
  useEffect(() => {
    if (place >= 0) void dispatch(setCurrentTournamentFilter(place));
  }, [params, place, dispatch]);
}

/** Which tournaments to list. */
export function TournamentFilters() {
  useLinkedFilter();
  const dispatch = useAppDispatch();
  const filters = useAppSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const current = useAppSelector((state) => state.lobbyReducer.currentTournamentFilter);
  return (
    <View style={styles.bar}>
      <FilterBar
        filters={filters}
        current={current}
        onSelect={(place, { filterType, filterDisplayName: filterName }) => {
          void dispatch(setCurrentTournamentFilter(place));
          const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
          tellMixPanel(MixPanel.TournamentFilterClicked, { filterName });
          tellCleverTap(CleverTap.TournamentFilterClick, { filterType });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: SIZES.s_8, marginBottom: SIZES.s_12 },
});
