/*
 * Shows the choice to save a card as a tick with its text, where a tap anywhere on the row toggles
 * it. Taps on the tick itself are reported as well.
 */
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { RadioInput } from './RadioInput';

const textKeys = { label: 'AddCash.CreditCard.Save.card' } as const;

interface SaveCardChoiceProps {
  isSaved: boolean;
  onToggle: () => void;
  /** Told of taps on the tick itself. */
  onTick: () => void;
}

export function SaveCardChoice({ isSaved, onToggle, onTick }: SaveCardChoiceProps) {
  const { label } = useResourceController(textKeys);
  // The inner touchable takes the tap and the row's own onPress doesn't run, so the toggle has to
  // be called here too.
  const tick = () => {
    onTick();
    onToggle();
  };
  return (
    <TouchableView accessible={false} focusable={false} onPress={onToggle} style={styles.row}>
      <RadioInput label={label} checked={isSaved} onPress={tick} />
      <Text style={styles.text}>{label}</Text>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12, minHeight: SIZES.s_32 },
  text: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_14 },
});
