import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';

/** Names the day of the entries above it. */
export const DayChip = ({ day }: { day: string }) => (
  <View style={styles.chip}>
    <Text style={styles.day}>{day}</Text>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    // Nearer to its own entries than to the next day's.
    marginTop: SIZES.s_4,
    marginBottom: SIZES.s_20,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  day: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
});
