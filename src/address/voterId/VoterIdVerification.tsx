import { useEffect, useState } from 'react';
import { Header } from '@/components/header/Header';
import { PromptOnBackIconPressModal } from '@/components/header/PromptOnBackIconPressModal';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Detail, DetailsBox, DetailsHeading } from '@/kyc/DetailsBox';
import { FailureLine } from '@/kyc/FailureLine';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getVoterIdDetails } from '@/store/selectors';
import { ButtonPrimary } from '@/ui/Button';
import { AddressPage } from '../AddressPage';
import { setUserAddressVerificationExtractDetails } from '../addressVerificationActions';
import { useExitQuestion } from '../useExitQuestion';
import { isCallOffered, reportStep } from '../verificationReports';
import { useVoterIdSubmission } from './useVoterIdSubmission';
import { type TypedDetails, VoterIdDetailsForm } from './VoterIdDetailsForm';

const textKeys = {
  heading: 'AddressVerification.VoterId.Verification.Title',
  name: 'AddressVerification.VoterId.Verification.Name',
  voterId: 'AddressVerification.VoterId.Verification.VoterId',
  state: 'AddressVerification.VoterId.Verification.State',
  edit: 'AddressVerification.VoterId.Verification.Edit',
  confirm: 'AddressVerification.VoterId.Verification.Cta',
} as const;

const {
  ViewDocumentExtractedDetailsLoaded,
  EditExtractedDocumentDetailsCTAClicked,
  SubmitEditedDetailsCTAclicked,
} = ANALYTIC_EVENTS.MixPanel;

/** Has the player check, correct or type what stands on their voter id. */
export function VoterIdVerification() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const exitQuestion = useExitQuestion();
  const { userAddressVerificationExtractDetails: details, isAddressVerificationManualFlow } =
    useAppSelector((state) => state.addressVerificationReducer);
  const { failure, submit } = useVoterIdSubmission();
  const [asRead] = useState(getVoterIdDetails);
  const [form, setForm] = useState<'closed' | 'edit' | 'enter'>(
    isAddressVerificationManualFlow ? 'enter' : 'closed',
  );
  const [isLeaving, setIsLeaving] = useState(false);
  useEffect(() => {
    reportStep(ViewDocumentExtractedDetailsLoaded, { callNowOptionVisible: isCallOffered() });
  }, []);

  const edit = () => {
    const manualEntryFlow = isAddressVerificationManualFlow;
    reportStep(EditExtractedDocumentDetailsCTAClicked, { manualEntryFlow });
    setForm('edit');
  };
  const save = (typed: TypedDetails) => {
    reportStep(SubmitEditedDetailsCTAclicked, {
      nameEdited: typed.name !== asRead.name,
      voterIdEdited: typed.voterId !== asRead.voterId,
      stateEdited: false,
    });
    void dispatch(
      setUserAddressVerificationExtractDetails({ ...getVoterIdDetails(), ...typed, isTyped: true }),
    );
    setForm('closed');
  };
  const closeForm = () => {
    if (isAddressVerificationManualFlow) setIsLeaving(true);
    else setForm('closed');
  };
  const isComplete = !!details?.name && !!details.voterId && !!details.state;
  return (
    <AddressPage
      header={
        <Header
          title="AddressVerification.VoterId.Verification.Header"
          promptOnBackDetails={exitQuestion}
        />
      }
      footer={
        <ButtonPrimary title={texts.confirm} size="xxxlg" disabled={!isComplete} onPress={submit} />
      }
    >
      <FailureLine message={failure} />
      <DetailsBox>
        <DetailsHeading title={texts.heading} edit={texts.edit} onEdit={edit} />
        <Detail label={texts.name} value={details?.name} />
        <Detail label={texts.voterId} value={details?.voterId} />
        <Detail label={texts.state} value={details?.state} />
      </DetailsBox>
      {form === 'closed' ? null : (
        <VoterIdDetailsForm
          details={details ?? {}}
          isManualEntryFlow={form === 'enter'}
          onSaveDetailsClick={save}
          handleClose={closeForm}
        />
      )}
      <PromptOnBackIconPressModal
        isVisible={isLeaving}
        heading={exitQuestion.modalHeading ?? ''}
        description={exitQuestion.modalDescription ?? ''}
        handleActionClose={() => exitQuestion.onCloseAction?.()}
        handleActionSuccess={() => setIsLeaving(false)}
      />
    </AddressPage>
  );
}
