import { ScrollView, StyleSheet } from 'react-native';
import { ButtonGeneric, ButtonWarning } from '../../foundation/components/Button';
import { SIZES } from '../../foundation/constants/style';
import { noop } from '../../foundation/utils/time';
import type { TournamentFilter } from '../../store/records/tournaments';

const NO_COLORS = ['transparent', 'transparent'];

interface FilterBarProps {
  filters: readonly TournamentFilter[];
  /** The place of the selected one. */
  current: number;
  onSelect: (place: number, filter: TournamentFilter) => void;
}

/** Which tournaments to list. */
export const FilterBar = ({ filters, current, onSelect }: FilterBarProps) => (
  <ScrollView
    accessibilityRole="tablist"
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.buttons}
    style={styles.strip}
  >
    {filters.map((filter, place) =>
      place === current ? (
        <ButtonWarning
          key={filter.filterType}
          title={filter.filterDisplayName}
          size="lg"
          fullWidth
          removeHorizontalPadding
          textStyle={styles.text}
          isSelected
          onPress={noop}
        />
      ) : (
        <ButtonGeneric
          key={filter.filterType}
          title={filter.filterDisplayName}
          size="lg"
          fullWidth
          removeHorizontalPadding
          bgGradientColors={NO_COLORS}
          textStyles={[styles.text, styles.unselected]}
          isSelected={false}
          onPress={() => onSelect(place, filter)}
        />
      ),
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    marginHorizontal: SIZES.s_16,
    borderRadius: SIZES.s_30,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  buttons: { flexGrow: 1 },
  text: { paddingHorizontal: SIZES.s_6, fontSize: SIZES.s_11 },
  unselected: { color: 'rgba(255, 255, 255, 0.6)' },
});
