/*
 * Renders a masked number field for a card's code with a help button beside it that opens a sheet.
 * The digits belong to the parent, which passes them in as code and gets each cleaned change
 * through onChange; only the focus border and the open help sheet are state of this component.
 */
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { useResourceController } from '@/locale';
import { fontFace } from '@/ui/fonts';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, PLACEHOLDER_TEXT_COLOR, SIZES } from '@/ui/theme';
import { CvvHelpSheet } from '../CvvHelpModal';
import { removeNonNumber } from '../cardRules';

const textKeys = { placeholder: 'AddCash.CreditCard.Cvv.Ph' } as const;

interface CvvFieldProps {
  ref?: Ref<TextInput>;
  code: string;
  /**
   * Applied after the cleaning, not by the native field. Pasting "12 34" with a limit of 3 gives
   * "123"; a native limit would first cut it to "12 " and leave "12".
   */
  maxLength: number;
  isEditable?: boolean;
  /**
   * Gets the whole new value, not the last key. The parent has to store it and pass it back as
   * code, or the field falls back to the old text.
   */
  onChange: (digits: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<TextStyle>;
}

/** A card's security code, and where the card has it. */
export function CvvField({
  ref,
  code,
  maxLength,
  isEditable = true,
  onChange,
  onFocus,
  onBlur,
  style,
}: CvvFieldProps) {
  const { placeholder } = useResourceController(textKeys);
  // Kept here even though a parent may track focus too, so the border works when no onFocus or
  // onBlur is given.
  const [isFocused, setIsFocused] = useState(false);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  return (
    <View style={styles.line}>
      <TextInput
        ref={ref}
        value={code}
        placeholder={placeholder}
        placeholderTextColor={PLACEHOLDER_TEXT_COLOR}
        accessibilityLabel={placeholder}
        secureTextEntry
        keyboardType="number-pad"
        autoComplete="off"
        editable={isEditable}
        // By hand: the field would count what else is pasted with the digits.
        onChangeText={(text) => onChange(removeNonNumber(text).slice(0, maxLength))}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
        style={[styles.field, isFocused && styles.focused, style]}
      />
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="CVV"
        hitSlop={SIZES.s_12}
        onPress={() => setIsHelpOpen(true)}
      >
        <SvgIcons.HelpDark style={styles.help} />
      </TouchableView>
      <CvvHelpSheet isVisible={isHelpOpen} handleClose={() => setIsHelpOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  field: {
    width: SIZES.s_86,
    height: SIZES.s_36,
    paddingHorizontal: SIZES.s_8,
    borderWidth: 1,
    borderColor: COLORS.support15,
    borderRadius: SIZES.s_6,
    color: COLORS.support3,
    fontSize: SIZES.s_12,
    ...fontFace(),
  },
  focused: { borderColor: 'rgba(67, 168, 255, 1)' },
  help: { width: SIZES.s_18, height: SIZES.s_18 },
});
