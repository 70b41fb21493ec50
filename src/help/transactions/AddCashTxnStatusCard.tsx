/*
 * Draws a deposit's way to the wallet as a column of steps that begins with the player's own
 * payment. The deposit's progress picks one of three endings: two more ticks when completed, a
 * spinner while in progress, and otherwise a cross with a word about the refund. The first step
 * carries the time of creation, and each later one the time of the last update.
 */
import type { ImageSourcePropType } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { formatText, useResourceController } from '@/locale';
import { FactsCard } from '@/ui/FactsCard';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { walletImages } from '@/ui/images/walletImages';
import { StatusStep } from '@/ui/StatusStep';
import { SIZES } from '@/ui/theme';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';
import { progressOfDeposit } from './depositFacts';
import { instrumentKeys, instrumentOf } from './depositInstrument';

const textKeys = {
  ...instrumentKeys,
  heading: 'AddCashTxnDetailsScreen.Text.AddCashStatus',
  initiated: 'AddCashTxnDetailsScreen.Text.PaymentInitiatedbyYou',
  processed: 'AddCashTxnDetailsScreen.Text.PaymentProcessedByBank',
  processing: 'WithdrawTxnDetailsScreen.Text.BankProcessing',
  undecided: 'AddCash.OrderProcessing.Undecided',
  deposited: 'AddCashTxnDetailsScreen.Text.MoneyDepositedInWallet',
  failed: 'AddCashTxnDetailsScreen.Text.AddCashFailed',
  failedVia: 'AddCashTxnDetailsScreen.Text.PaymentFailedVia',
  refund: 'AddCashTxnDetailsScreen.Text.RefundedIfDeducted',
} as const;

/** How far a deposit came on its way to the wallet. */
export function AddCashTxnStatusCard({
  transactionDetails: deposit,
}: {
  transactionDetails: AddCashHistoryEntry;
}) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const { createdAt, updatedAt } = deposit;
  const progress = progressOfDeposit(deposit);
  // Shared by the three endings below. Each of them puts another step after this one, hence the
  // connector.
  const initiated = (
    <StatusStep icon={tick} title={texts.initiated} at={createdAt} connector="solid" />
  );
  // Both later steps show updatedAt, so they bear the same time. The last has no connector, since
  // nothing follows it.
  if (progress === 'completed') {
    return (
      <FactsCard heading={texts.heading}>
        {initiated}
        <StatusStep icon={tick} title={texts.processed} at={updatedAt} connector="solid" />
        <StatusStep icon={tick} title={texts.deposited} at={updatedAt} />
      </FactsCard>
    );
  }
  if (progress === 'inProgress') {
    return (
      <FactsCard heading={texts.heading}>
        {initiated}
        <StatusStep
          icon={spinner}
          title={texts.processing}
          details={texts.undecided}
          at={updatedAt}
          connector="dashed"
        />
      </FactsCard>
    );
  }
  // What is neither completed nor in progress ends here, so a new kind of progress would be shown
  // as a failure unless it gets a branch above.
  return (
    <FactsCard heading={texts.heading}>
      {initiated}
      <StatusStep
        icon={cross}
        title={failureText(deposit, texts)}
        details={texts.refund}
        at={updatedAt}
        connector="dashed"
        isFailed
      />
    </FactsCard>
  );
}

/** Within a sentence all names but an abbreviation are written small. */
function failureText(deposit: AddCashHistoryEntry, texts: Record<keyof typeof textKeys, string>) {
  // A kind whose text is "Debit Card" goes into the sentence as "debit card", while the text for
  // upi goes in unchanged because small letters would spoil the abbreviation.
  const { kind } = instrumentOf(deposit);
  // Without a kind the sentence would have a gap, so the general failure text is used.
  if (!kind) return texts.failed;
  return formatText(texts.failedVia, kind === 'upi' ? texts.upi : texts[kind].toLowerCase());
}

/**
 * The three marks are made once, when the module loads, and every card shares them. The card above
 * reads them only when it renders, so their place below it does no harm.
 */
const mark = (source: ImageSourcePropType) => (
  <Picture source={source} width={SIZES.s_24} height={SIZES.s_24} />
);
const tick = mark(appImages.whiteTickGreenBg);
const cross = mark(walletImages.crossRedBg);
const spinner = mark(walletImages.inProgressSpinner);
