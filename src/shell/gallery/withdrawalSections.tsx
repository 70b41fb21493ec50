/*
 * Shows withdrawals as list rows, as status cards and as a details card. Three sample records,
 * derived from one base, feed the rows and the statuses; the details use the base alone. Their
 * times are counted back from the moment the module loads, so the samples look recent whenever the
 * page is opened.
 */
import { WITHDRAWAL_STATUS } from '@/constants/serverCodes';
import { MILLISEC_IN_A_MIN, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { useWithdrawalTiming } from '@/wallet/useWithdrawalTiming';
import { WithdrawalTransactionComponent } from '@/wallet/WithdrawalTransactionComponent';
import { WithdrawalTxnDetailsCard } from '@/wallet/WithdrawalTxnDetailsCard';
import { WithdrawalTxnStatusCard } from '@/wallet/WithdrawalTxnStatusCard';
import type { WithdrawalTransaction } from '@/wallet/walletRecords';
import { Section } from './Section';

/**
 * Takes a span in milliseconds and returns the moment that long ago as a UTC string.
 */
const before = (ms: number) => new Date(Date.now() - ms).toISOString();

const toBank: WithdrawalTransaction = {
  id: 10000001,
  amount: 1500.5,
  accountNumber: '123456789012',
  ifsc: 'HDFC0000123',
  fullName: 'Asha Rao',
  status: WITHDRAWAL_STATUS.submittedToBank,
  createdAt: before(5 * MILLISEC_IN_A_MIN),
  updatedAt: before(4 * MILLISEC_IN_A_MIN),
};
/**
 * Keeps the times of the base, so only the id and the status tell the two apart.
 */
const arrived = { ...toBank, id: 10000002, status: WITHDRAWAL_STATUS.success };
/**
 * Moves the creation back to three hours ago but keeps the base's update of four minutes ago,
 * which leaves a long gap between the two. The account is a UPI address here instead of a number.
 */
const returned = {
  ...toBank,
  id: 10000003,
  accountNumber: 'asha@okaxis',
  status: WITHDRAWAL_STATUS.returnedFromBank,
  createdAt: before(3 * MILLISEC_IN_AN_HOUR),
};
/**
 * The ids serve as keys in both lists, so each record derived from the base needs its own.
 */
const withdrawals = [toBank, arrived, returned];

const Rows = () => (
  <Section title="Withdrawals in a list">
    {withdrawals.map((withdrawal) => (
      <WithdrawalTransactionComponent key={withdrawal.id} withdrawalStatement={withdrawal} />
    ))}
  </Section>
);

/**
 * A component of its own because of the hook: hooks may not be called inside a map callback, where
 * their number would follow the length of the list. This way each withdrawal has its own timing.
 */
function Status({ withdrawal }: { withdrawal: WithdrawalTransaction }) {
  const { age, expectedBy } = useWithdrawalTiming(withdrawal.createdAt);
  return (
    <WithdrawalTxnStatusCard
      transactionDetails={withdrawal}
      txnTimeDifference={age}
      expectedDateForWithdrawal={expectedBy}
    />
  );
}

const Statuses = () => (
  <Section title="How far a withdrawal has come">
    {withdrawals.map((withdrawal) => (
      <Status key={withdrawal.id} withdrawal={withdrawal} />
    ))}
  </Section>
);

const Details = () => (
  <Section title="Where a withdrawal goes">
    <WithdrawalTxnDetailsCard transactionDetails={toBank} />
  </Section>
);

export const withdrawalSections = [Rows, Statuses, Details];
