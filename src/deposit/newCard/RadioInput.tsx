/*
 * Draws a round tick that screen readers meet as a checkbox. It keeps no state: a press calls
 * onPress, and the look changes when the parent passes another value for checked.
 */
import { StyleSheet } from 'react-native';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface RadioInputProps {
  /**
   * Read out by screen readers but not drawn; a visible text is up to the parent.
   */
  label: string;
  checked: boolean;
  onPress?: () => void;
}

export const RadioInput = ({ label, checked, onPress }: RadioInputProps) => (
  <TouchableView
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={checked}
    hitSlop={SIZES.s_12}
    onPress={onPress}
    style={[styles.circle, checked && styles.checked]}
  >
    {checked ? <SvgIcons.TickWhite style={styles.tick} /> : null}
  </TouchableView>
);

/**
 * The radius is half the side, which makes the box a circle.
 */
const styles = StyleSheet.create({
  circle: {
    width: SIZES.s_20,
    height: SIZES.s_20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.support15,
    borderRadius: SIZES.s_10,
  },
  checked: { borderColor: COLORS.success1, backgroundColor: COLORS.success1 },
  tick: { width: SIZES.s_12, height: SIZES.s_12 },
});
