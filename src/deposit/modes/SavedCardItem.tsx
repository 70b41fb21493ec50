import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { ACCEPTED_CARDS, CARD_FIELDS_MAX_LENGTH } from '@/constants/paymentModes';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { removeNonNumber, validateCVV } from '../cardRules';
import type { SavedCard } from '../depositRecords';
import { getCardPayload } from '../hyperSdkPayloads';
import { mayCardPay } from '../mayCardPay';
import { PaymentModeImage } from '../PaymentModeImage';
import { CvvField } from './CvvField';
import type { PayingProps } from './deposit';
import { reportStep } from './reports';
import { handleTokenizationReward } from './tokenizationReward';

const textKeys = {
  invalid: 'AddCash.CreditCard.Cvv.Error',
  unknownBank: 'Global.Text.NA',
} as const;

/** The masked number is shown from here on. */
const SHOWN_FROM = 9;

interface SavedCardItemProps extends PayingProps {
  cardDetails: SavedCard;
  isActive: boolean;
  setActive: () => void;
  isTokenizationFlow: boolean;
}

export function SavedCardItem({
  cardDetails,
  isActive,
  setActive,
  isTokenizationFlow,
  amount,
  promotionCode,
  pay,
}: SavedCardItemProps) {
  const { cardNumber, cardBrand, cardIssuer, cardType } = cardDetails;
  const texts = useResourceController(textKeys);
  const field = useRef<TextInput>(null);
  const [cvv, setCvv] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const isLongEnough = cvv.length >= CARD_FIELDS_MAX_LENGTH.cvv;
  const isValid = validateCVV(cardNumber.slice(0, 4), cvv);

  useEffect(() => {
    if (isActive) field.current?.focus();
  }, [isActive]);

  const enter = (text: string) => {
    const code = removeNonNumber(text);
    setCvv(code);
    // The keyboard makes room for the button.
    if (code.length >= CARD_FIELDS_MAX_LENGTH.cvv) field.current?.blur();
  };

  const mayPay = async () => {
    const isAccepted = await mayCardPay(cardNumber);
    if (isAccepted) {
      reportStep({ paymentMode: 'Card', network: cardBrand, cardType, issuerName: cardIssuer });
    }
    return isAccepted;
  };

  const payNow = () => {
    analyticManager.MixPanelEvents.recordEventMixPanel(
      ANALYTIC_EVENTS.MixPanel.paymentMethodSelected,
      { method: 'savedCard', addCashValue: amount, addCashPromoApplied: promotionCode },
    );
    if (!isValid) return;
    void pay({
      amount,
      promotionCode,
      mode: 'creditCards',
      mayPay,
      requestFor: (order) =>
        getCardPayload({ ...order, cardDetails: { ...cardDetails, cardSecurityCode: cvv } }),
      onHandOver: () => setCvv(''),
      successParams: isTokenizationFlow ? handleTokenizationReward : undefined,
      failureLog: 'addCashFailed: SavedCardItem',
    });
  };

  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <TouchableView onPress={setActive} style={[styles.line, styles.name]}>
          <PaymentModeImage paymentInstrumentName={cardBrand} />
          <View style={styles.words}>
            <Text numberOfLines={1} style={styles.bank}>
              {cardIssuer || texts.unknownBank}
            </Text>
            <Text style={styles.number}>{cardNumber.slice(SHOWN_FROM)}</Text>
          </View>
        </TouchableView>
        <CvvField
          ref={field}
          code={cvv}
          maxLength={
            cardBrand === ACCEPTED_CARDS.AMEX
              ? CARD_FIELDS_MAX_LENGTH.amexCvv
              : CARD_FIELDS_MAX_LENGTH.cvv
          }
          isEditable={!isTokenizationFlow || isActive}
          onChange={enter}
          onFocus={() => {
            setIsTyping(true);
            setActive();
          }}
          onBlur={() => setIsTyping(false)}
        />
      </View>
      {isActive && cvv !== '' ? (
        <View style={styles.action}>
          <View style={styles.button}>
            <ButtonPrimary
              title="Pay now"
              size="xlg"
              fullWidth
              disabled={!isLongEnough}
              onPress={payNow}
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
