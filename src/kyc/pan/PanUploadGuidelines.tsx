/*
 * Fills the shared PictureGuidelines sheet with the PAN heading, one sample picture and three
 * rules, and passes visibility and closing straight through.
 */
import { useResourceController } from '@/locale';
import { documentImages } from '@/ui/images/documentImages';
import { PictureGuidelines } from '../PictureGuidelines';

const textKeys = {
  heading: 'KYC.Guidelines.Pan.Text.Heading',
  sample: 'KYC.Guidelines.Pan.Text.SamplePanCard',
  frontSide: 'KYC.Guidelines.Pan.Text.Guideline1',
  onlyTheCard: 'KYC.Guidelines.Pan.Text.Guideline2',
  readable: 'KYC.Guidelines.Pan.Text.Guideline3',
} as const;

interface PanUploadGuidelinesProps {
  isVisible: boolean;
  handleClose: () => void;
}

/**
 * The props are spread first, so the heading, samples and rules set here win over anything of the
 * same name.
 */
export function PanUploadGuidelines(sheet: PanUploadGuidelinesProps) {
  const texts = useResourceController(textKeys);
  return (
    <PictureGuidelines
      {...sheet}
      heading={texts.heading}
      samples={[{ picture: documentImages.samplePanLarge, caption: texts.sample }]}
      rules={[texts.frontSide, texts.onlyTheCard, texts.readable]}
    />
  );
}
