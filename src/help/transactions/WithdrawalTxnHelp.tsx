/*
 * Gathers what is known about one withdrawal and shows it as an outcome, a status card and a
 * details card, with the call component below. The record comes with the route and is not followed
 * in the store, so the screen keeps the status it was opened with. The values derived from the
 * record serve the display, the two reports and the form for support, which keeps the three in
 * agreement.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import type { ROUTES } from '@/constants/routes';
import {
  WITHDRAWAL_SIMPLE_STATUS_REVERSE,
  WITHDRAWAL_STATUS_REVERSE,
} from '@/constants/serverCodes';
import { MILLISEC_IN_A_MIN } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { expectedTime } from '@/wallet/expectedTime';
import { WithdrawalTxnDetailsCard } from '@/wallet/WithdrawalTxnDetailsCard';
import { WithdrawalTxnStatusCard } from '@/wallet/WithdrawalTxnStatusCard';
import type { WithdrawalTransaction } from '@/wallet/walletRecords';
import { CallMeComponent } from '../CallMeComponent';
import { useHelpReport } from '../useHelpReport';
import { OutcomeHeader } from './OutcomeHeader';

const textKeys = {
  twoHours: 'WithdrawTxnDetailsScreen.Text.TwoHours',
  completed: 'WithdrawTxnDetailsScreen.Text.WithdrawalSuccess',
  failed: 'WithdrawTxnDetailsScreen.Text.WithdrawalFailed',
  inProgress: 'WithdrawTxnDetailsScreen.Text.WithdrawalInProgress',
} as const;
const { TransactionDetailScreenLoaded, TransactionDetailScreenCallMeCTAClicked } =
  ANALYTIC_EVENTS.MixPanel;

/** What is known about one withdrawal, and the way to somebody who knows more. */
export function WithdrawalTxnHelp() {
  const { transactionDetails: withdrawal, source = 'Normal' } =
    useScreenParameters<typeof ROUTES.WithdrawalTxnHelp>();
  // The key gives another withdrawal a fresh component. Without it the age and the load report,
  // both made once per mount, would remain those of the first withdrawal.
  return withdrawal ? <Withdrawal key={withdrawal.id} {...{ withdrawal, source }} /> : null;
}

function Withdrawal({ withdrawal, source }: { withdrawal: WithdrawalTransaction; source: string }) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const report = useHelpReport();
  const { id, amount, accountNumber = '', createdAt, updatedAt } = withdrawal;
  // The initializer runs on the first render only, so later renders work with the same age and the
  // screen does not change its mind while it is open.
  const [age] = useState(() => serverNow() - Date.parse(createdAt));
  // No time is named for a withdrawal of a minute or less. A createdAt that cannot be parsed gives
  // NaN, which fails the comparison and ends the same way. Without a time the status card gets an
  // empty string and the form gets 'NA'.
  const expected = age > MILLISEC_IN_A_MIN ? expectedTime(createdAt, texts.twoHours) : undefined;
  // Undefined if the table lacks the code; the reports and the form then go without a status.
  const status = lookUp(WITHDRAWAL_STATUS_REVERSE, withdrawal.status);
  // Reads the same code more coarsely, as one of the three states that the header can draw. An
  // unknown code counts as in progress.
  const progress = lookUp(WITHDRAWAL_SIMPLE_STATUS_REVERSE, withdrawal.status) ?? 'inProgress';
  // The mode is read off the account: "asha@upi" contains an @ and gives upi, while an account
  // without one, or none at all, gives imps.
  const mode = accountNumber.includes('@') ? BANK_VERIFY_METHODS.upi : BANK_VERIFY_METHODS.imps;
  const issueType = HELP_CENTER_ISSUE_TYPES.withdrawals;
  const facts = { issueType, txnId: id, status, amount, mode, source };
  // The reports carry the times as they came, whereas the form formats them. This object is new on
  // each render, but the load report below has no dependencies and sends only the first.
  const reported = { ...facts, createdDate: createdAt, updatedDate: updatedAt };
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once.
  useEffect(() => report(TransactionDetailScreenLoaded, reported), []);
  // The form takes the id as text, so 7 becomes "7", while the reports keep it as it is in the
  // record.
  return (
    <FullScreenGradient>
      <OutcomeHeader
        progress={progress}
        amount={`${UNICODE_SYMBOLS.rupee} ${amount ?? ''}`}
        outcome={texts[progress]}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        <WithdrawalTxnStatusCard
          transactionDetails={withdrawal}
          txnTimeDifference={age}
          expectedDateForWithdrawal={expected ?? ''}
        />
        <WithdrawalTxnDetailsCard transactionDetails={withdrawal} />
      </ScrollView>
      <CallMeComponent
        onClick={() => report(TransactionDetailScreenCallMeCTAClicked, reported)}
        formFields={{
          hcCategory: issueType,
          transactionId: `${id}`,
          transactionAmount: amount,
          transactionCreatedDate: modifyToFormat(createdAt, dateFormats.DDMMMLT),
          transactionUpdatedDate: modifyToFormat(updatedAt, dateFormats.DDMMMLT),
          transactionStatus: status,
          transactionETA: expected ?? 'NA',
          transactionMode: mode,
        }}
      />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  cards: { gap: SIZES.s_12, paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_12 },
});
