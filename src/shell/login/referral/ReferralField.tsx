/*
 * Draws the input for a friend's code and the verdict beneath it. The field keeps no state of its
 * own: each edit goes to referral.change, and the code and verdict come back through the same
 * referral object on the next render.
 */
import { StyleSheet, View } from 'react-native';
import { REFERRAL_CODE_LENGTH } from '@/constants/limits';
import { TextInput } from '@/foundation/ui/TextInput';
import { useResourceController } from '@/locale';
import { fontFace } from '@/ui/fonts';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { useReferralCode } from './useReferralCode';

const textKeys = {
  placeholder: 'UsernameInput.Text.EnterReferralCode',
  valid: 'UsernameInput.Text.ValidReferralCode',
  invalid: 'UsernameInput.Errors.InvalidReferralCode',
} as const;

interface ReferralFieldProps {
  autoFocus: boolean;
  /**
   * Typed from the hook's return value, so a member renamed there fails to compile here.
   */
  referral: ReturnType<typeof useReferralCode>;
}

/**
 * An undefined verdict draws neither the tick nor the error, which is the case while a complete
 * code waits for its answer. A code that is still undefined is passed to the input as an empty
 * string, which keeps the input controlled from the first render.
 */
export function ReferralField({ autoFocus, referral }: ReferralFieldProps) {
  const texts = useResourceController(textKeys);
  return (
    <View>
      <TextInput
        accessibilityLabel={texts.placeholder}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        autoFocus={autoFocus}
        maxLength={REFERRAL_CODE_LENGTH}
        onChangeText={referral.change}
        placeholder={texts.placeholder}
        placeholderTextColor={COLORS.whiteAccentWithOpacity60}
        selectionColor={COLORS.secondary2}
        style={styles.input}
        testID="referral-code"
        value={referral.code ?? ''}
      />
      <View style={styles.row}>
        {referral.verdict === 'valid' ? (
          <>
            <SvgIcons.BigGreenTick width={SIZES.s_16} height={SIZES.s_16} />
            <Text weight="semi-bold-italic" style={styles.valid}>
              {texts.valid}
            </Text>
          </>
        ) : null}
        {referral.verdict === 'invalid' ? (
          <Text style={styles.invalid}>{texts.invalid}</Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The row keeps its minimum height while it is empty, so what stands below does not jump when the
 * tick or the error comes in.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SIZES.s_6,
    minHeight: SIZES.s_20,
  },
  input: {
    height: SIZES.s_40,
    marginBottom: SIZES.s_6,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity32,
    color: COLORS.white,
    fontSize: SIZES.s_16,
    ...fontFace('semi-bold'),
  },
  valid: { color: COLORS.success3, fontSize: SIZES.s_12 },
  invalid: { color: COLORS.danger1, fontSize: SIZES.s_12 },
});
