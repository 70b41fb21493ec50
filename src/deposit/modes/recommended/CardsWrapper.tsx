/*
 * Shows the recommended cards, each with a field for its code, and turns a typed code into a
 * payment. Each card keeps its own active state, while the payment itself is started by the
 * function handed down from the parent. The code goes from the field into the request only, and
 * `forget` travels along as the hand-over callback.
 */
import { useState } from 'react';
import { PAYMENT_MODES } from '@/constants/payments';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { codeLengthOf } from '../../cardRules';
import type { PreferredInstrument } from '../../depositRecords';
import { getCardPayload } from '../../payment/hyperSdkPayloads';
import { mayCardPay } from '../../payment/mayCardPay';
import { CardWithCode, type TypedCode } from '../CardWithCode';
import { Ruled } from '../ModeRow';
import { type InstrumentsProps, reportTap, type StartInstrumentPayment } from './instruments';

const textKeys = { payNow: 'AddCash.PreferredPaymentModes.PayNow' } as const;

/**
 * Counted from the end: of `411111XXXXXX1111` the player sees `XXXXX1111`.
 */
const SHOWN_CHARACTERS = 9;

export const CardsWrapper = ({ instruments, startInstrumentPayment }: InstrumentsProps) => (
  <Ruled>
    {instruments.map((card) => (
      <RecommendedCard
        key={card.cardReference}
        card={card}
        startInstrumentPayment={startInstrumentPayment}
      />
    ))}
  </Ruled>
);

interface RecommendedCardProps {
  card: PreferredInstrument;
  startInstrumentPayment: StartInstrumentPayment;
}

function RecommendedCard({ card, startInstrumentPayment }: RecommendedCardProps) {
  const { payNow } = useResourceController(textKeys);
  const [isActive, setIsActive] = useState(false);
  const { cardNumber = '', cardExpMonth = '', cardExpYear = '', nameOnCard = '' } = card;
  const { cardBrand, cardIssuer, cardIsIn, cardToken, saveToLocker } = card;

  const pay = ({ code, isValid, forget }: TypedCode) => {
    // An incomplete code ends here, before any payment is started.
    if (!isValid) {
      Logger.write('CardsWrapper, either empty card or invalid cvv');
      return;
    }
    const cardDetails = {
      cardNumber,
      cardExpMonth,
      cardExpYear,
      nameOnCard,
      cardToken,
      saveToLocker,
      cardSecurityCode: code,
    };
    startInstrumentPayment({
      mode: PAYMENT_MODES.creditCards,
      // Handed over unrun, so that the payment decides when to ask. A card without `cardIsIn`
      // skips the question and is accepted; the tap is reported only for an accepted card.
      mayPay: async () => {
        const isAccepted = !cardIsIn || (await mayCardPay(cardIsIn));
        if (isAccepted) reportTap('Card', `${cardBrand} - ${cardIssuer}`);
        return isAccepted;
      },
      // The order does not exist yet at the tap, so the request is built from it later.
      requestFor: (order) => getCardPayload({ ...order, cardDetails }),
      onHandOver: forget,
    });
  };

  return (
    <CardWithCode
      card={card}
      shownNumber={cardNumber.slice(-SHOWN_CHARACTERS)}
      isActive={isActive}
      setActive={() => setIsActive(true)}
      digitsToPay={codeLengthOf(cardBrand)}
      payTitle={payNow}
      onPay={pay}
    />
  );
}
