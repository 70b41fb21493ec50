/*
 * Draws a cross icon inside a touchable view and passes presses straight to the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgIcons } from '../icons/svgIcons';
import { TouchableView } from '../TouchableView';
import { SIZES } from '../theme';

interface CloseButtonProps {
  onPress?: () => void;
  iconStyle?: StyleProp<ViewStyle>;
}

/** A small cross with a touch area that a thumb can hit. */
export function CloseButton({ onPress, iconStyle }: CloseButtonProps) {
  return (
    <TouchableView
      accessibilityLabel="Close"
      accessibilityRole="button"
      hitSlop={SIZES.s_14}
      onPress={onPress}
      style={styles.button}
    >
      <SvgIcons.Close style={[styles.icon, iconStyle]} />
    </TouchableView>
  );
}

/**
 * The touch width is the icon plus padding and hitSlop on both sides: s_12 + 2 × s_2 + 2 × s_14.
 */
const styles = StyleSheet.create({
  button: { padding: SIZES.s_2 },
  icon: { width: SIZES.s_12, height: SIZES.s_12 },
});
