/*
 * Draws a checkbox row that keeps no state: `declarationGiven` picks the mark and the
 * accessibility state, and a press anywhere on the row, sentence included, calls `onPress`.
 */
import { StyleSheet } from 'react-native';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface UserDeclarationProps {
  declarationText: string;
  declarationGiven: boolean;
  /**
   * Carries no new value; the caller has to flip its own flag, or the mark stays as it is.
   */
  onPress: () => void;
}

/** A sentence that the player confirms with a tick. */
export function UserDeclaration({
  declarationText,
  declarationGiven,
  onPress,
}: UserDeclarationProps) {
  // Both marks are drawn at the same size, so the sentence does not shift when the tick changes.
  const Mark = declarationGiven ? SvgIcons.BigGreenTick : SvgIcons.GreenOval;
  return (
    <TouchableView
      aria-checked={declarationGiven}
      accessibilityRole="checkbox"
      onPress={onPress}
      style={styles.row}
    >
      <Mark width={SIZES.s_20} height={SIZES.s_20} />
      <Text weight="regular" style={styles.text}>
        {declarationText}
      </Text>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: SIZES.s_44, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  text: {
    flex: 1,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
  },
});
