/*
 * Tells the player that a payment has failed and offers to close the sheet or retry. Both ways
 * report the tap and end in forgetPayment; neither starts a payment, so the player chooses a mode
 * again from the list. The variant from the app config decides between a plain button and
 * RetryBox, and whether the sheet shows a reason. The failure flag in the store sends the reports,
 * and the MixPanel events share one set of details.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ADD_CASH_FAILURE_VARIANT } from '@/constants/payments';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import type { AddCashPack } from '../depositRecords';
import { PaymentFailedSheet } from '../PaymentFailedSheet';
import { forgetPayment } from '../payment/runPayment';
import { RetryBox } from './RetryBox';

const textKeys = {
  retry: 'AddCash.PaymentModes.RetryPayment',
} as const;

const { MixPanel, CleverTap } = ANALYTIC_EVENTS;

/** How reports call the look of the sheet. */
const variantNames: Record<number, string> = {
  [ADD_CASH_FAILURE_VARIANT.VARIANT_A]: 'newAddCashFailure',
  [ADD_CASH_FAILURE_VARIANT.VARIANT_B]: 'oldAddCashFailure',
};

interface RetryPaymentModalProps {
  amount: number;
  pack: AddCashPack;
}

/** Tells that a deposit has failed, and clears the way to try again. */
export function RetryPaymentModal({ amount, pack }: RetryPaymentModalProps) {
  const texts = useResourceController(textKeys);
  // A config that names no variant counts as the control group.
  const variant =
    useAppSelector((state) => state.appConfigReducer.appConfig.addCashFailureVariant) ??
    ADD_CASH_FAILURE_VARIANT.CONTROL;
  const { juspayTxn, juspayList } = useAppSelector((state) => state.paymentReducer);
  const offerId = useAppSelector((state) => state.WalletReducer.addCashOfferIdReducer.offerId);
  // Built anew on each render, so a tap reports the amount, offer and saved cards as they stand at
  // that time.
  const details = {
    addCashValue: amount,
    addCashPromoApplied: offerId,
    ExistingSavedCard: (juspayList.list.data?.cards ?? []).length > 0,
  };
  useFailureReport(juspayTxn.transactionFailed, details);

  // Reports first and clears afterwards, as retry does.
  const close = () => {
    tellMixPanel(MixPanel.addCashFailurePopUpClose, details);
    forgetPayment();
  };
  const retry = () => {
    tellMixPanel(MixPanel.addCashRetry, details);
    // CleverTap hears only of retries outside the control group; MixPanel has been told of all of
    // them above.
    if (variant !== ADD_CASH_FAILURE_VARIANT.CONTROL) {
      const addFailureVariantShown = variantNames[variant] ?? '';
      tellCleverTap(CleverTap.RetryPayment, {
        addFailureVariantShown,
      });
    }
    forgetPayment();
  };

  const isControl = variant === ADD_CASH_FAILURE_VARIANT.CONTROL;
  // Whatever is not CONTROL gets RetryBox, even a variant missing from variantNames. Only
  // VARIANT_A adds the pack's benefits.
  return (
    <PaymentFailedSheet onClose={close} showsReason={!isControl}>
      {isControl ? (
        <TouchableView accessibilityRole="button" onPress={retry} style={styles.button}>
          <Text weight="bold" style={styles.text}>
            {texts.retry}
          </Text>
        </TouchableView>
      ) : (
        <RetryBox
          pack={pack}
          hasBenefits={variant === ADD_CASH_FAILURE_VARIANT.VARIANT_A}
          title={texts.retry}
          onRetry={retry}
        />
      )}
    </PaymentFailedSheet>
  );
}

/** Counts each failure, and tells that the player has seen it. */
function useFailureReport(hasFailed: boolean, details: Record<string, unknown>): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each failure.
  useEffect(() => {
    // The effect runs on mount and when the flag changes. A second failure is therefore counted
    // only if the flag has gone back to false in between, and a change of amount or offer while
    // the sheet is open sends nothing.
    if (!hasFailed) return;
    gressoClient.addCashFailed();
    Logger.writeToELK(ELK_LOG_TYPES.addCash, 'addCashFailed: RetryPaymentModal');
    tellMixPanel(MixPanel.addCashFailurePopUp, details);
  }, [hasFailed]);
}

const styles = StyleSheet.create({
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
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
