/*
 * Shows a sheet for as long as the store marks the transaction as undecided, with the order's id,
 * a spinner and one button to the lobby. The gateway's last result picks between two sets of
 * texts. The component reads the store but dispatches nothing itself, so the flag that opens the
 * sheet has to be cleared elsewhere.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { DEFAULT_ORDER_ID } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { isUnheard } from '../payment/orderStatus';

/**
 * Also the texts for any result that isUnheard does not pick out. Both sets need the same property
 * names, since the sheet reads header and advice from whichever is chosen.
 */
const undecidedKeys = {
  header: 'AddCash.OrderProcessing.Status',
  advice: 'AddCash.OrderProcessing.Undecided',
} as const;

/** The bank may have decided: nobody could ask. */
const unheardKeys = {
  header: 'AddCash.OrderProcessing.Checking',
  advice: 'AddCash.OrderProcessing.Unheard',
} as const;

const textKeys = {
  transactionId: 'AddCash.PaymentSuccess.TxnId',
  goToLobby: 'AddCash.PaymentSuccess.GotoLobbyButton',
} as const;

/** Nobody knows yet whether the bank takes the money. Nothing here invites to pay a second time. */
export function PaymentUndecidedModal() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const { juspayTxn, order, HyperSdkProcessResult } = useAppSelector(
    (state) => state.paymentReducer,
  );
  // The choice lies in the argument, not in whether the hook is called, so the order of hooks
  // stays the same when the result changes.
  const news = useResourceController(
    isUnheard(HyperSdkProcessResult.data) ? unheardKeys : undecidedKeys,
  );
  // The sheet gets no close handler and its actions draw nothing, which leaves the lobby button as
  // the one control built here. An order without params shows DEFAULT_ORDER_ID.
  return (
    <BottomSheet
      isVisible={juspayTxn.transactionUndecided}
      modalImportance={MODAL_IMPORTANCE.high}
      actions={() => null}
    >
      <View style={styles.content}>
        <ActivityIndicator size="large" color={COLORS.secondary2} />
        <Text accessibilityRole="header" weight="bold" style={styles.header}>
          {news.header}
        </Text>
        <Text weight="bold" style={styles.text}>
          {texts.transactionId}: {order.order.params?.orderId ?? DEFAULT_ORDER_ID}
        </Text>
        <Text style={styles.text}>{news.advice}</Text>
        <View style={styles.button}>
          <ButtonPrimary
            title={texts.goToLobby}
            size="xxxlg"
            fullWidth
            onPress={() => openScreen(ROUTES.Lobby)}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.s_12, paddingTop: SIZES.s_8 },
  header: { color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  text: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  button: { flexDirection: 'row', marginTop: SIZES.s_8 },
});
