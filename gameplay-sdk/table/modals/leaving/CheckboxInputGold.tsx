/*
 * Draws a small checkbox with a gold tick. It keeps no state: the caller passes `checked` and has
 * to change it in `onPress`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { TouchDown } from '../../../foundation/components/TouchDown';
import { COLORS, GOLD_GRADIENT, SIZES } from '../../../foundation/constants/style';

/**
 * Exported by itself for places that need the tick without anything to press.
 */
export const GoldTick = () => (
  <Gradient colors={GOLD_GRADIENT} style={styles.box}>
    <Image source={GameRoomLobbyIcons.TickIcon} style={styles.tick} />
  </Gradient>
);

interface CheckboxInputGoldProps {
  label: string;
  checked: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The touch area reaches beyond the small box on all sides. The label is read out by screen
 * readers but not drawn, so the caller has to show its own text.
 */
export const CheckboxInputGold = ({
  label,
  checked,
  disabled = false,
  onPress,
}: CheckboxInputGoldProps) => (
  <TouchDown
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={checked}
    disabled={disabled}
    hitSlop={SIZES.s_12}
    onPress={onPress}
  >
    {checked ? <GoldTick /> : <View style={[styles.box, styles.empty]} />}
  </TouchDown>
);

/**
 * Both states share `box`, and the border lies within its size, so nothing moves when the tick
 * appears.
 */
const styles = StyleSheet.create({
  box: {
    width: SIZES.s_16,
    height: SIZES.s_16,
    borderRadius: SIZES.s_2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: { borderWidth: SIZES.s_2, borderColor: COLORS.accent6 },
  tick: { width: SIZES.s_8, aspectRatio: 1.3 },
});
