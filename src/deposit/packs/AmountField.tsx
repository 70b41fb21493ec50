/*
 * Lets the player type a sum or raise it with a button, and reports both to analytics. The sum and
 * the verdicts on it come from the parent: typed text goes up raw through onType, and the field
 * shows whatever amount comes back. Focus, blur and the button have an event each.
 */
import { StyleSheet, View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteNumber } from '@/core/remoteConfig';
import { TextInput } from '@/foundation/ui/TextInput';
import { formatText, useResourceController } from '@/locale';
import { fieldBox } from '@/ui/Field';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  label: 'AddCash.PackSelection.CustomAddCash',
  tooLittle: 'AddCash.PackSelection.Errors.MinAmounBreached',
  tooMuch: 'AddCash.PackSelection.Errors.MaxAmountBreached',
} as const;

const { AddCashCustomAmount, AddCashCustomAmountEntered, AddCashCustomPlusSupport } =
  ANALYTIC_EVENTS.MixPanel;

interface AmountFieldProps {
  /**
   * Undefined stands for an empty field and is drawn as an empty string, which keeps the input
   * controlled; 0 is drawn as 0.
   */
  amount: number | undefined;
  isTooLittle: boolean;
  isTooMuch: boolean;
  /**
   * Receives the text as typed, so turning it into a number, and dealing with anything that isn't
   * a digit, is the parent's part.
   */
  onType: (text: string) => void;
  onAddHundred: () => void;
}

/** Where the player writes how much to add. */
export function AmountField({
  amount,
  isTooLittle,
  isTooMuch,
  onType,
  onAddHundred,
}: AmountFieldProps) {
  const texts = useResourceController(textKeys);
  // The texts double as keys in the list below, so they must differ from one another. The least
  // amount is read from remote config at render and put into the first text; the placeholder reads
  // a key of its own.
  const errors = [
    ...(isTooLittle ? [formatText(texts.tooLittle, readRemoteNumber('add_cash_min_amount'))] : []),
    ...(isTooMuch ? [texts.tooMuch] : []),
  ];
  // Runs on blur, so a sum is reported once when the field is left and not at every digit. An
  // empty field or 0 reports nothing.
  const reportEntry = () => {
    if (amount) tellMixPanel(AddCashCustomAmountEntered, { amountEntered: amount });
  };
  // Sends no amount with the event, and leaves the adding to the parent.
  const addHundred = () => {
    tellMixPanel(AddCashCustomPlusSupport, {});
    onAddHundred();
  };
  return (
    <View style={styles.block}>
      <Text style={styles.label}>{texts.label}</Text>
      <View style={styles.row}>
        <TextInput
          aria-label={texts.label}
          keyboardType="numeric"
          maxLength={LONGEST_AMOUNT}
          onChangeText={onType}
          onBlur={reportEntry}
          onFocus={() => tellMixPanel(AddCashCustomAmount, {})}
          placeholder={`Min ₹${readRemoteNumber('add_cash_min_amount_ph')}`}
          placeholderTextColor={COLORS.whiteAccentWithOpacity4}
          selectionColor={COLORS.secondary2}
          style={[styles.box, styles.input, errors.length > 0 && styles.wrong]}
          value={amount === undefined ? '' : String(amount)}
        />
        <TouchableView
          accessibilityRole="button"
          onPress={addHundred}
          style={[styles.box, styles.more]}
        >
          <Text weight="bold" style={styles.moreText}>
            + 100
          </Text>
        </TouchableView>
      </View>
      {errors.map((error) => (
        <Text key={error} accessibilityRole="alert" style={styles.error}>
          {error}
        </Text>
      ))}
    </View>
  );
}

/**
 * Seven characters allow typing up to 9999999. The limit is on typing; a sum raised by the button
 * doesn't pass through it. Being declared below the component is fine, as it is read at render,
 * after the module has loaded.
 */
const LONGEST_AMOUNT = 7;

const styles = StyleSheet.create({
  block: { gap: SIZES.s_8 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  row: { flexDirection: 'row', gap: SIZES.s_12 },
  box: { ...fieldBox, justifyContent: 'center', paddingHorizontal: SIZES.s_16 },
  // Without a least width of its own, a browser's field pushes the button out.
  input: { flex: 1, minWidth: 0, color: COLORS.white, fontSize: SIZES.s_18, ...fontFace('bold') },
  wrong: { borderColor: COLORS.danger1 },
  more: { borderColor: COLORS.secondary2 },
  moreText: { color: COLORS.secondary1, fontSize: SIZES.s_16 },
  error: { color: COLORS.danger1, fontSize: SIZES.s_12 },
});
