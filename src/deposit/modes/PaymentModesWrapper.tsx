import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_MODE_TYPES } from '@/constants/paymentModes';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SIZES } from '@/ui/theme';
import type { AddCashPack } from '../depositRecords';
import { forgetPayment } from '../payment/runPayment';
import { usePayment } from '../payment/usePayment';
import { CreditDebitCard } from './CreditDebitCard';
import { Rule } from './ModeRow';
import { NetBanking } from './NetBanking';
import { PaymentUndecidedModal } from './PaymentUndecidedModal';
import { RetryPaymentModal } from './RetryPaymentModal';
import { PreferredPaymentMode } from './recommended/PreferredPaymentMode';
import { SavedCard } from './SavedCard';
import { Section } from './Section';
import { type PaymentSection, sectionOrder } from './sectionOrder';
import { UPIMode } from './UPIMode';
import { usePhonePeReadiness } from './usePhonePeReadiness';
import { WalletsContainer } from './WalletsContainer';

const textKeys = { cards: 'AddCash.Card.Title' } as const;

interface PaymentModesWrapperProps {
  amount: number;
  pack: AddCashPack;
}

/**
 * All ways to pay for a pack. Offers that come later than these change no order: a thumb may be on its
 * way.
 */
export function PaymentModesWrapper({ amount, pack }: PaymentModesWrapperProps) {
  const texts = useResourceController(textKeys);
  const pay = usePayment();
  const { list, paymentMethods, paymentDowntimes } = useAppSelector(
    (state) => state.paymentReducer.juspayList,
  );
  const offers = useAppSelector(
    (state) => state.paymentReducer.paymentModeQuest.paymentModeQuestData.paymentModeData,
  );
  const recommended = useAppSelector(
    (state) => state.paymentReducer.preferredModes.preferredModesData,
  );
  const isPhonePeEnabled = useAppSelector(
    (state) => state.appConfigReducer.appConfig.isPhonePeQcLiteEnabled ?? false,
  );
  const hasPhonePe = usePhonePeReadiness(isPhonePeEnabled) && isPhonePeEnabled;
  useEffect(() => forgetPayment, []);

  const { methods, response, prefferedWalletsList = [] } = paymentMethods;
  const [order, setOrder] = useState<readonly PaymentSection[]>();
  if (methods && !order) setOrder(sectionOrder(offers, amount));
  if (!methods || !order) return null;
  const cards = list.data?.cards ?? [];
  const deposit = { amount, promotionCode: pack.promoCode, pay };

  const sections: Record<PaymentSection, () => React.ReactNode> = {
    [PAYMENT_MODE_TYPES.preferred]: () => <PreferredPaymentMode {...deposit} />,
    [PAYMENT_MODE_TYPES.upi]: () => (
      <UPIMode {...deposit} data={response?.upi} downtimes={paymentDowntimes.upi} />
    ),
    [PAYMENT_MODE_TYPES.card]: () => (
      <Section title={texts.cards} amount={amount} paymentMode="creditCards">
        <SavedCard {...deposit} cards={cards} />
        {cards.length > 0 ? <Rule /> : null}
        <CreditDebitCard {...deposit} data={response?.card} />
      </Section>
    ),
    [PAYMENT_MODE_TYPES.wallet]: () =>
      hasPhonePe || prefferedWalletsList.length > 0 ? (
        <WalletsContainer
          {...deposit}
          data={response?.wallets}
          wallets={prefferedWalletsList}
          downtimes={paymentDowntimes.wallets}
          hasPhonePe={hasPhonePe}
        />
      ) : null,
    [PAYMENT_MODE_TYPES.netBanking]: () => <NetBanking {...deposit} data={response?.netBanking} />,
  };

  return (
    <View style={styles.list}>
      {order.map((section) => (
        <View key={section}>{sections[section]()}</View>
      ))}
      {/* Their lines still push the rows beneath them down. */}
      <HastyTapShield key={JSON.stringify([offers, recommended])} />
      <RetryPaymentModal amount={amount} pack={pack} />
      <PaymentUndecidedModal />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: SIZES.s_28 },
});
