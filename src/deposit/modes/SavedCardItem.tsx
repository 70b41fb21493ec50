/*
 * Connects one saved card and its typed security code to a payment. A press on the pay button is
 * reported at once, but only a valid code goes on to pay. From there pay drives the rest through
 * callbacks: one asks whether the card may pay, one builds the request, and one forgets the typed
 * code at hand-over.
 */
import { CARD_FIELDS_MAX_LENGTH } from '@/constants/paymentModes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { SavedCard } from '../depositRecords';
import { getCardPayload } from '../payment/hyperSdkPayloads';
import { mayCardPay } from '../payment/mayCardPay';
import { CardWithCode, type TypedCode } from './CardWithCode';
import type { PayingProps } from './deposit';
import { reportStep } from './reports';
import { handleTokenizationReward } from './tokenizationReward';

/** The masked number is shown from here on. */
const SHOWN_FROM = 9;

interface SavedCardItemProps extends PayingProps {
  cardDetails: SavedCard;
  isActive: boolean;
  isEditable: boolean;
  setActive: () => void;
  isTokenizationFlow: boolean;
  onPaying?: (card: SavedCard) => void;
}

export function SavedCardItem({
  cardDetails,
  isActive,
  isEditable,
  setActive,
  isTokenizationFlow,
  onPaying,
  amount,
  promotionCode,
  pay,
}: SavedCardItemProps) {
  const { cardNumber, cardBrand, cardIssuer, cardType } = cardDetails;

  // The caller and the reports hear of the card only after it is accepted, and before pay gets its
  // answer. A refused card leaves no trace in either.
  const mayPay = async () => {
    const isAccepted = await mayCardPay(cardNumber);
    if (isAccepted) {
      onPaying?.(cardDetails);
      reportStep({ paymentMode: 'Card', network: cardBrand, cardType, issuerName: cardIssuer });
    }
    return isAccepted;
  };

  const payNow = ({ code, isValid, forget }: TypedCode) => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.paymentMethodSelected, {
      method: 'savedCard',
      addCashValue: amount,
      addCashPromoApplied: promotionCode,
    });
    // Stands after the report, so presses with an invalid code are counted too.
    if (!isValid) return;
    void pay({
      amount,
      promotionCode,
      mode: 'creditCards',
      mayPay,
      // The code goes into a copy, which keeps it out of the card record that the list shares.
      requestFor: (order) =>
        getCardPayload({ ...order, cardDetails: { ...cardDetails, cardSecurityCode: code } }),
      onHandOver: forget,
      successParams: isTokenizationFlow ? handleTokenizationReward : undefined,
      failureLog: 'addCashFailed: SavedCardItem',
    });
  };

  // Counting starts at zero, so a number of 16 characters shows its last 7.
  return (
    <CardWithCode
      card={cardDetails}
      shownNumber={cardNumber.slice(SHOWN_FROM)}
      isActive={isActive}
      setActive={setActive}
      isEditable={isEditable}
      digitsToPay={CARD_FIELDS_MAX_LENGTH.cvv}
      payTitle="Pay now"
      onPay={payNow}
    />
  );
}
