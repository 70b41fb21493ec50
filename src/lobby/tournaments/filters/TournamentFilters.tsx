import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonGeneric, ButtonWarning } from '@/ui/Button';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { setCurrentTournamentFilter } from '../../lobbyActions';

const { CleverTapEvents, MixPanelEvents } = analyticManager;
const NO_COLORS = [COLORS.transparent, COLORS.transparent];

/** Selects the filter that a link has named, once the list offers it. */
function useLinkedFilter(): void {
  const dispatch = useAppDispatch();
  const filters = useAppSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const { params } = useRoute();
  const linked = (params as { tournamentFilterType?: unknown } | undefined)?.tournamentFilterType;
  const place = filters.findIndex(({ filterType }) => filterType === linked);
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
  const select = (place: number) => {
    const { filterType, filterDisplayName: filterName } = filters[place] ?? {};
    void dispatch(setCurrentTournamentFilter(place));
    const { TournamentFilterClicked } = ANALYTIC_EVENTS.MixPanel;
    MixPanelEvents.recordEventMixPanel(TournamentFilterClicked, { filterName });
    CleverTapEvents.recordEvent(ANALYTIC_EVENTS.CleverTap.TournamentFilterClick, { filterType });
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.buttons}
      style={styles.strip}
    >
      {filters.map(({ filterType, filterDisplayName }, place) =>
        place === current ? (
          <ButtonWarning
            key={filterType}
            title={filterDisplayName}
            size="lg"
            fullWidth
            removeHorizontalPadding
            textStyle={styles.text}
            onPress={noop}
          />
        ) : (
          <ButtonGeneric
            key={filterType}
            title={filterDisplayName}
            size="lg"
            fullWidth
            removeHorizontalPadding
            bgGradientColors={NO_COLORS}
            textStyles={[styles.text, styles.unselected]}
            onPress={() => select(place)}
          />
        ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    marginTop: SIZES.s_8,
    marginBottom: SIZES.s_12,
    marginHorizontal: SIZES.s_16,
    borderRadius: SIZES.s_30,
    backgroundColor: COLORS.blackWithOpacity40,
  },
  buttons: { flexGrow: 1 },
  text: { paddingHorizontal: SIZES.s_6, fontSize: SIZES.s_11 },
  unselected: { color: COLORS.whiteAccentWithOpacity60 },
});
