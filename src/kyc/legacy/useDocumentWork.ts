import { useState } from 'react';
import { EmptyPhotoError, type PickedFile } from '@/components/uploadSheet/pickedFile';
import { FILE_TYPES } from '@/constants/common';
import type { KYC_TYPE } from '@/constants/kyc';
import { MAX_KYC_DOC_UPLOAD_SIZE } from '@/constants/limits';
import { KYC_STATUS } from '@/constants/serverCodes';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getUserKYC } from '../kycApi';
import { refusalOf } from '../refusalOf';
import { uploadDocument } from '../uploadDocument';

/** Why there is no picture to submit. */
export const pictureErrors = {
  none: 'KYC.Text.DefaultUploadImageError',
  empty: 'KYC.Text.UploadImagePicsArtError',
  tooLarge: 'KYC.Text.UploadImageSizeError',
  notSent: 'KYC.Text.UploadImageNetworkError',
  outdated: 'KYC.Text.UploadImageAgainError',
} as const;

interface Work {
  /** How far the player has come in this visit; until they begin, the record speaks. */
  stage?: 'replacing' | 'uploaded' | 'submitted';
  pictureError?: keyof typeof pictureErrors;
  /** The address of the picture that was sent; a PDF has none. */
  picture?: string;
}

const { pending, inProcess, rejected } = KYC_STATUS;

function statusOf({ stage }: Work, recorded: number): number {
  if (!stage) return recorded;
  return stage === 'submitted' ? inProcess : pending;
}

export type DocumentWork = ReturnType<typeof useDocumentWork>;

/** What becomes of one document: its picture, its submission, and another try. */
export function useDocumentWork(
  docType: typeof KYC_TYPE.PAN | typeof KYC_TYPE.BANK,
  recorded: number,
) {
  const dispatch = useAppDispatch();
  const [work, setWork] = useState<Work>({});
  const status = statusOf(work, recorded);
  const isOpen = status === pending || status === rejected;
  const pictureError = work.pictureError ?? (status === rejected ? 'outdated' : undefined);
  const objectTo = (error: keyof typeof pictureErrors) =>
    setWork((before) => ({ ...before, pictureError: error }));

  const upload = async (file: PickedFile) => {
    if (file.size > MAX_KYC_DOC_UPLOAD_SIZE) return objectTo('tooLarge');
    const message = ResourceController.get('KYC.Text.UploadingImage');
    try {
      await underLoader(() => uploadDocument(docType, file), message);
      const picture = file.type === FILE_TYPES.pdf ? undefined : file.uri;
      setWork({ stage: 'uploaded', picture });
    } catch (errors) {
      const { code, message: reason } = refusalOf(errors);
      Logger.write('A document was not uploaded', docType, { code, message: reason });
      objectTo('notSent');
    }
  };
  const submit = useOneAtATime(async (send: () => Promise<unknown>, loaderKey: string) => {
    try {
      await underLoader(send, ResourceController.get(loaderKey));
    } catch (errors) {
      const { message } = refusalOf(errors);
      if (message) ToastMessage({ message });
      return;
    }
    setWork(({ picture }) => ({ stage: 'submitted', picture }));
    try {
      await dispatch(getUserKYC());
      setWork(({ picture }) => ({ picture }));
    } catch (errors) {
      // What was sent is being checked, whatever the old record says.
      Logger.write('The KYC record did not load', refusalOf(errors).code);
    }
  });
  return {
    docType,
    status,
    /** The details can still be changed. */
    isOpen,
    hasPicture: work.stage === 'uploaded' || !isOpen,
    isReady: work.stage === 'uploaded',
    picture: work.picture,
    pictureError,
    submit: (send: () => Promise<unknown>, loaderKey: string) => void submit(send, loaderKey),
    removePicture: () => setWork({ stage: 'replacing', pictureError: 'none' }),
    edit: () => setWork({ stage: 'replacing', pictureError: 'outdated' }),
    takePicture: async (pick: () => Promise<PickedFile>) => {
      try {
        await upload(await pick());
      } catch (error) {
        Logger.write('No picture of a document', docType, error);
        objectTo(error instanceof EmptyPhotoError ? 'empty' : 'none');
      }
    },
  };
}
