/*
 * Draws the bank step of the KYC hub from the stored record. The bank and UPI statuses are merged
 * into one status for the card and its button, while a second one, which also weighs the PAN,
 * decides which strip appears below. The payout instrument supplies the details shown and tells
 * which of them was objected to.
 */
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { KYC_STATUS, KYC_UI_STATUS } from '@/constants/serverCodes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ToastMessage } from '@/core/toast';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import {
  getKYCBankAccountVerifyStatus,
  getKYCUIStatus,
  isInProcess,
} from '@/utils/kycStatusHelpers';
import { StepCard } from '../StepCard';
import { StepDetails, StepStrip } from '../StepDetails';
import { payoutInstrument } from './payoutInstrument';

/**
 * The last two entries are keyed by payment method, so the method of the payout instrument can
 * pick its own label directly.
 */
const textKeys = {
  bankOrUpi: 'KYC.Text.Tab.Bank.Title',
  bankAccount: 'KYC.Text.Tab.BankAccount.Title',
  add: 'Global.Text.Add',
  tryAgain: 'Global.Text.TryAgain',
  panFirst: 'KYC.Text.VerifyPanFirstText',
  advice: 'KYC.Text.BankAccountVerifyInfo',
  error: 'Global.Text.GenericError',
  inProgress: 'KYC.Text.PanInProgressInfo',
  [BANK_VERIFY_METHODS.imps]: 'StatementLabels.Account',
  [BANK_VERIFY_METHODS.upi]: 'KYC.Text.UPI',
} as const;

interface BankStepProps {
  /** A bank account is the only way to be paid. */
  isBankOnly: boolean;
  /**
   * Called only once the PAN is verified; until then a press shows a toast instead.
   */
  onAdd: () => void;
}

/** The second step: where the winnings go. It waits for the first. */
export function BankStep({ isBankOnly, onAdd }: BankStepProps) {
  const texts = useResourceController(textKeys);
  const kyc = useAppSelector((state) => state.userKYCReducer.getUserKYCResult);
  const { panStatus, bankStatus, upiStatus, panUserName } = kyc;
  const status = getKYCBankAccountVerifyStatus(bankStatus, upiStatus);
  const together = getKYCUIStatus(panStatus, bankStatus, upiStatus);
  // A PAN that is still being checked locks this step too, as does a rejected one.
  const isLocked = panStatus !== KYC_STATUS.verified;
  // A method that is verified or in process leaves nothing to add, so the card gets no action.
  const isDone = status === KYC_STATUS.verified || isInProcess(status);
  const isRefused = together === KYC_UI_STATUS.bankRejected;
  // On a refusal, hasOtherName decides where the blame is shown. If it is true, the name is marked
  // wrong and the id is not; if it is false, the id is marked and the name is not.
  const { method, name, id, errorMessage, hasOtherName } = payoutInstrument(kyc);

  const tellPanFirst = () =>
    ToastMessage({ message: texts.panFirst, duration: TOAST_DURATIONS.LONG });
  // The button stays present while the step is locked, so that a press can explain what has to
  // come first.
  const action = {
    title: status === KYC_STATUS.rejected ? texts.tryAgain : texts.add,
    onPress: isLocked ? tellPanFirst : onAdd,
  };
  return (
    <StepCard
      number={2}
      title={isBankOnly ? texts.bankAccount : texts.bankOrUpi}
      status={status}
      action={isDone ? undefined : action}
      isLocked={isLocked}
    >
      {status === KYC_STATUS.pending ? (
        !isLocked && (
          <StepStrip kind="advice">
            {texts.advice}
            <Text weight="bold">{` "${panUserName}"`}</Text>
          </StepStrip>
        )
      ) : (
        <StepDetails
          name={{ text: name, isWrong: isRefused && hasOtherName }}
          facts={[
            { text: id && `${texts[method]} # ` },
            { text: id, isWrong: isRefused && !hasOtherName },
          ]}
        />
      )}
      {isRefused ? <StepStrip kind="refused">{errorMessage || texts.error}</StepStrip> : null}
      {together === KYC_UI_STATUS.bankInProgress ? (
        <StepStrip kind="inProgress">{texts.inProgress}</StepStrip>
      ) : null}
    </StepCard>
  );
}
