/*
 * Lists the player's saved cards and has one of them paid with a token amount to secure it. The
 * cards come from the payment list in the store, and `SavedCard` starts the payment through
 * `usePaymentHere`, which puts a location check before the usual `usePayment`. How the payment
 * ended is shared state outside this component: `FailureSheet` and `PaymentUndecidedModal` are
 * mounted all the time beside the page, and `forgetPayment` clears that state.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { depositImages } from '@/ui/images/depositImages';
import { Spinner } from '@/ui/Spinner';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { ModesUnavailable } from '../modes/ModesUnavailable';
import { PaymentUndecidedModal } from '../modes/PaymentUndecidedModal';
import { RetryFrame } from '../modes/RetryBox';
import { SavedCard } from '../modes/SavedCard';
import { PaymentFailedSheet } from '../PaymentFailedSheet';
import { forgetPayment } from '../payment/runPayment';
import { type Pay, usePayment } from '../payment/usePayment';
import { usePaymentMethods } from '../payment/usePaymentMethods';
import { reportTokenization } from '../reportTokenization';
import { Point } from './Point';
import { useSecuringReward } from './useSecuringReward';

const textKeys = {
  amount: 'Tokenization.Text.AmountAddedToCard',
  reason: 'Tokenization.Text.MakeYourCardSecure',
  reward: 'Tokenization.Text.GetRs50',
  quick: 'Tokenization.Text.SuperFastPayment',
  recommended: 'Tokenization.Text.RecommendedByRBI',
} as const;

/**
 * Both the amount shown to `SavedCard` and the amount it pays come from this one constant.
 */
const RUPEES_TO_SECURE_A_CARD = 1;

/** Secures a card that the gateway keeps: a payment of one rupee puts a token in its number's place. */
export function Tokenization() {
  const texts = useResourceController(textKeys);
  const { icon, named } = useSecuringReward();
  const { loading, errors, list } = useAppSelector((state) => state.paymentReducer.juspayList);
  // Until the list has loaded there is no data, and an empty array lets the code below read
  // `length` without a check.
  const cards = list.data?.cards ?? [];
  const pay = usePaymentHere();
  usePaymentMethods();
  // Forgets on arrival, so that the end of an earlier payment does not show here, and again on
  // leaving, so that this one's does not show elsewhere.
  useEffect(() => {
    forgetPayment();
    return forgetPayment;
  }, []);

  // The box for the cards is there while the list loads or when it holds a card. With loading over
  // and no cards it is left out, so no empty frame remains. During a reload, cards already held
  // stay visible under the spinner.
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Text style={styles.text}>{texts.amount}</Text>
        {errors ? <ModesUnavailable /> : null}
        {loading || cards.length > 0 ? (
          <StyledCard style={styles.cards}>
            {loading ? <Spinner size="large" color={COLORS.tnc} /> : null}
            <SavedCard
              cards={cards}
              amount={RUPEES_TO_SECURE_A_CARD}
              promotionCode=""
              pay={pay}
              isTokenizationFlow
              onPaying={({ cardType, cardIssuer: issuerName }) =>
                reportTokenization('TKNPennyPayClick', {
                  cardType,
                  issuerName,
                  cardCount: cards.length,
                })
              }
            />
          </StyledCard>
        ) : null}
        <Text style={styles.text}>{texts.reason}</Text>
        <View style={styles.points}>
          <Point icon={icon} text={named(texts.reward)} />
          <Point icon={depositImages.saveCardIconWhite} text={texts.quick} />
          <Point icon={depositImages.shieldIconWhite} text={texts.recommended} />
        </View>
      </ScrollView>
      <FailureSheet />
      <PaymentUndecidedModal />
    </FullScreenGradient>
  );
}

/** Players come here without the checks that other deposits begin with. */
function usePaymentHere(): Pay {
  const pay = usePayment();
  return async (payment) => {
    // The gate gets an empty callback because only its answer matters here. The payment must wait
    // for that answer.
    const { answer } = await passLocationGate(LOCATION_OCCASIONS.deposit, async () => {});
    // Any answer but 'allowed' ends the attempt before `pay` is called, so no payment starts. The
    // caller learns of it from the result, not from an exception.
    if (answer !== 'allowed') return { how: 'notAllowed' };
    // `progressText` comes after the spread and so replaces one that the caller may have set.
    return pay({ ...payment, progressText: 'Processing' });
  };
}

const failureKeys = {
  retry: 'AddCash.PaymentModes.RetryPayment',
  callUs: 'AddCash.PaymentModes.CallUs',
  contacts: 'AddCash.PaymentModes.Support',
} as const;

/** Leads back to the cards, where the player pays again. */
function FailureSheet() {
  const texts = useResourceController(failureKeys);
  // Closing the sheet and pressing retry do the same thing: they forget the payment. Retry does
  // not pay by itself, as the player has to choose a card again.
  return (
    <PaymentFailedSheet onClose={forgetPayment} showsReason>
      <RetryFrame>
        <View style={styles.retry}>
          <ButtonPrimary title={texts.retry} size="xxxlg" fullWidth onPress={forgetPayment} />
        </View>
        <Text style={styles.text}>{texts.callUs}</Text>
        <Text style={styles.text}>{texts.contacts}</Text>
      </RetryFrame>
    </PaymentFailedSheet>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
  text: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  cards: { marginBottom: 0, paddingVertical: SIZES.s_8 },
  points: { gap: SIZES.s_16 },
  retry: { flexDirection: 'row' },
});
