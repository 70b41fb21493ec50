import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { SupportLine } from '@/components/SupportLine';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Picture } from '@/ui/images/Picture';
import { walletImages } from '@/ui/images/walletImages';
import { ListFooterView } from '@/ui/ListFooterView';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { WithdrawalTransactionComponent } from '../../WithdrawalTransactionComponent';
import { getWithdrawStatement } from '../../walletApi';
import type { WithdrawalTransaction } from '../../walletRecords';
import { useListedWithdrawals } from '../useListedWithdrawals';
import { newestFirst } from '../withdrawals';

/** What the player has taken out lately, with the ways to reach support. */
export function WithdrawalTransactions() {
  const dispatch = useAppDispatch();
  const listed = useListedWithdrawals();
  const hasFailed = useAppSelector(
    (state) => state.WalletReducer.withdrawStatmentReducer.withdrawStatmentErrors !== null,
  );
  const load = useCallback(() => void dispatch(getWithdrawStatement()).catch(noop), [dispatch]);
  useEffect(load, [load]);

  if (hasFailed) {
    return (
      <>
        <ErrorComponent onTryAgain={load} />
        <SupportLine />
      </>
    );
  }
  if (!listed) return <Spinner />;
  const withdrawals = newestFirst(listed);
  return (
    <>
      {withdrawals.length > 0 ? <Rows withdrawals={withdrawals} /> : <NoWithdrawals />}
      <SupportLine />
    </>
  );
}

const rowsTextKeys = {
  recent: 'WithdrawScreen.Text.RecentTxns',
  count: 'WithdrawScreen.Text.RecentTxnsMessage',
} as const;

function Rows({ withdrawals }: { withdrawals: readonly WithdrawalTransaction[] }) {
  const texts = useResourceController(rowsTextKeys);
  return (
    <View style={styles.rows}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.recent}
      </Text>
      {withdrawals.map((withdrawal) => (
        <WithdrawalTransactionComponent key={withdrawal.id} withdrawalStatement={withdrawal} />
      ))}
      <ListFooterView text={formatText(texts.count, withdrawals.length)} />
    </View>
  );
}

const noneTextKeys = {
  ever: 'WithdrawScreen.Text.NoWithdrawalsTxns',
  lately: 'WithdrawScreen.Text.NoWithdrawalsTxnsIn30Days',
} as const;

function NoWithdrawals() {
  const texts = useResourceController(noneTextKeys);
  const hasWithdrawn = useAppSelector(
    (state) => !!state.userAnalyticsDataReducer.UserAnalyticsData.withdrawalProcessedCount,
  );
  return (
    <View style={styles.none}>
      <Picture source={walletImages.zeroWithdrawals} width={SIZES.s_120} height={SIZES.s_100} />
      <Text style={styles.noneText}>{hasWithdrawn ? texts.lately : texts.ever}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: SIZES.s_8 },
  heading: { marginTop: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_14 },
  none: { alignItems: 'center', gap: SIZES.s_12, paddingVertical: SIZES.s_24 },
  noneText: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_14, textAlign: 'center' },
});
