/*
 * Draws an alert for each payment in the store that is still marked undecided, with its amount in
 * the text. Mounting starts readPayments, and a change of the list in the store redraws the
 * alerts.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import { readPayments } from '../payment/openPayments';

const textKeys = { stillOpen: 'AddCash.OrderProcessing.StillOpen' } as const;

/** Tells of earlier payments about which a bank has not decided, so that nobody pays twice. */
export function OpenPaymentsNotice() {
  const { stillOpen } = useResourceController(textKeys);
  const payments = useAppSelector((state) => state.paymentReducer.openPayments.payments);
  // The empty list lets this run once per mount. The function is handed over as it is, so React
  // would take what it returns as the clean-up.
  useEffect(readPayments, []);
  // Without an undecided payment this is an empty array, for which React draws nothing.
  return payments
    .filter(({ isUndecided }) => isUndecided)
    .map(({ orderId, amount }) => (
      <View key={orderId} accessibilityRole="alert" style={styles.notice}>
        <Text style={styles.text}>{formatText(stillOpen, roundFee(amount))}</Text>
      </View>
    ));
}

const styles = StyleSheet.create({
  notice: {
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.warning4,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
