import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { ChooseImageModal } from '@/components/uploadSheet/ChooseImageModal';
import { KYC_DOC_SIDE } from '@/constants/kyc';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { DocumentPreview } from '@/kyc/DocumentPreview';
import { FailureLine } from '@/kyc/FailureLine';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { documentImages } from '@/ui/images/documentImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { AddressPage } from '../AddressPage';
import { useExitQuestion } from '../useExitQuestion';
import { isCallOffered, reportStep } from '../verificationReports';
import { CardSide } from './CardSide';
import { useVoterIdUpload } from './useVoterIdUpload';
import { VoterIdUploadGuidelines } from './VoterIdUploadGuidelines';

const textKeys = {
  front: 'AddressVerification.VoterId.Upload.UploadFront',
  back: 'AddressVerification.VoterId.Upload.UploadBack',
  terms: 'AddressVerification.VoterId.Tnc',
  guidelines: 'AddressVerification.VoterId.Upload.Guideline',
  upload: 'Global.Text.Upload',
  retry: 'Global.Text.ReUpload',
  infoText: 'KYC.Text.UploadModal.InfoText',
} as const;

/** Takes pictures of both sides of the player's voter id. */
export function VoterIdUpload() {
  const texts = useResourceController(textKeys);
  const exitQuestion = useExitQuestion();
  const { sides, failure, askFor, submit, source, preview } = useVoterIdUpload();
  const [areGuidelinesOpen, setAreGuidelinesOpen] = useState(false);
  useEffect(() => {
    reportStep(ANALYTIC_EVENTS.MixPanel.DocumentUploadScreenLoaded, {
      docSide: KYC_DOC_SIDE.none,
      callNowOptionVisible: isCallOffered(),
    });
  }, []);
  const isComplete = !!sides[0]?.uri && !!sides[1]?.uri;
  return (
    <AddressPage
      header={
        <Header
          title="AddressVerification.VoterId.Upload.Header"
          promptOnBackDetails={exitQuestion}
        />
      }
      footer={
        <>
          <Text style={styles.terms}>{texts.terms}</Text>
          <TouchableView
            accessibilityRole="button"
            onPress={() => setAreGuidelinesOpen(true)}
            style={styles.guidelines}
          >
            <Text style={styles.link}>{texts.guidelines}</Text>
            <Image source={appImages.InformationTransparent} style={styles.icon} />
          </TouchableView>
          <ButtonPrimary
            title={failure ? texts.retry : texts.upload}
            size="xxxlg"
            disabled={!isComplete}
            onPress={submit}
          />
        </>
      }
    >
      <FailureLine message={failure} />
      <CardSide
        label={texts.front}
        file={sides[0]}
        sample={documentImages.sampleVoterIdFront}
        onPress={() => askFor(0)}
      />
      <CardSide
        label={texts.back}
        file={sides[1]}
        sample={documentImages.sampleVoterIdBack}
        onPress={() => askFor(1)}
      />
      <BottomSheet
        isVisible={source.isVisible}
        handleClose={source.handleClose}
        actions={() => null}
      >
        <ChooseImageModal {...source} title={texts.upload} infoText={texts.infoText} />
      </BottomSheet>
      <DocumentPreview {...preview} />
      <VoterIdUploadGuidelines
        isVisible={areGuidelinesOpen}
        handleClose={() => setAreGuidelinesOpen(false)}
      />
    </AddressPage>
  );
}

const styles = StyleSheet.create({
  terms: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  guidelines: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_6,
    minHeight: SIZES.s_32,
  },
  link: { color: COLORS.white, fontSize: SIZES.s_14, textDecorationLine: 'underline' },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
});
