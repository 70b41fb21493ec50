import { useEffect } from 'react';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { PictureGuidelines } from '@/kyc/PictureGuidelines';
import { useResourceController } from '@/locale';
import { documentImages } from '@/ui/images/documentImages';
import { reportStep } from '../verificationReports';

const textKeys = {
  heading: 'AddressVerification.VoterId.Guidelines.Header',
  front: 'AddressVerification.VoterId.Guidelines.SampleFront',
  back: 'AddressVerification.VoterId.Guidelines.SampleBack',
  bothSides: 'AddressVerification.VoterId.Guidelines.Guideline1',
  readable: 'AddressVerification.VoterId.Guidelines.Guideline2',
} as const;

interface VoterIdUploadGuidelinesProps {
  isVisible: boolean;
  handleClose: () => void;
}

export function VoterIdUploadGuidelines(sheet: VoterIdUploadGuidelinesProps) {
  const texts = useResourceController(textKeys);
  useEffect(() => {
    if (sheet.isVisible) reportStep(ANALYTIC_EVENTS.MixPanel.UploadGuidelinesPopUpLoaded);
  }, [sheet.isVisible]);
  return (
    <PictureGuidelines
      {...sheet}
      heading={texts.heading}
      samples={[
        { picture: documentImages.sampleVoterIdFront, caption: texts.front },
        { picture: documentImages.sampleVoterIdBack, caption: texts.back },
      ]}
      rules={[texts.bothSides, texts.readable]}
    />
  );
}
