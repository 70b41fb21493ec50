/*
 * Draws one chip for each handle in a row that scrolls sideways, and passes the handle of a
 * pressed chip to the caller. It keeps no state of its own. Taps persist, so a press reaches its
 * chip while the keyboard is open instead of being spent on closing it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '../Text';
import { TouchableView } from '../TouchableView';
import { COLORS, SIZES } from '../theme';

interface HandleChipsProps {
  /**
   * Each text is also the React key of its chip, so the texts must differ from one another.
   */
  handles: readonly string[];
  onPress: (handle: string) => void;
}

/** The usual endings of a UPI id, one touch away. */
export const HandleChips = ({ handles, onPress }: HandleChipsProps) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="always"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.chips}
  >
    {handles.map((handle) => (
      <TouchableView
        key={handle}
        accessibilityRole="button"
        hitSlop={SIZES.s_6}
        onPress={() => onPress(handle)}
        style={styles.chip}
      >
        <Text style={styles.text}>{handle}</Text>
      </TouchableView>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  chips: { gap: SIZES.s_8 },
  chip: {
    height: SIZES.s_32,
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.blackAccent2,
    borderRadius: SIZES.s_16,
  },
  text: { color: COLORS.support3, fontSize: SIZES.s_12 },
});
