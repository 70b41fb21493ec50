/*
 * Combines two ways to be paid in one step, with UPI offered only when a remote flag is on. The
 * bank status comes from `work` and the UPI status from the store, and a verified UPI id makes the
 * whole step verified whatever the bank status is. `isUpi` decides both which form is open and
 * which of the two checks feeds the status line.
 */
import { useState } from 'react';
import { KYC_STATUS } from '@/constants/serverCodes';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { documentImages } from '@/ui/images/documentImages';
import { BankForm } from './BankForm';
import { DocumentPicture } from './DocumentPicture';
import { KycStep } from './KycStep';
import { PayoutMethods } from './PayoutMethods';
import type { SectionProps } from './section';
import { Upi } from './Upi';
import { useStatusLine } from './useStatusLine';

const textKeys = {
  bank: 'KYC.Text.StepVerifyBank',
  bankOrUpi: 'KYC.Text.StepVerifyBankUpi',
  verifiedOn: 'KYC.Text.Verified',
  verifiedBankOn: 'KYC.Text.VerifiedBankOn',
  verifiedUpiOn: 'KYC.Text.VerifiedUpiOn',
} as const;

const { verified } = KYC_STATUS;

/** The second step: where the winnings go. */
export function PayoutSection(props: SectionProps & { panStatus: number }) {
  const { work, panStatus, isOpen, onPress, openSheet } = props;
  const texts = useResourceController(textKeys);
  const kyc = useAppSelector((state) => state.userKYCReducer.getUserKYCResult);
  // Read once on mount, so a flag that changes later does not swap the title or the form under the
  // player.
  const [hasUpi] = useState(() => readRemoteBoolean('enable_upi'));
  const isUpiVerified = hasUpi && kyc.upiStatus === verified;
  const isUpiTheOnlyWay = isUpiVerified && work.status !== verified;
  // `useState` takes this only as the first value. If UPI becomes the only verified way later, the
  // press handler below catches up.
  const [isUpi, setIsUpi] = useState(isUpiTheOnlyWay);

  // With both ways verified, the closed header uses the general wording; once the step is open,
  // the bank check names the bank.
  const isEitherWay = isUpiVerified && work.status === verified;
  const upiCheck = {
    status: kyc.upiStatus,
    updatedAt: kyc.upiUpdatedAt,
    reason: kyc.upiRejectionReason,
    verifiedOn: texts.verifiedUpiOn,
  };
  const bankCheck = {
    status: work.status,
    updatedAt: kyc.bankUpdatedAt,
    reason: kyc.bankStatusReason,
    verifiedOn: isEitherWay && !isOpen ? texts.verifiedOn : texts.verifiedBankOn,
  };
  return (
    <KycStep
      title={hasUpi ? texts.bankOrUpi : texts.bank}
      icon={SvgIcons.BankIcon}
      sample={documentImages.sampleCancelledCheque}
      status={isUpiVerified ? verified : work.status}
      line={useStatusLine(isUpi ? upiCheck : bankCheck, isOpen)}
      isOpen={isOpen}
      onPress={() => {
        // Runs on the closing press too, so the closed header speaks of the verified UPI id even
        // if the player last looked at the unverified bank.
        if (isUpiTheOnlyWay) setIsUpi(true);
        onPress();
      }}
    >
      {hasUpi ? <PayoutMethods isUpi={isUpi} onChoose={setIsUpi} /> : null}
      {isUpi ? (
        <Upi statusUpi={kyc.upiStatus} id={kyc.upiId} />
      ) : (
        <>
          <DocumentPicture work={work} openSheet={openSheet} />
          <BankForm work={work} panStatus={panStatus} />
        </>
      )}
    </KycStep>
  );
}
