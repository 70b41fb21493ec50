/*
 * Opens while an unsteady UPI app is selected and puts cards before it: the saved ones if there
 * are any, otherwise the form for a new card, with the app itself last. Saved cards pay through a
 * wrapper around the caller's pay that closes the sheet once the payment is allowed. The app goes
 * back to the caller through payWithApp. Visibility hangs on selectedDowntimeUpi alone, which the
 * caller holds, so handleClose has to clear it there.
 */
import { StyleSheet, View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { depositImages } from '@/ui/images/depositImages';
import { Picture } from '@/ui/images/Picture';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { CloseButton } from '@/ui/modals/CloseButton';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { InstalledUpiApp } from '../depositRecords';
import type { Pay } from '../payment/usePayment';
import { CreditDebitCard } from './CreditDebitCard';
import type { PayingProps } from './deposit';
import { SavedCard } from './SavedCard';
import { Section } from './Section';
import { UPIIntentContent } from './UPIIntentContent';

const textKeys = {
  header: 'AddCash.PaymentModes.UpiDowntimeModal.header',
  content: 'AddCash.PaymentModes.UpiDowntimeModal.content',
  cards: 'AddCash.Card.Title',
  continueWith: 'AddCash.PaymentModes.UpiDowntimeModal.Text.ContinueWith',
} as const;

const { downtimeAddCardClick, downtimePopupUPIClick } = ANALYTIC_EVENTS.MixPanel;

interface UpiDowntimeModalProps extends PayingProps {
  /** The unsteady app that was tapped, under the name that the player knows. */
  selectedDowntimeUpi?: InstalledUpiApp;
  handleClose: () => void;
  payWithApp: (packageName: string) => void;
}

/** Asks the player to pay by card while UPI is unsteady. */
export function UpiDowntimeModal({
  selectedDowntimeUpi,
  handleClose,
  payWithApp,
  pay,
  amount,
  promotionCode,
}: UpiDowntimeModalProps) {
  const texts = useResourceController(textKeys);
  const { list, paymentMethods } = useAppSelector((state) => state.paymentReducer.juspayList);
  const cards = list.data?.cards ?? [];

  // Has the same shape as pay, so SavedCard needs to know nothing of the sheet around it.
  const payByCard: Pay = (payment) =>
    pay({
      ...payment,
      // Must follow the spread: it replaces the payment's own check and calls that check inside.
      // Placed before the spread, it would be overwritten by a card's mayPay and the sheet would
      // stay open.
      mayPay: async () => {
        // A payment without a check is allowed. An answer of false is kept, since ?? replaces only
        // null and undefined, so a refused card leaves the sheet open for another choice.
        const isAllowed = (await payment.mayPay?.()) ?? true;
        if (isAllowed) handleClose();
        return isAllowed;
      },
    });
  // The payment is started by package name and not waited for, so the sheet closes without knowing
  // how it ends. The second argument is the app's name and serves the report only.
  const continueWith = ({ packageName }: InstalledUpiApp, upiMode: string) => {
    payWithApp(packageName);
    handleClose();
    tellMixPanel(downtimePopupUPIClick, { upiMode });
  };

  // The app's row asks for a warning but passes no message, so it shows the general text of
  // UPIIntentContent. Its label joins the "continue with" text and the app's name, while a tap
  // still hands over the bare name.
  return (
    <BottomSheetScrollable
      isVisible={selectedDowntimeUpi !== undefined}
      // A card's code may stand in it, and the payment wait for leave.
      isFilledIn
      handleClose={handleClose}
      actions={() => null}
    >
      <View style={styles.close}>
        <CloseButton onPress={handleClose} />
      </View>
      <View style={styles.head}>
        <Picture source={depositImages.downtimeIcon} width={SIZES.s_72} height={SIZES.s_72} />
        <Text accessibilityRole="header" style={styles.header}>
          {texts.header}
        </Text>
        <Text style={styles.content}>{texts.content}</Text>
      </View>
      <Section title={texts.cards} amount={amount} paymentMode="creditCards">
        {cards.length > 0 ? (
          <SavedCard cards={cards} amount={amount} promotionCode={promotionCode} pay={payByCard} />
        ) : (
          <CreditDebitCard
            data={paymentMethods.response?.card}
            amount={amount}
            promotionCode={promotionCode}
            handleAddCardCallback={() => {
              // This form is given no pay function; its callback reports the click and closes the
              // sheet.
              tellMixPanel(downtimeAddCardClick, {});
              handleClose();
            }}
          />
        )}
      </Section>
      {selectedDowntimeUpi ? (
        <StyledCard>
          <UPIIntentContent
            app={selectedDowntimeUpi}
            appName={selectedDowntimeUpi.appName}
            labelText={`${texts.continueWith} ${selectedDowntimeUpi.appName}`}
            showAlert
            handleUpiSelection={continueWith}
          />
        </StyledCard>
      ) : null}
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end' },
  head: { alignItems: 'center', gap: SIZES.s_8, marginBottom: SIZES.s_16 },
  header: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  content: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
});
