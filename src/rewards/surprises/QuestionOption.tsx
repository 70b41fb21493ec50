/*
 * Draws one answer of a quiz question as a tappable tile, with a ring that gets a dot once the
 * answer is chosen. It holds no state: a tap calls onSelect, and the tile changes when the parent
 * passes a new isSelected.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface QuestionOptionProps {
  option: string;
  isSelected: boolean;
  /**
   * Gets no argument, so the parent has to bind the key of the answer before handing it down.
   */
  onSelect: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export const QuestionOption = ({
  option,
  isSelected,
  onSelect,
  containerStyle,
}: QuestionOptionProps) => (
  <TouchableView
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onSelect}
    style={[styles.tile, isSelected && styles.chosen, containerStyle]}
  >
    <View style={styles.ring}>{isSelected ? <View style={styles.dot} /> : null}</View>
    <Text weight="semi-bold" style={styles.text}>
      {option}
    </Text>
  </TouchableView>
);

/**
 * The tile has a transparent border from the start, so choosing it changes a colour and does not
 * shift the content by the width of a border.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: SIZES.s_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_8,
    borderWidth: SIZES.s_1,
    borderColor: 'transparent',
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  chosen: { borderColor: COLORS.accent4 },
  ring: {
    width: SIZES.s_16,
    height: SIZES.s_16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.accent4,
    borderRadius: SIZES.s_8,
  },
  dot: {
    width: SIZES.s_8,
    height: SIZES.s_8,
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.accent4,
  },
  text: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_14 },
});
