import { Image, StyleSheet } from 'react-native';
import {
  chooseDocumentFile,
  type PickedFile,
  photographDocument,
} from '@/components/uploadSheet/pickedFile';
import { KYC_FUNCTIONS_DEBOUNCE_TIME } from '@/constants/timing';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SIZES } from '@/ui/theme';
import {
  CameraPermissionCheck,
  ExternalStoragePermissionCheck,
  RequestCameraPermission,
  RequestExternalStoragePermission,
} from '@/utils/permissions';
import { ChooseImageSourceModal } from './ChooseImageSourceModal';
import { KycGuidelines } from './KycGuidelines';
import type { PictureSheet } from './section';

interface PictureSheetsProps {
  sheet?: PictureSheet;
  onClose: () => void;
}

/** The sheets around the picture of a document. */
export function PictureSheets({ sheet, onClose }: PictureSheetsProps) {
  const take = async (
    isPermitted: () => Promise<boolean>,
    askPermission: () => Promise<boolean>,
    pick: () => Promise<PickedFile>,
  ) => {
    if (sheet?.is !== 'source' || !((await isPermitted()) || (await askPermission()))) return;
    onClose();
    await sheet.work.takePicture(pick);
  };
  const photograph = () =>
    void take(CameraPermissionCheck, RequestCameraPermission, photographDocument);
  const chooseFile = () =>
    void take(ExternalStoragePermissionCheck, RequestExternalStoragePermission, chooseDocumentFile);
  return (
    <>
      <BottomSheet isVisible={sheet?.is === 'source'} handleClose={onClose} actions={() => null}>
        <ChooseImageSourceModal
          onCameraPress={useFirstOfPresses(photograph, KYC_FUNCTIONS_DEBOUNCE_TIME)}
          onChooseFilePress={useFirstOfPresses(chooseFile, KYC_FUNCTIONS_DEBOUNCE_TIME)}
        />
      </BottomSheet>
      <BottomSheet isVisible={sheet?.is === 'guidelines'} handleClose={onClose}>
        {sheet?.is === 'guidelines' ? <KycGuidelines kycType={sheet.work.docType} /> : null}
      </BottomSheet>
      <BottomSheet isVisible={sheet?.is === 'preview'} handleClose={onClose}>
        {sheet?.is === 'preview' ? (
          <Image source={{ uri: sheet.picture }} style={styles.preview} resizeMode="contain" />
        ) : null}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({ preview: { width: '100%', height: SIZES.s_350 } });
