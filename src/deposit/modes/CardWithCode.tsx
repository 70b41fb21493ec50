/*
 * Draws one stored card as a row with its name, its shown number and a code field, and adds a pay
 * button once the card is active and a digit has been typed. The parent decides which card is
 * active; the code itself lives here. Each change in the field runs through enter, which stores
 * the digits, claims the active place and drops the keyboard when enough are there. A tap on the
 * button hands the code, its validity and a way to erase it to onPay, so the parent decides what
 * an invalid code leads to.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { codeLengthOf, validateCVV } from '../cardRules';
import { PaymentModeImage } from '../PaymentModeImage';
import { CvvField } from './CvvField';

const textKeys = {
  invalid: 'AddCash.CreditCard.Cvv.Error',
  unknownBank: 'Global.Text.NA',
} as const;

/**
 * A snapshot taken at the tap: code and isValid don't follow later typing, while forget empties
 * the live field, so the payer can call it after the code has been handed on.
 */
export interface TypedCode {
  code: string;
  isValid: boolean;
  forget: () => void;
}

interface CardWithCodeProps {
  card: { cardNumber?: string; cardBrand?: string; cardIssuer?: string };
  shownNumber: string;
  isActive: boolean;
  setActive: () => void;
  isEditable?: boolean;
  /** The button takes a tap from this many digits on. */
  digitsToPay: number;
  payTitle: string;
  onPay: (typed: TypedCode) => void;
}

/** A card that the gateway keeps; it pays with its security code. */
export function CardWithCode({
  card,
  shownNumber,
  isActive,
  setActive,
  isEditable,
  digitsToPay,
  payTitle,
  onPay,
}: CardWithCodeProps) {
  const texts = useResourceController(textKeys);
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  // Length and validity are judged apart. The length opens the button, validity only rules the
  // error text and is passed on to onPay, so a code can be long enough to tap and still be
  // invalid.
  const isLongEnough = code.length >= digitsToPay;
  const isValid = validateCVV(card.cardNumber?.slice(0, 4), code);
  const forget = () => setCode('');

  // Activation from outside, such as a tap on the card's name, brings the keyboard up. Losing the
  // active place doesn't blur the field here.
  useEffect(() => {
    if (isActive) field.current?.focus();
  }, [isActive]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list of cards empties the codes.
  useEffect(() => setCode(''), [card]);

  // With digitsToPay at 3, "12" leaves the keyboard open and the button disabled; "123" enables
  // the button and blurs the field, which also ends isTyping. An error that was held back during
  // typing can show from then on.
  const enter = (digits: string) => {
    setCode(digits);
    // A sheet that closes may have kept the focus, and its news, from the field.
    setActive();
    // The keyboard makes room for the button.
    if (digits.length >= digitsToPay) field.current?.blur();
  };

  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <TouchableView
          accessibilityRole="button"
          onPress={setActive}
          style={[styles.line, styles.name]}
        >
          <PaymentModeImage paymentInstrumentName={card.cardBrand} />
          <View style={styles.words}>
            <Text numberOfLines={1} style={styles.bank}>
              {card.cardIssuer || texts.unknownBank}
            </Text>
            <Text style={styles.number}>{shownNumber}</Text>
          </View>
        </TouchableView>
        <CvvField
          ref={field}
          code={code}
          maxLength={codeLengthOf(card.cardBrand)}
          isEditable={isEditable}
          onChange={enter}
          onFocus={() => {
            setIsTyping(true);
            setActive();
          }}
          onBlur={() => setIsTyping(false)}
        />
      </View>
      {isActive && code !== '' ? (
        <View style={styles.action}>
          <View style={styles.button}>
            <ButtonPrimary
              title={payTitle}
              size="xlg"
              fullWidth
              disabled={!isLongEnough}
              onPress={() => onPay({ code, isValid, forget })}
            />
          </View>
          {!isValid && (isLongEnough || !isTyping) ? (
            <Text style={styles.error}>{texts.invalid}</Text>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SIZES.s_8, paddingHorizontal: SIZES.s_16, paddingVertical: SIZES.s_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  name: { flex: 1 },
  words: { flex: 1, gap: SIZES.s_2 },
  bank: { color: COLORS.support3, fontSize: SIZES.s_14 },
  number: { color: COLORS.blackAccent2, fontSize: SIZES.s_12 },
  action: { gap: SIZES.s_6 },
  button: { flexDirection: 'row' },
  error: { color: COLORS.danger2, fontSize: SIZES.s_12, textAlign: 'center' },
});
