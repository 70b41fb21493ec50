/*
 * Draws a switch that keeps no state of its own: it shows the `isOn` it is given, and a press
 * changes nothing until the owner passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface SwitchProps {
  /**
   * Not drawn; it is the name that screen readers give the switch.
   */
  label: string;
  isOn: boolean;
  /**
   * Gets no value, so the owner has to tell from its own state which way to switch.
   */
  onToggle: () => void;
}

/** Two halves, of which the one that holds is filled. */
export const Switch = ({ label, isOn, onToggle }: SwitchProps) => (
  <TouchableView
    accessibilityLabel={label}
    accessibilityRole="switch"
    aria-checked={isOn}
    hitSlop={hitSlops.preferencesToggleButton}
    onPress={onToggle}
    style={styles.frame}
  >
    <View style={[styles.half, !isOn && styles.off]} />
    <View style={[styles.half, isOn && styles.on]} />
  </TouchableView>
);

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.blackWithOpacity16,
  },
  half: { width: SIZES.s_24, height: SIZES.s_24, borderRadius: SIZES.s_12 },
  off: { backgroundColor: 'rgba(114, 114, 114, 1)' },
  on: { backgroundColor: 'rgba(0, 138, 0, 1)' },
});
