import { StyleSheet } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { fontFace } from '@/ui/fonts';
import { COLORS, SIZES } from '@/ui/theme';

interface LongTextFieldProps {
  label: string;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

/** Has room for what takes a few lines to say. */
export const LongTextField = ({ label, placeholder, value, onChange }: LongTextFieldProps) => (
  <TextInput
    aria-label={label}
    multiline
    onChangeText={onChange}
    placeholder={placeholder}
    placeholderTextColor={COLORS.whiteAccentWithOpacity4}
    selectionColor={COLORS.secondary2}
    style={styles.box}
    value={value}
  />
);

const styles = StyleSheet.create({
  box: {
    minHeight: SIZES.s_120,
    flexGrow: 1,
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textAlignVertical: 'top',
    ...fontFace('regular'),
  },
});
