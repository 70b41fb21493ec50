import {
  chooseDocumentFile,
  chooseDocumentPhoto,
  type PickedFile,
  photographDocument,
} from '@/components/uploadSheet/pickedFile';
import { UPLOAD_METHODS } from '@/constants/kyc';
import { ACTIVITY_DESTROYED_EVENT } from '@/constants/nativeEvents';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { gressoClient } from '@/core/services/gressoClient';
import { onNativeEvent } from '@/platform/nativeEvents';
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
  pick: () => Promise<PickedFile>;
  /** Locale keys of the app's, spelt as they are. */
  nothingChosen: string;
  logContext: string;
}

const storage = {
  isPermitted: ExternalStoragePermissionCheck,
  askPermission: RequestExternalStoragePermission,
  logContext: 'KYC Image Selection',
};
export const camera: Way = {
  method: UPLOAD_METHODS.camera,
  isPermitted: CameraPermissionCheck,
  askPermission: RequestCameraPermission,
  pick: photographCard,
  nothingChosen: 'Golbal.Text.CameraCaptureError',
  logContext: 'KYC Image Capture',
};
export const gallery: Way = {
  ...storage,
  method: UPLOAD_METHODS.gallery,
  pick: chooseDocumentPhoto,
  nothingChosen: 'Golbal.Text.ImageSelectError',
};
export const files: Way = {
  ...storage,
  method: UPLOAD_METHODS.file,
  pick: chooseDocumentFile,
  nothingChosen: 'Golbal.Text.FileSelectError',
};

/** A phone that is short of memory may end the app's window while the camera is open. */
async function photographCard(): Promise<PickedFile> {
  const stopListening = onNativeEvent(ACTIVITY_DESTROYED_EVENT, () => {
    gressoClient.mainActivityDestroyed();
    analyticManager.MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.PanUploadCrash);
  });
  try {
    return await photographDocument();
  } finally {
    stopListening();
  }
}
