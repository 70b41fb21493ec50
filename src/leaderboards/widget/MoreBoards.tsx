/*
 * A button that leads to the previous boards; the caller decides what a press does, and the arrow
 * tells where they will appear.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { previous: 'GameplayLB.Text.PreviousLeaderboard' } as const;

interface MoreBoardsProps {
  onPress: () => void;
  /** They follow below, and not on another screen. */
  isBelow?: boolean;
}

export function MoreBoards({ onPress, isBelow = false }: MoreBoardsProps) {
  const { previous } = useResourceController(textKeys);
  // The arrow icon is used as it is when the boards follow below. Otherwise a quarter turn
  // counterclockwise makes it point to the right, as for a step to another screen. When isBelow is
  // true the style is false, which React Native ignores.
  return (
    <TouchableView accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Text weight="bold" style={styles.title}>
        {previous}
      </Text>
      <View style={!isBelow && styles.onwards}>
        <SvgIcons.HalfDownArrow width={SIZES.s_16} height={SIZES.s_16} />
      </View>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_6,
  },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  onwards: { transform: [{ rotate: '-90deg' }] },
});
