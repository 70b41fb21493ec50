/*
 * Draws a small gradient button with one line of text, gold while it can be pressed and in the
 * disabled colours while it cannot. The caller decides about both the title and the state; the
 * button keeps none of its own.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { BG_DISABLED_GRADIENT_COLORS, COLORS, SIZES } from '@/ui/theme';

interface WOWCardButtonProps {
  title: string;
  disabled?: boolean;
  /**
   * Goes to the gradient and not to the touchable around it. It comes after the button's own
   * style, so it can override size or corners.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

const GOLD = [COLORS.secondary1, COLORS.secondary2];

export function WOWCardButton({
  title,
  disabled = false,
  style,
  textStyle,
  onPress,
}: WOWCardButtonProps) {
  // A title of '' or '  ' trims to '', which is falsy, so no button appears rather than an empty
  // gold shape.
  if (!title.trim()) return null;
  return (
    <TouchableView
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={SIZES.s_10}
      onPress={onPress}
    >
      <Gradient
        colors={disabled ? BG_DISABLED_GRADIENT_COLORS : GOLD}
        style={[styles.button, style]}
      >
        <Text weight="bold" numberOfLines={1} style={[styles.title, textStyle]}>
          {title}
        </Text>
      </Gradient>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  button: {
    width: SIZES.s_88,
    height: SIZES.s_32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_16,
  },
  title: {
    color: COLORS.support3,
    fontSize: SIZES.s_12,
    textAlign: 'center',
    textTransform: 'capitalize',
  },
});
