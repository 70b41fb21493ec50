/*
 * Shows what became of one deposit: the outcome at the top, the steps and facts in a scrolling
 * middle and the call component below. The deposit comes with the route, but what is drawn is the
 * answer of useLatestDeposit, so a status that changes in the store while the screen is open
 * changes the header and the cards too. The same record fills the report of a tap and the form for
 * support.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import type { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { CallMeComponent } from '../CallMeComponent';
import { useHelpReport } from '../useHelpReport';
import { AddCashTxnDetailCard } from './AddCashTxnDetailCard';
import { AddCashTxnStatusCard } from './AddCashTxnStatusCard';
import {
  modeOfDeposit,
  progressOfDeposit,
  reportOfDeposit,
  useLatestDeposit,
} from './depositFacts';
import { OutcomeHeader } from './OutcomeHeader';

const textKeys = {
  rupee: 'Global.Rupee',
  completed: 'AddCashTxnDetailsScreen.Text.AddCashSuccess',
  failed: 'AddCashTxnDetailsScreen.Text.AddCashFailed',
  inProgress: 'AddCash.OrderProcessing.Status',
} as const;
const { TransactionDetailScreenLoaded, TransactionDetailScreenCallMeCTAClicked } =
  ANALYTIC_EVENTS.MixPanel;

/** What became of one deposit, and the way to somebody who knows more. */
export function AddCashTxnHelp() {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const report = useHelpReport();
  const { transactionDetails: opened } = useScreenParameters<typeof ROUTES.AddCashTxnHelp>();
  // The load report below uses opened and not this value. A change from AUTHORIZING to PAID
  // therefore redraws the screen without being reported as another load.
  const deposit = useLatestDeposit(opened);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each deposit.
  useEffect(() => report(TransactionDetailScreenLoaded, reportOfDeposit(opened ?? {})), [opened]);
  // Stands after the hooks, because React needs them called in the same order on each render.
  // Without a deposit the effect above still runs and reports on an empty record.
  if (!deposit) return null;
  const progress = progressOfDeposit(deposit);
  // The form gets the server's own status, which is finer than the three outcomes in the header,
  // and both times already formatted. A missing amount is blank in the header but stays undefined
  // in the form, whose fields allow that.
  return (
    <FullScreenGradient>
      <OutcomeHeader
        progress={progress}
        amount={`${texts.rupee} ${deposit.amount ?? ''}`}
        outcome={texts[progress]}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        <AddCashTxnStatusCard transactionDetails={deposit} />
        <AddCashTxnDetailCard transactionDetails={deposit} />
      </ScrollView>
      <CallMeComponent
        onClick={() => report(TransactionDetailScreenCallMeCTAClicked, reportOfDeposit(deposit))}
        formFields={{
          hcCategory: HELP_CENTER_ISSUE_TYPES.addCash,
          transactionId: deposit.orderId,
          transactionAmount: deposit.amount,
          transactionCreatedDate: modifyToFormat(deposit.createdAt, dateFormats.DDMMMLT),
          transactionUpdatedDate: modifyToFormat(deposit.updatedAt, dateFormats.DDMMMLT),
          transactionStatus: deposit.status,
          transactionMode: modeOfDeposit(deposit),
        }}
      />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  cards: { gap: SIZES.s_12, paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_12 },
});
