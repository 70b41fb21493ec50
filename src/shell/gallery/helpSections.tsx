/*
 * Shows sample pieces of a help center with fixed data: a failed fetch, payment rows, the known
 * facts of a payment and the foot of a list. The components take no props and hold no state, so
 * they draw the same input on each render. Each wraps its samples in a Section, and the array
 * exported at the end sets their order. The handlers are noop, so a press reaches the piece but
 * changes nothing here.
 */
import { ErrorComponent } from '@/components/ErrorComponent';
import { DayChip } from '@/ui/DayChip';
import { FactRow, FactsCard } from '@/ui/FactsCard';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { ListFooterView } from '@/ui/ListFooterView';
import { StatusStep } from '@/ui/StatusStep';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { TransactionRow } from '@/wallet/TransactionRow';
import { Section } from './Section';

const Failed = () => (
  <Section title="In place of what could not be fetched">
    <ErrorComponent onTryAgain={noop} />
  </Section>
);

/**
 * Has no zone offset, so a standard Date parse reads it as local time. One value serves both the
 * payment rows and the status steps.
 */
const at = '2026-01-05T15:05:00';

const Transactions = () => (
  <Section title="Payments by day">
    <TransactionRow
      title="UPI • asha@upi"
      createdAt={at}
      amount="+ ₹ 500"
      progress="completed"
      status="Successful"
      onPress={noop}
    />
    <TransactionRow
      title="IMPS • HDFC 123456789012"
      createdAt={at}
      amount="₹ 1200"
      progress="inProgress"
      status="In Progress"
      note="Estimated deposit: 07 Jan 2026"
      onPress={noop}
    />
    <DayChip day="Today" />
  </Section>
);

/**
 * Built once when the module loads. React elements are immutable, so one can be reused in any
 * number of renders.
 */
const tick = <SvgIcons.BigGreenTick width={SIZES.s_24} />;

const Facts = () => (
  <Section title="What is known about a payment">
    <FactsCard heading="Status">
      <StatusStep icon={tick} title="Payment initiated by you" at={at} connector="solid" />
      <StatusStep
        icon={<SvgIcons.AlertOrange width={SIZES.s_24} />}
        title="The bank refused it"
        details="Your money is back in your wallet"
        at={at}
        isFailed
      />
    </FactsCard>
    <FactsCard heading="Details">
      <FactRow label="Bank" value="HDFC" more="Account # 123456789012" />
      <FactRow label="Transaction ID" value="#10000001" />
    </FactsCard>
  </Section>
);

const ListEnds = () => (
  <Section title="End of a list">
    <ListFooterView text="Showing your last 12 withdrawals from the last 30 days" />
  </Section>
);

/** What the lists of the help center have in common. */
export const helpSections = [Failed, Transactions, Facts, ListEnds];
