import {
  chooseDocumentFile,
  chooseDocumentPhoto,
  fileObjections,
  type PickedFile,
  photographDocument,
  UnusableFileError,
} from '@/components/uploadSheet/pickedFile';
import { UPLOAD_METHODS } from '@/constants/kyc';
import { KYC_FUNCTIONS_DEBOUNCE_TIME } from '@/constants/timing';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import {
  CameraPermissionCheck,
  ExternalStoragePermissionCheck,
  RequestCameraPermission,
  RequestExternalStoragePermission,
} from '@/utils/permissions';

export type UploadMethod = (typeof UPLOAD_METHODS)[keyof typeof UPLOAD_METHODS];

/** A way for a picture to come from the phone. */
export interface Way {
  method: UploadMethod;
  isPermitted: () => Promise<boolean>;
  askPermission: () => Promise<boolean>;
  /** Called with the name of the step that the picture is for. */
  pick: (step?: string) => Promise<PickedFile>;
  /** Locale keys of the app's, spelt as they are. */
  nothingChosen: string;
  logContext: string;
}

const storage = {
  isPermitted: ExternalStoragePermissionCheck,
  askPermission: RequestExternalStoragePermission,
  logContext: 'KYC Image Selection',
};
const camera: Way = {
  method: UPLOAD_METHODS.camera,
  isPermitted: CameraPermissionCheck,
  askPermission: RequestCameraPermission,
  pick: photographDocument,
  nothingChosen: 'Golbal.Text.CameraCaptureError',
  logContext: 'KYC Image Capture',
};
const gallery: Way = {
  ...storage,
  method: UPLOAD_METHODS.gallery,
  pick: chooseDocumentPhoto,
  nothingChosen: 'Golbal.Text.ImageSelectError',
};
const files: Way = {
  ...storage,
  method: UPLOAD_METHODS.file,
  pick: chooseDocumentFile,
  nothingChosen: 'Golbal.Text.FileSelectError',
};

/** Why nothing has come of a way, as a locale key. */
export const whyNothing = ({ nothingChosen }: Way, failure: unknown): string =>
  failure instanceof UnusableFileError ? fileObjections[failure.objection] : nothingChosen;

/** Asks for the player's permission where it is still missing. */
export const mayUse = async ({ isPermitted, askPermission }: Way): Promise<boolean> =>
  (await isPermitted()) || (await askPermission());

/** What the sheet that offers the ways calls. A second, hasty press counts for nothing. */
export const useWayPresses = (choose: (way: Way) => Promise<void>) => ({
  onCameraPress: useFirstOfPresses(() => void choose(camera), KYC_FUNCTIONS_DEBOUNCE_TIME),
  onChooseGalleryPress: useFirstOfPresses(() => void choose(gallery), KYC_FUNCTIONS_DEBOUNCE_TIME),
  onChooseFilePress: useFirstOfPresses(() => void choose(files), KYC_FUNCTIONS_DEBOUNCE_TIME),
});
