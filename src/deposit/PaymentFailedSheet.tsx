/*
 * Shows the bottom sheet for a failed payment, with the order id, the refund text and, where
 * allowed, the reason from the payment result. Its visibility comes from
 * juspayTxn.transactionFailed in the payment reducer and not from a prop, so it stays up until
 * that flag is cleared. The caller supplies the retry control as children and the handler for the
 * close button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_ORDER_ID } from '@/constants/payments';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { forgetPayment } from './payment/runPayment';

const textKeys = {
  header: 'AddCash.PaymentModes.PaymentFailedHeader',
  transactionId: 'AddCash.PaymentSuccess.TxnId',
  refund: 'AddCash.PaymentModes.PaymentFailed',
} as const;

interface PaymentFailedSheetProps {
  /**
   * Called by the close button; when the sheet itself asks to close, forgetPayment runs instead.
   * As visibility follows the store, this callback does not hide the sheet by merely returning.
   */
  onClose: () => void;
  /** Whether the server's reason is told, if it has one for the player. */
  showsReason: boolean;
  /** The way to another try. */
  children: ReactNode;
}

/** Tells that a payment has failed, and what becomes of the money. */
export function PaymentFailedSheet({ onClose, showsReason, children }: PaymentFailedSheetProps) {
  const texts = useResourceController(textKeys);
  // When the failure comes with no order params, or with no id in them, the transaction line falls
  // back to DEFAULT_ORDER_ID.
  const { juspayTxn, order, HyperSdkProcessResult } = useAppSelector(
    (state) => state.paymentReducer,
  );
  // The reason needs three things at once: showsReason from the caller, showErrorResponse from the
  // result, and a message that is not empty. The refund text is shown either way.
  const { showErrorResponse, displayErrorMessage } = HyperSdkProcessResult.data;
  return (
    <BottomSheet
      isVisible={juspayTxn.transactionFailed}
      isFilledIn
      handleClose={forgetPayment}
      actions={() => null}
    >
      <View style={styles.close}>
        <CloseButton onPress={onClose} />
      </View>
      <View style={styles.content}>
        <SvgIcons.AlertBig style={styles.alert} />
        <Text accessibilityRole="header" weight="bold" style={styles.header}>
          {texts.header}
        </Text>
        <Text weight="bold" style={styles.text}>
          {texts.transactionId}: {order.order.params?.orderId ?? DEFAULT_ORDER_ID}
        </Text>
        {showsReason && showErrorResponse && displayErrorMessage ? (
          <Text style={styles.text}>{displayErrorMessage}</Text>
        ) : null}
        <Text style={styles.text}>{texts.refund}</Text>
        {children}
      </View>
    </BottomSheet>
  );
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
});
