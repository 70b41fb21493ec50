/*
 * Draws the fields of a form in three kinds: typed, fixed and chosen. All three go through Field,
 * which puts the label above and the note below, so they line up in a form. None keeps its value;
 * it comes from the caller and changes go back through the caller's handlers. In TextField the
 * caller's props replace the defaults, but the style is set after them.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { fontFace } from './fonts';
import { Text } from './Text';
import { TouchableView } from './TouchableView';
import { COLORS, SIZES } from './theme';

interface FieldProps {
  /**
   * Also what a screen reader says for a typed or chosen field, since the visible label is a
   * separate element.
   */
  label: string;
  /**
   * Changes only the border. The note appears whenever it has words, whether this is set or not.
   */
  isWrong?: boolean;
  /** What is wrong with the value, or what to mind. */
  note?: string;
}

/** What every field on a dark page is drawn in. */
export const fieldBox = {
  height: SIZES.s_48,
  paddingHorizontal: SIZES.s_12,
  borderWidth: SIZES.s_1,
  borderColor: COLORS.whiteAccentWithOpacity20,
  borderRadius: SIZES.s_8,
  backgroundColor: COLORS.blackWithOpacity16,
};

/**
 * An empty note takes no room. Being a polite live region, a changed note is read out on Android
 * without interrupting other speech.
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

/** A detail that the player types. */
export const TextField = ({
  label,
  note,
  isWrong,
  ...input
}: FieldProps & TextInputProps & { ref?: Ref<TextInput> }) => (
  <Field label={label} note={note}>
    <TextInput
      accessibilityLabel={label}
      autoCorrect={false}
      placeholderTextColor={COLORS.whiteAccentWithOpacity4}
      selectionColor={COLORS.secondary2}
      {...input}
      style={[
        styles.box,
        styles.value,
        isWrong && styles.wrong,
        input.editable === false && styles.closed,
      ]}
    />
  </Field>
);

/** A detail that cannot change any more. */
export const FixedField = ({ label, value }: { label: string; value: string }) => (
  <Field label={label}>
    <Text style={styles.fixed}>{value}</Text>
  </Field>
);

/**
 * A choice has no look for a wrong value, so isWrong is not accepted; the note can still tell of
 * it.
 */
interface ChoiceProps extends Omit<FieldProps, 'isWrong'> {
  value: string;
  /**
   * Drawn fainter while the value is empty. It is not part of the accessibility label, which holds
   * the label and value only.
   */
  placeholder?: string;
  icon?: ReactNode;
  disabled?: boolean;
  onPress: () => void;
}

/** A detail that the player chooses from what opens. */
export const ChoiceField = ({
  label,
  note,
  value,
  placeholder = '',
  icon,
  disabled,
  onPress,
}: ChoiceProps) => (
  <Field label={label} note={note}>
    <TouchableView
      accessibilityLabel={`${label} ${value}`}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, styles.choice]}
    >
      <Text style={[styles.value, styles.chosen, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      {icon}
    </TouchableView>
  </Field>
);

/**
 * Later styles win where they are combined. A wrong field gets its border color over that of the
 * box, but closed comes after and takes the border away, so a field that is both shows no red.
 */
const styles = StyleSheet.create({
  field: { gap: SIZES.s_6 },
  label: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  box: fieldBox,
  closed: { borderWidth: 0, opacity: 0.7 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  chosen: { flex: 1 },
  wrong: { borderColor: COLORS.danger1 },
  fixed: { color: COLORS.white, fontSize: SIZES.s_16, ...fontFace('semi-bold') },
  value: { color: COLORS.white, fontSize: SIZES.s_14, ...fontFace('semi-bold') },
  placeholder: { color: COLORS.whiteAccentWithOpacity4 },
  note: { color: COLORS.danger1, fontSize: SIZES.s_12 },
});
