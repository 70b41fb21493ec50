/*
 * Shows the deposit failure sheet in the look that the app config asks for, and reports what the
 * player does with it. The payment reducer's transactionFailed flag opens the sheet, and closing
 * and retrying both end in forgetPayment. The control look has a plain retry button and leaves out
 * the server's reason; the others show the reason, if there is one, and a RetryBox for the pack.
 * Beside the rendering, useFailureReport logs each time the flag turns true. The retry handler
 * itself starts no payment: it records the event and forgets the failed one.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ADD_CASH_FAILURE_VARIANT, DEFAULT_ORDER_ID } from '@/constants/payments';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import type { AddCashPack } from './depositRecords';
import { RetryBox } from './modes/RetryBox';
import { forgetPayment } from './payment/runPayment';

const textKeys = {
  header: 'AddCash.PaymentModes.PaymentFailedHeader',
  transactionId: 'AddCash.PaymentSuccess.TxnId',
  refund: 'AddCash.PaymentModes.PaymentFailed',
  retry: 'AddCash.PaymentModes.RetryPayment',
} as const;

const { MixPanel, CleverTap } = ANALYTIC_EVENTS;
const record = analyticManager.MixPanelEvents.recordEventMixPanel;

/** How reports call the look of the sheet. */
const variantNames: Record<number, string> = {
  [ADD_CASH_FAILURE_VARIANT.VARIANT_A]: 'newAddCashFailure',
  [ADD_CASH_FAILURE_VARIANT.VARIANT_B]: 'oldAddCashFailure',
};

interface RetryPaymentModalProps {
  /**
   * Used for reports, as addCashValue; the sheet does not draw it.
   */
  amount: number;
  pack: AddCashPack;
}

/** Tells that a deposit has failed, and clears the way to try again. */
export function RetryPaymentModal({ amount, pack }: RetryPaymentModalProps) {
  const texts = useResourceController(textKeys);
  // A config without a variant counts as the control. The fallback matters because the checks
  // below compare with CONTROL alone, so undefined would otherwise get the RetryBox look.
  const variant =
    useAppSelector((state) => state.appConfigReducer.appConfig.addCashFailureVariant) ??
    ADD_CASH_FAILURE_VARIANT.CONTROL;
  const { juspayTxn, order, HyperSdkProcessResult, juspayList } = useAppSelector(
    (state) => state.paymentReducer,
  );
  const offerId = useAppSelector((state) => state.WalletReducer.addCashOfferIdReducer.offerId);
  const { transactionFailed } = juspayTxn;
  const { showErrorResponse, displayErrorMessage } = HyperSdkProcessResult.data;
  const orderId = order.order.params?.orderId ?? DEFAULT_ORDER_ID;
  // Shared by the pop-up, close and retry events, so they describe the deposit in the same terms.
  // ExistingSavedCard is false as long as the list has no data, not just when the player has no
  // cards.
  const details = {
    addCashValue: amount,
    addCashPromoApplied: offerId,
    ExistingSavedCard: (juspayList.list.data?.cards ?? []).length > 0,
  };
  useFailureReport(transactionFailed, details);

  // Belongs to the close button. The sheet's own handleClose goes straight to forgetPayment, so a
  // close event in the reports stands for a press of that button.
  const close = () => {
    record(MixPanel.addCashFailurePopUpClose, details);
    forgetPayment();
  };
  // Serves both looks, as the press of the plain button and as RetryBox's onRetry. MixPanel hears
  // of each retry, CleverTap just of those outside the control.
  const retry = () => {
    record(MixPanel.addCashRetry, details);
    if (variant !== ADD_CASH_FAILURE_VARIANT.CONTROL) {
      // Variant A is sent as newAddCashFailure; a variant missing from the table is sent without a
      // name instead of as undefined.
      const addFailureVariantShown = variantNames[variant] ?? '';
      analyticManager.CleverTapEvents.recordEvent(CleverTap.RetryPayment, {
        addFailureVariantShown,
      });
    }
    forgetPayment();
  };

  return (
    <BottomSheet isVisible={transactionFailed} handleClose={forgetPayment} actions={() => null}>
      <View style={styles.close}>
        <CloseButton onPress={close} />
      </View>
      <View style={styles.content}>
        <SvgIcons.AlertBig style={styles.alert} />
        <Text accessibilityRole="header" weight="bold" style={styles.header}>
          {texts.header}
        </Text>
        <Text weight="bold" style={styles.text}>
          {texts.transactionId}: {orderId}
        </Text>
        {variant === ADD_CASH_FAILURE_VARIANT.CONTROL ? (
          <>
            <Text style={styles.text}>{texts.refund}</Text>
            <TouchableView accessibilityRole="button" onPress={retry} style={styles.button}>
              <Text weight="bold" style={styles.text}>
                {texts.retry}
              </Text>
            </TouchableView>
          </>
        ) : (
          <>
            {showErrorResponse && displayErrorMessage ? (
              <Text style={styles.text}>{displayErrorMessage}</Text>
            ) : null}
            <Text style={styles.text}>{texts.refund}</Text>
            <RetryBox
              pack={pack}
              hasBenefits={variant === ADD_CASH_FAILURE_VARIANT.VARIANT_A}
              title={texts.retry}
              onRetry={retry}
            />
          </>
        )}
      </View>
    </BottomSheet>
  );
}

/** Counts each failure, and tells that the player has seen it. */
function useFailureReport(hasFailed: boolean, details: Record<string, unknown>): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each failure.
  useEffect(() => {
    // The effect also runs on mount and when the flag falls back to false, and both of those leave
    // here. A failure that is forgotten and followed by another gives two reports, and a modal
    // mounted with the flag already true reports at once.
    if (!hasFailed) return;
    gressoClient.addCashFailed();
    Logger.writeToELK(ELK_LOG_TYPES.addCash, 'addCashFailed: RetryPaymentModal');
    // These are the details of the render in which the flag turned true. A later change of amount
    // or offer sends no second pop-up event, since hasFailed is the one dependency.
    record(MixPanel.addCashFailurePopUp, details);
  }, [hasFailed]);
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end' },
  content: { alignItems: 'center', gap: SIZES.s_12 },
  alert: { width: SIZES.s_48, height: SIZES.s_48 },
  header: { color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  text: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  button: {
    marginTop: SIZES.s_8,
    paddingHorizontal: SIZES.s_32,
    paddingVertical: SIZES.s_12,
    borderWidth: 1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_28,
    backgroundColor: COLORS.darkGrey,
  },
});
