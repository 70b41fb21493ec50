import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { PromptOnBackIconPressModal } from '@/components/header/PromptOnBackIconPressModal';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getVoterIdDetails } from '@/store/selectors';
import { ButtonPrimary, ButtonTransparent } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { AddressPage } from '../AddressPage';
import { setUserAddressVerificationExtractDetails } from '../addressVerificationActions';
import { DetailsBox } from '../DetailsBox';
import { FailureLine } from '../FailureLine';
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
      <DetailsBox
        details={[
          [texts.name, details?.name],
          [texts.voterId, details?.voterId],
          [texts.state, details?.state],
        ]}
      >
        <View style={styles.row}>
          <Text weight="bold" accessibilityRole="header" style={styles.heading}>
            {texts.heading}
          </Text>
          <ButtonTransparent
            title={texts.edit}
            size="lg"
            color={COLORS.secondary1}
            onPress={edit}
          />
        </View>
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  heading: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
});
