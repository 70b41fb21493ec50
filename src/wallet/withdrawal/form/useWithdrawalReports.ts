/*
 * Builds the analytics events of the withdrawal form. useWithdrawalReports gathers the payout, the
 * accounts, the downtime and facts about the player, and returns one function for each thing that
 * can happen. They all go through record, which adds the shared properties, and each sees the
 * values of the render it was made in.
 */
import { ACCOUNT_TYPE } from '@/constants/payments';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { useExperimentGroup } from '@/store/useExperimentGroup';
import { handleIn } from '@/ui/upiId/upiHandles';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { getPayoutIssue } from '../methods/payoutIssue';
import { getBankNameFromIfsc, getVerifiedBankAccountCount, isUpiAccount } from '../payoutAccounts';
import { type Payout, usePayoutAccounts, usePayoutDowntime } from '../usePayouts';
import { useWithdrawerFacts } from '../useWithdrawerFacts';

const { MixPanel } = ANALYTIC_EVENTS;
const { Change, Select, None, bankDown } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

const typeOf = (accountNumber: string) =>
  isUpiAccount(accountNumber) ? ACCOUNT_TYPE.upi : ACCOUNT_TYPE.bank;

/**
 * An account number such as 123456789012 is reported as 9012.
 */
const SHOWN_DIGITS = 4;

/** Whose account it is is nobody else's business: the end of a number, or the bank of a UPI id, will do. */
const reported = (accountNumber: string) =>
  isUpiAccount(accountNumber) ? handleIn(accountNumber) : accountNumber.slice(-SHOWN_DIGITS);

/**
 * A player without a group counts as control, so reports and the form's choice always have a group
 * to work with.
 */
export const useDiscourageGroup = () =>
  useExperimentGroup('withdrawalDiscourageFlowExperiment') ?? EXPERIMENT_GROUPS.control;

/**
 * Derived from the hook, so a new report reaches useSlowPayoutWarning without a second
 * declaration.
 */
export type WithdrawalReports = ReturnType<typeof useWithdrawalReports>;

/** What is reported of a withdrawal while its form is filled in. */
export function useWithdrawalReports(payout: Payout, amount: string) {
  const { accountNumber, isUpi, ifsc } = payout;
  const { banks, upiIds } = usePayoutAccounts();
  const downtime = usePayoutDowntime();
  const experimentGroup = useDiscourageGroup();
  const { firstWithdrawal, winningsBalance } = useWithdrawerFacts();

  // Properties of the event may replace the KYC status or winningsBalance, but experimentGroup
  // comes last and cannot be replaced.
  const record = (event: string, properties: object) =>
    tellMixPanel(event, {
      ...getKycStatusForMixpanelEvents(),
      winningsBalance,
      ...properties,
      experimentGroup,
    });
  // Bank accounts count only when verified, while UPI ids are all counted.
  const counts = { upiCount: upiIds.length, impsCount: getVerifiedBankAccountCount(banks) };
  const chosen = {
    firstWithdrawal,
    selectedInstrumentType: typeOf(accountNumber),
    selectedInstrument: reported(accountNumber),
  };
  // Before an account is picked, the type is None and the action Select; with one, the type is its
  // own and the action Change.
  const chosenOrNone = {
    ...chosen,
    selectedInstrumentType: accountNumber ? typeOf(accountNumber) : None,
    action: accountNumber ? Change : Select,
  };
  const issue = getPayoutIssue(downtime, isUpi);
  // The IFSC matters only when the bank itself is the trouble, not when a whole payment method is
  // down.
  const messaging = issue === bankDown ? ifsc : '';

  return {
    opened: (withdrawButtonEnabled: boolean) =>
      record(MixPanel.WithdrawalLandingScreenLoaded, { ...chosenOrNone, withdrawButtonEnabled }),
    changePressed: () =>
      record(MixPanel.ChangePaymentMethodClicked, {
        ...chosenOrNone,
        ...counts,
        amount,
        currentPaymentMode: typeOf(accountNumber),
      }),
    // Still sees the former account, even though the form calls choose first: the new one arrives
    // with the next render. Going from bank to UPI thus reports bank as current and UPI as new.
    accountChosen: (next: string) =>
      record(MixPanel.NewPaymentMethodSelected, {
        ...counts,
        amount,
        currentPaymentMode: typeOf(accountNumber),
        newPaymentMode: typeOf(next),
      }),
    submitted: () => record(MixPanel.WithdrawNowSubmitCTAClicked, { ...chosen, amount, error: '' }),
    refused: (error: string | undefined) => record(MixPanel.WithdrawRequestNotPlaced, { error }),
    // Shares its event name with warningClosed; userAction tells the two apart.
    warningAnswered: (userAction: 'changeMethod' | 'continueWithExisting' | 'tryLater') =>
      record(MixPanel.WithdrawalDiscourageCTAClicked, {
        ...chosen,
        amount,
        userAction,
        issue,
        messaging: getBankNameFromIfsc(messaging),
      }),
    warningClosed: () =>
      record(MixPanel.WithdrawalDiscourageCTAClicked, {
        firstWithdrawal,
        selectedInstrument: reported(accountNumber),
        amount,
        userAction: 'close',
        issue,
        messaging,
      }),
  };
}
