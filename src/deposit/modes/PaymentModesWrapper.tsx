/*
 * Draws the ways to pay for one pack as a list of sections whose order is settled once and then
 * kept. Methods, cards, offers and downtimes come from the store, and nothing is drawn until the
 * gateway's methods are there. The sections share one deposit, made of the amount, the promotion
 * code and the pay function of a single usePayment call. The sheets for a failed and for an
 * undecided payment are mounted beneath the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_MODE_TYPES } from '@/constants/paymentModes';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SIZES } from '@/ui/theme';
import type { AddCashPack, PreferredModeGroup } from '../depositRecords';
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

/** With what the list has opened. */
interface Shown {
  /**
   * Fixed when the list opens; offers that reach the store later do not sort it again.
   */
  order: readonly PaymentSection[];
  /**
   * Null when the store had no preferred modes at that moment; the section then gets an empty list
   * of groups.
   */
  recommended: readonly PreferredModeGroup[] | null;
}

interface PaymentModesWrapperProps {
  amount: number;
  pack: AddCashPack;
}

/**
 * All ways to pay for a pack. What comes later than these puts no row in the place of another: a thumb
 * may be on its way.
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
  const wallets = useAppSelector((state) => state.paymentReducer.walletList.list);
  // The hook stands before the && so that it runs on every render. The other way round, a flag
  // that is off would skip it and change the order of hooks.
  const hasPhonePe = usePhonePeReadiness(isPhonePeEnabled) && isPhonePeEnabled;
  // The effect does nothing on mount: forgetPayment is its cleanup, so the payment is forgotten as
  // the list goes away.
  useEffect(() => forgetPayment, []);

  const { methods, response, prefferedWalletsList = [] } = paymentMethods;
  const [shown, setShown] = useState<Shown>();
  // Setting state while rendering makes React render again before it draws the children. The check
  // on shown lets this happen once only; without it the component would render in a loop.
  if (methods && !shown) setShown({ order: sectionOrder(offers, amount), recommended });
  if (!methods || !shown) return null;
  const cards = list.data?.cards ?? [];
  const deposit = { amount, promotionCode: pack.promoCode, pay };

  // Functions, not elements, so a section is built only if the order names it. The Record type
  // makes the compiler ask for an entry here when PaymentSection grows.
  const sections: Record<PaymentSection, () => React.ReactNode> = {
    [PAYMENT_MODE_TYPES.preferred]: () => (
      <PreferredPaymentMode {...deposit} groups={shown.recommended ?? []} />
    ),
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

  // The shield's key is the JSON text of offers and wallets. Equal content in a new array keeps
  // the same shield, and changed content mounts a fresh one.
  return (
    <View style={styles.list}>
      {shown.order.map((section) => (
        <View key={section}>{sections[section]()}</View>
      ))}
      {/* An offer's line pushes the rows beneath it down, and a wallet that is linked pays at once. */}
      <HastyTapShield key={JSON.stringify([offers, wallets])} />
      <RetryPaymentModal amount={amount} pack={pack} />
      <PaymentUndecidedModal />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: SIZES.s_28 },
});
