import { StyleSheet } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { fieldBox } from '@/ui/Field';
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
    ...fieldBox,
    height: 'auto',
    minHeight: SIZES.s_120,
    flexGrow: 1,
    paddingVertical: SIZES.s_12,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textAlignVertical: 'top',
    ...fontFace('regular'),
  },
});
