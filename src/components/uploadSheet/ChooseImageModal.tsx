import { StyleSheet } from 'react-native';
import { UPLOAD_METHODS } from '@/constants/kyc';
import { useResourceController } from '@/locale';
import { documentImages } from '@/ui/images/documentImages';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SheetOption } from '@/ui/modals/SheetOption';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  [UPLOAD_METHODS.camera]: 'ChooseImageModal.Text.CaptureImage',
  [UPLOAD_METHODS.gallery]: 'ChooseImageModal.Text.ChooseFromGallery',
  [UPLOAD_METHODS.file]: 'ChooseImageModal.Text.ChooseFromFiles',
} as const;

interface ChooseImageModalProps {
  /** Each way that has a handler is offered. The sheet stays open until its owner hides it. */
  onCameraPress?: () => void;
  onChooseGalleryPress?: () => void;
  onChooseFilePress?: () => void;
  handleClose: () => void;
  title?: string;
  infoText?: string;
  /** Whose language the rows speak, if not the app's. */
  source?: string;
}

/** What a bottom sheet holds that asks where the picture of a document comes from. */
export function ChooseImageModal({
  onCameraPress,
  onChooseGalleryPress,
  onChooseFilePress,
  handleClose,
  title,
  infoText,
  source,
}: ChooseImageModalProps) {
  const texts = useResourceController(textKeys, source);
  const ways = [
    { way: UPLOAD_METHODS.camera, icon: documentImages.cameraUploadIcon, choose: onCameraPress },
    {
      way: UPLOAD_METHODS.gallery,
      icon: documentImages.galleryUploadIcon,
      choose: onChooseGalleryPress,
    },
    { way: UPLOAD_METHODS.file, icon: documentImages.fileUploadIcon, choose: onChooseFilePress },
  ];
  return (
    <>
      <SheetHeading text={title} onClose={handleClose} />
      {ways.map(({ way, icon, choose }) =>
        choose ? <SheetOption key={way} text={texts[way]} icon={icon} onPress={choose} /> : null,
      )}
      {infoText ? <Text style={styles.info}>{infoText}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  info: {
    marginTop: SIZES.s_12,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
});
