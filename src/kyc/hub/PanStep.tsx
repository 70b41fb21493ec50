/*
 * Draws the PAN step of the KYC hub and starts an upload when the player asks for one. The PAN
 * status steers the card, its button and whether details appear, while the combined status picks
 * the strip below. The error code of a refusal is translated into marks on the very details it
 * objects to. An address check under way holds the upload back.
 */
import { setVerificationInProgressModalVisibility } from '@/address/promptActions';
import { dateFormats } from '@/constants/dates';
import { VERIFICATION_INPROGRESS_MODAL_ACTION } from '@/constants/kyc';
import { KYC_STATUS, KYC_UI_STATUS, KYC_VERIFY_NEW_UI_ERROR_CODES } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  getKYCUIStatus,
  getKycPropertiesForMixpanelEvents,
  isInProcess,
} from '@/utils/kycStatusHelpers';
import { modifyToFormat } from '@/utils/time';
import { StepCard } from '../StepCard';
import { StepDetails, StepStrip } from '../StepDetails';
import { payoutInstrument } from './payoutInstrument';

const textKeys = {
  title: 'KYC.Text.Tab.Pan.Title',
  upload: 'Global.Text.Upload',
  retry: 'Global.Text.ReUpload',
  error: 'Global.Text.GenericError',
  inProgress: 'KYC.Text.PanInProgressInfo',
  addressInProgress: 'AddressVerification.Modal.VerificationInProgressHeaderVoterId',
  panAfterAddress: 'AddressVerification.Modal.VerificationInProgressDecPanAfterVoter',
} as const;

/**
 * Two of these codes each blame a single detail; panDetailsMismatch blames all three.
 */
const { panNoMismatch, panDobMismatch, panDetailsMismatch } =
  KYC_VERIFY_NEW_UI_ERROR_CODES.panVerify;

/** The first step: the PAN card. */
export function PanStep({ onUpload }: { onUpload: () => void }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const kyc = useAppSelector((state) => state.userKYCReducer.getUserKYCResult);
  const { panStatus, panError, panUserName, panDob, panNumber } = kyc;
  // The combined status also takes the payout statuses into account, so it serves only for the
  // strips; the button goes by the PAN status itself.
  const status = getKYCUIStatus(panStatus, kyc.bankStatus, kyc.upiStatus);

  // While the address is being checked, a press shows a notice that the PAN comes after it.
  const begin = () => {
    if (isInProcess(kyc.addressData?.status)) {
      void dispatch(
        setVerificationInProgressModalVisibility(
          true,
          VERIFICATION_INPROGRESS_MODAL_ACTION.addressVerificationInProgress,
          texts.addressInProgress,
          texts.panAfterAddress,
        ),
      );
      // Leaving here keeps the upload sheet closed and the started event unsent.
      return;
    }
    // The callback only asks for the upload; picking and sending the picture happen outside this
    // step.
    onUpload();
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.VerifyPanInitiatedCTAClicked, {
      ...getKycPropertiesForMixpanelEvents(),
      source: MIX_PANEL_ACTION_VALUE_CONSTANTS.upload,
    });
  };
  // A PAN that is verified or in process gives the card no action, so a second upload cannot be
  // started from it.
  const isDone = panStatus === KYC_STATUS.verified || isInProcess(panStatus);
  const title = panStatus === KYC_STATUS.rejected ? texts.retry : texts.upload;

  // Tells whether the refusal concerns one detail. With panDobMismatch only the date of birth is
  // marked; with panDetailsMismatch the date, the number and the name all are. The name can also
  // be marked without any PAN error, when the payout instrument carries another name.
  const objectsTo = (code: string) => [code, panDetailsMismatch].includes(panError?.code ?? '');
  // Without a date the text stays empty, which also drops the separator that would otherwise stand
  // before the number.
  const dob = panDob ? modifyToFormat(panDob, dateFormats.DDMMYYYY) : '';
  return (
    <StepCard
      number={1}
      title={texts.title}
      status={panStatus}
      action={isDone ? undefined : { title, onPress: begin }}
    >
      {panStatus === KYC_STATUS.pending ? null : (
        <StepDetails
          name={{
            text: panUserName,
            isWrong: objectsTo(panDetailsMismatch) || payoutInstrument(kyc).hasOtherName,
          }}
          facts={[
            { text: dob && `${dob}  •  `, isWrong: objectsTo(panDobMismatch) },
            { text: panNumber, isWrong: objectsTo(panNoMismatch) },
          ]}
        />
      )}
      {status === KYC_UI_STATUS.panRejected ? (
        <StepStrip kind="refused">{panError?.message || texts.error}</StepStrip>
      ) : null}
      {status === KYC_UI_STATUS.panInProgress ? (
        <StepStrip kind="inProgress">{texts.inProgress}</StepStrip>
      ) : null}
    </StepCard>
  );
}
