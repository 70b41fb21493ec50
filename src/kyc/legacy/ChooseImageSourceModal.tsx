/*
 * Offers the camera and the file chooser as two options of a bottom sheet, and passes each press
 * on to the caller.
 */
import { useResourceController } from '@/locale';
import { documentImages } from '@/ui/images/documentImages';
import { SheetOption } from '@/ui/modals/SheetOption';

const textKeys = { camera: 'KYC.Text.CaptureImage', file: 'KYC.Text.ChooseFile' } as const;

/**
 * Neither option closes the sheet by itself; whoever passes the callbacks must see to that and to
 * fetching the picture.
 */
interface ChooseImageSourceModalProps {
  onCameraPress: () => void;
  onChooseFilePress: () => void;
}

/** What a bottom sheet holds that asks for the picture of a document. */
export function ChooseImageSourceModal({
  onCameraPress,
  onChooseFilePress,
}: ChooseImageSourceModalProps) {
  const texts = useResourceController(textKeys);
  return (
    <>
      <SheetOption
        text={texts.camera}
        icon={documentImages.cameraUploadIcon}
        onPress={onCameraPress}
      />
      <SheetOption
        text={texts.file}
        icon={documentImages.fileUploadIcon}
        onPress={onChooseFilePress}
      />
    </>
  );
}
