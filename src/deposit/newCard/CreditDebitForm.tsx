/*
 * Holds a new card while it is typed and sends it to payment when Continue is pressed. CardFields
 * reports changes through enter and leave, and the resulting card decides whether the button is
 * enabled. payNow copies the details into a request, and the card in state is wiped at hand-over.
 * The card lives in this component's state, not in the store.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { ScreenFoot } from '@/components/ScreenFoot';
import { useScreenParameters } from '@/components/useScreenParameters';
import { PAYMENT_MODES } from '@/constants/payments';
import type { ROUTES } from '@/constants/routes';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { StyledCard } from '@/ui/StyledCard';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { formatCardNumber } from '../cardRules';
import { getJuspayList } from '../depositApi';
import { reportChoice, reportStep } from '../modes/reports';
import { getCardPayload } from '../payment/hyperSdkPayloads';
import { mayCardPay } from '../payment/mayCardPay';
import { usePaymentForm } from '../payment/usePaymentForm';
import { CardFields } from './CardFields';
import { SaveCardChoice } from './SaveCardChoice';
import { isReadyToPay, noCard, type TypedCard } from './typedCard';
import { useCardReports } from './useCardReports';

/** Pays with a card that the gateway doesn't know yet. Its number and code are held here alone. */
export function CreditDebitForm() {
  const { amount, promotionCode } = useScreenParameters<typeof ROUTES.CreditDebitForm>();
  const dispatch = useAppDispatch();
  const pay = usePaymentForm();
  const [card, setCard] = useState(noCard);
  // Names the field last changed until a blur clears it; problemsOf uses it to hold back
  // complaints about unfinished text.
  const [typing, setTyping] = useState<keyof TypedCard>();
  const [isSaved, setIsSaved] = useState(true);
  const { reportSaveTick } = useCardReports(amount, card, typing);

  // The other fields are copied from this render's card, so one call per render is assumed.
  const enter = (field: keyof TypedCard, text: string) => {
    setCard({ ...card, [field]: text });
    setTyping(field);
  };
  // A number mended in the middle was left ungrouped by enterNumber and gets its spaces here.
  // Clearing typing then lets problemsOf judge the field that was left.
  const leave = () => {
    setCard((typed) => ({ ...typed, number: formatCardNumber(typed.number).fNum }));
    setTyping(undefined);
  };

  // Does not check the card again: the button stays disabled until isReadyToPay agrees, so the
  // expiry has a slash and a two-digit year by now.
  const payNow = async () => {
    Keyboard.dismiss();
    const { type: brand } = formatCardNumber(card.number);
    reportChoice({ method: 'card', amount, paymentInstrument: brand });
    reportStep({ action: 'Add Cash Continue', paymentMode: 'Card', network: brand });
    // An expiry of 1/30 gives month 1, padded to 01 below, and year 30. The empty defaults satisfy
    // the types, as a split may yield fewer parts.
    const [cardExpMonth = '', cardExpYear = ''] = card.expiry.split('/');
    const cardDetails = {
      cardNumber: card.number,
      cardExpMonth: cardExpMonth.padStart(2, '0'),
      cardExpYear,
      nameOnCard: card.name,
      cardSecurityCode: card.code,
      saveToLocker: isSaved,
    };
    const { how } = await pay({
      amount,
      promotionCode,
      mode: PAYMENT_MODES.creditCards,
      // Uses the number as it stood at the press, whatever happens to the state meanwhile.
      mayPay: () => mayCardPay(card.number),
      // Reads cardDetails, which was copied before paying began, so clearing the card in
      // onHandOver can't empty the request.
      requestFor: (order) => getCardPayload({ ...order, cardDetails }),
      onHandOver: () => setCard(noCard),
      failureLog: 'addCashFailed: CreditDebitFormContainer',
    });
    // The card may be among the saved ones now.
    if (how === 'paid') dispatch(getJuspayList()).catch(noop);
  };

  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <StyledCard style={styles.card}>
          <CardFields card={card} typing={typing} enter={enter} leave={leave} />
          <SaveCardChoice
            isSaved={isSaved}
            onToggle={() => setIsSaved(!isSaved)}
            onTick={reportSaveTick}
          />
        </StyledCard>
      </ScrollView>
      <ScreenFoot>
        <ButtonPrimary
          title="Continue"
          size="xxxlg"
          disabled={!isReadyToPay(card)}
          onPress={payNow}
        />
      </ScreenFoot>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { padding: SIZES.s_16 },
  card: { gap: SIZES.s_16, padding: SIZES.s_16 },
});
