/*
 * Gives the fields of a KYC form one look, whether the value is typed, fixed or chosen from
 * something that opens. All three kinds wrap their own control in Field, which puts the label
 * above and an optional note below. Values and their checks stay with the caller, as nothing here
 * keeps state.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, KYC_INPUT_BOX_PLACEHOLDER_COLOR, SIZES } from '@/ui/theme';

interface FieldProps {
  label: string;
  /**
   * Only reddens the border of a text field. It is independent of note, so a caller who wants both
   * the border and an explanation must pass both.
   */
  isWrong?: boolean;
  /** What is wrong with the value, or what to mind. */
  note?: string;
}

/**
 * Leaves isWrong alone, because the border belongs to the control inside. The note sits in a
 * polite live region, so Android announces it when it changes.
 */
const Field = ({ label, note, children }: FieldProps & { children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    {children}
    {note ? (
      <Text accessibilityLiveRegion="polite" style={styles.note}>
        {note}
      </Text>
    ) : null}
  </View>
);

/** A detail of a document that the player types. */
export const KycTextField = ({
  label,
  note,
  isWrong,
  ...input
}: FieldProps & TextInputProps & { ref?: Ref<TextInput> }) => (
  <Field label={label} note={note}>
    <TextInput
      accessibilityLabel={label}
      autoCorrect={false}
      placeholderTextColor={KYC_INPUT_BOX_PLACEHOLDER_COLOR.pan}
      selectionColor={COLORS.secondary2}
      {...input}
      style={[styles.box, styles.value, isWrong && styles.wrong]}
    />
  </Field>
);

/** A detail that cannot change any more. */
export const KycFixedField = ({ label, value }: { label: string; value: string }) => (
  <Field label={label}>
    <Text style={styles.fixed}>{value}</Text>
  </Field>
);

/**
 * Leaves out isWrong, as the box of a choice has no red state; a note can still say what is amiss.
 */
interface ChoiceProps extends Omit<FieldProps, 'isWrong'> {
  /**
   * An empty string shows the placeholder in its own colour. The accessibility label is built from
   * label and value, so the placeholder is not part of it.
   */
  value: string;
  placeholder: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A detail that the player chooses from what opens. */
export const KycChoiceField = ({
  label,
  note,
  value,
  placeholder,
  disabled,
  onPress,
}: ChoiceProps) => (
  <Field label={label} note={note}>
    <TouchableView
      accessibilityLabel={`${label} ${value}`}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={styles.box}
    >
      <Text style={[styles.value, !value && styles.placeholder]}>{value || placeholder}</Text>
    </TouchableView>
  </Field>
);

/**
 * The typed and the chosen field share box, which keeps them the same height. Order matters where
 * these are combined: wrong must follow box to change its border colour, and placeholder must
 * follow value to change the text colour.
 */
const styles = StyleSheet.create({
  field: { gap: SIZES.s_6 },
  label: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  box: {
    height: SIZES.s_48,
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: '#9E9E9E',
    borderRadius: SIZES.s_8,
    backgroundColor: 'black',
  },
  wrong: { borderColor: COLORS.danger1 },
  fixed: { color: COLORS.white, fontSize: SIZES.s_16, ...fontFace('semi-bold') },
  value: { color: COLORS.white, fontSize: SIZES.s_14, ...fontFace('semi-bold') },
  placeholder: { color: KYC_INPUT_BOX_PLACEHOLDER_COLOR.pan },
  note: { color: COLORS.danger1, fontSize: SIZES.s_12 },
});
