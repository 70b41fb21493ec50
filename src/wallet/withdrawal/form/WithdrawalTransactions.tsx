/*
 * Lists past withdrawals newest first and keeps them fresh while something may still change. The
 * listed records and the failure flag come from one hook; from them the component works out a
 * polling interval for a second hook, which also returns the loader behind the retry button. The
 * number of failed withdrawals in turn decides when the user summary is fetched again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { SupportLine } from '@/components/SupportLine';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import { REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC } from '@/constants/timing';
import { getUserSummary } from '@/core/api/userApi';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Picture } from '@/ui/images/Picture';
import { walletImages } from '@/ui/images/walletImages';
import { ListFooterView } from '@/ui/ListFooterView';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { WithdrawalTransactionComponent } from '../../WithdrawalTransactionComponent';
import type { WithdrawalTransaction } from '../../walletRecords';
import { useFreshWithdrawals } from '../useFreshWithdrawals';
import { useListedWithdrawals } from '../useListedWithdrawals';
import { getSimpleStatus, newestFirst } from '../withdrawals';

const { inProgress, failed } = WITHDRAWAL_SIMPLE_STATUS;

/** What the player has taken out lately, with the ways to reach support. */
export function WithdrawalTransactions() {
  const dispatch = useAppDispatch();
  const { listed, hasFailed } = useListedWithdrawals();
  const withdrawals = newestFirst(listed ?? {});
  // Counts by the simplified status, since several server codes may stand for the same progress.
  const count = (progress: string) =>
    withdrawals.filter(({ status }) => getSimpleStatus(status) === progress).length;
  // Polls while the last load failed or a withdrawal is in progress; null is passed when neither
  // holds, as with a list of finished withdrawals.
  const load = useFreshWithdrawals(
    hasFailed || count(inProgress) > 0 ? REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC : null,
  );
  // The effect depends on this number and not on the list, so a poll that brings the same failures
  // asks for no new summary. Going from 0 to 1 does, and so does a first list that already holds a
  // failed one.
  const returned = count(failed);
  useEffect(() => {
    // What could not be paid out is in the wallet again.
    if (returned > 0) void dispatch(getUserSummary());
  }, [dispatch, returned]);

  // Without this, a list that has not come yet would count as empty and show the "no withdrawals"
  // view.
  if (!listed && !hasFailed) return <Spinner />;
  // Rows win over a failure: when a refresh fails, what is already listed stays on screen, and the
  // error with its retry appears only if there are no rows.
  return (
    <>
      {withdrawals.length > 0 ? (
        <Rows withdrawals={withdrawals} />
      ) : hasFailed ? (
        <ErrorComponent onTryAgain={load} />
      ) : (
        <NoWithdrawals />
      )}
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
  // A missing count and 0 both give the "ever" text; a count of 3 gives "lately", as the player
  // has withdrawn before.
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
