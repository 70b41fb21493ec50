import type { ReactNode } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface FieldProps {
  label: string;
  error?: string;
  children: ReactNode;
}

const Field = ({ label, error, children }: FieldProps) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    {children}
    {error ? <Text style={styles.error}>{error}</Text> : null}
  </View>
);

/** A line of the profile that the player can write. */
export const ProfileTextField = ({
  label,
  error,
  ...input
}: Omit<FieldProps, 'children'> & TextInputProps) => (
  <Field label={label} error={error}>
    <TextInput
      aria-label={label}
      placeholderTextColor={COLORS.whiteAccentWithOpacity4}
      selectionColor={COLORS.secondary2}
      {...input}
      style={[styles.box, styles.value, input.editable === false && styles.fixed]}
    />
  </Field>
);

/** A line of the profile behind which there is a choice. */
export const ProfileChoiceField = ({
  label,
  value,
  icon,
  onPress,
}: {
  label: string;
  value: string;
  icon: ReactNode;
  onPress: () => void;
}) => (
  <Field label={label}>
    <TouchableView
      accessibilityLabel={`${label} ${value}`}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.box, styles.choice]}
    >
      <Text style={[styles.value, styles.chosen]}>{value}</Text>
      {icon}
    </TouchableView>
  </Field>
);

const styles = StyleSheet.create({
  field: { gap: SIZES.s_6 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  box: {
    height: SIZES.s_48,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
  },
  value: { color: COLORS.white, fontSize: SIZES.s_14, ...fontFace('semi-bold') },
  fixed: { borderWidth: 0, opacity: 0.7 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  chosen: { flex: 1 },
  error: { color: COLORS.danger1, fontSize: SIZES.s_12 },
});
