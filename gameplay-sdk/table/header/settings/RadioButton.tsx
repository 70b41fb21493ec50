/*
 * Draws a row of options with a ring in front of each and a dot in the selected one. The choice
 * belongs to the caller: a tap reports the option through `onSelectOption`, and the dot moves when
 * `selectedOption` changes. Tapping the selected option reports it again.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { Text } from '../../../foundation/components/Text';
import { COLORS, SIZES } from '../../../foundation/constants/style';
import type { MissMoveOption } from './missMoveOptions';

interface RadioButtonProps {
  options: readonly MissMoveOption[];
  selectedOption?: MissMoveOption;
  onSelectOption: (option: MissMoveOption) => void;
}

/** Options side by side, of which one holds. */
export const RadioButton = ({ options, selectedOption, onSelectOption }: RadioButtonProps) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {options.map((option) => {
      // Compares keys and not objects, so options built anew on each render still match. Without a
      // selected option no ring is filled.
      const isSelected = option.key === selectedOption?.key;
      return (
        <TouchableView
          key={option.key}
          accessibilityRole="radio"
          aria-checked={isSelected}
          activeOpacity={0.5}
          hitSlop={SIZES.s_8}
          onPress={() => onSelectOption(option)}
          style={styles.option}
        >
          <View style={styles.ring}>{isSelected && <View style={styles.dot} />}</View>
          <Text style={styles.text}>{option.text}</Text>
        </TouchableView>
      );
    })}
  </View>
);

/**
 * Border and padding take 2 each on both sides of the ring, so the dot fills the remaining 16 - 8
 * = 8.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', marginTop: SIZES.s_8 },
  option: { flexDirection: 'row', alignItems: 'center' },
  ring: {
    width: 16,
    height: 16,
    padding: 2,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: COLORS.accent4,
  },
  dot: { flex: 1, borderRadius: 8, backgroundColor: COLORS.accent4 },
  text: { color: '#ffffff', fontSize: SIZES.s_12, marginLeft: SIZES.s_8 },
});
