import { StyleSheet, View } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { Text } from '../../../foundation/components/Text';
import { COLORS, SIZES } from '../../../foundation/constants/style';
import type { MissMoveOption } from './missMoveOptions';

interface RadioButtonProps {
  options?: readonly MissMoveOption[];
  selectedOption?: MissMoveOption;
  onSelectOption: (option: MissMoveOption) => void;
}

/** Options side by side, of which one holds. */
export function RadioButton({ options = [], selectedOption, onSelectOption }: RadioButtonProps) {
  if (options.length === 0) return null;
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {options.map((option) => {
        const { key, text, value, disabled } = option;
        const isSelected = key === selectedOption?.key;
        return (
          <TouchableView
            key={key}
            accessibilityRole="radio"
            aria-checked={isSelected}
            activeOpacity={0.5}
            disabled={disabled}
            hitSlop={SIZES.s_8}
            onPress={() => onSelectOption(option)}
            style={styles.option}
          >
            <View style={[styles.ring, disabled && styles.disabled]}>
              {isSelected && <View style={styles.dot} />}
            </View>
            <Text style={styles.text}>{text || value}</Text>
          </TouchableView>
        );
      })}
    </View>
  );
}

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
  disabled: { borderColor: 'rgba(255, 255, 255, 0.4)' },
  dot: { flex: 1, borderRadius: 8, backgroundColor: COLORS.accent4 },
  text: { color: '#ffffff', fontSize: SIZES.s_12, marginLeft: SIZES.s_8 },
});
