/*
 * Follows one document from picked file to submitted record. A file reaches upload either through
 * takePicture or as a photo recovered by useLostPhoto; once it is uploaded, submit sends the
 * details and then reloads the KYC record. Local progress lives in one state object whose stage
 * overrides the recorded status, and that override is dropped after the record has loaded, so the
 * server's word counts again.
 */
import { useState } from 'react';
import { forgetFile, useFilesInUse } from '@/components/uploadSheet/filesInUse';
import {
  EmptyPhotoError,
  type PickedFile,
  UnusableFileError,
} from '@/components/uploadSheet/pickedFile';
import { useLostPhoto } from '@/components/uploadSheet/useLostPhoto';
import { FILE_TYPES } from '@/constants/common';
import type { KYC_TYPE } from '@/constants/kyc';
import { KYC_STATUS } from '@/constants/serverCodes';
import { Logger } from '@/core/logger';
import type { Settled } from '@/foundation/http/settle';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import { reasonOf, tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getUserKYC } from '../kycApi';
import { refusalOf } from '../refusalOf';
import { uploadDocument } from '../uploadDocument';

/** Why there is no picture to submit. */
const pictureErrors = {
  none: 'KYC.Text.DefaultUploadImageError',
  empty: 'KYC.Text.UploadImagePicsArtError',
  tooLarge: 'KYC.Text.UploadImageSizeError',
  unreadable: 'Global.Text.UnreadableFile',
  outdated: 'KYC.Text.UploadImageAgainError',
} as const;

const textOf = (error: keyof typeof pictureErrors) => ResourceController.get(pictureErrors[error]);

/**
 * An UnusableFileError names its own key of pictureErrors; whatever else the pick throws, apart
 * from an EmptyPhotoError, falls back to 'none'.
 */
function whyNoPicture(failure: unknown): keyof typeof pictureErrors {
  if (failure instanceof UnusableFileError) return failure.objection;
  return failure instanceof EmptyPhotoError ? 'empty' : 'none';
}

interface Work {
  /** How far the player has come in this visit; until they begin, the record speaks. */
  stage?: 'replacing' | 'uploaded' | 'submitted';
  /** As the player reads it. */
  pictureError?: string;
  /** What was sent. */
  file?: PickedFile;
}

const { pending, inProcess, rejected } = KYC_STATUS;

/**
 * A player who replaces the picture of a rejected document has the stage 'replacing', so the
 * status reads pending although the record still says rejected.
 */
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
  const { file: sent } = work;
  useFilesInUse([sent]);
  const status = statusOf(work, recorded);
  const isOpen = status === pending || status === rejected;
  const pictureError = work.pictureError ?? (status === rejected ? textOf('outdated') : undefined);
  // Stage and file stay as they were, so if a second picture fails to upload, the first remains
  // ready to submit with the error beside it.
  const objectTo = (pictureError: string) => setWork((before) => ({ ...before, pictureError }));

  const upload = async (file: PickedFile) => {
    const message = ResourceController.get('KYC.Text.UploadingImage');
    try {
      await underLoader(() => uploadDocument(docType, file), message);
      // Replaces the whole state, which also clears an earlier picture error.
      setWork({ stage: 'uploaded', file });
    } catch (errors) {
      void forgetFile(file);
      Logger.write('A document was not uploaded', docType, refusalOf(errors).code);
      objectTo(reasonOf(errors));
    }
  };
  useLostPhoto(docType, (photo) => void upload(photo));
  const submit = useOneAtATime(async (send: () => Promise<Settled>, loaderKey: string) => {
    const outcome = await underLoader(send, ResourceController.get(loaderKey));
    // Leaves the state alone, so the picture is still there for another try.
    if (outcome.is !== 'done') return tellUnsettled(outcome);
    setWork(({ file }) => ({ stage: 'submitted', file }));
    try {
      await dispatch(getUserKYC());
      // The stage may go only now: dropped before the reload, the old status would show through
      // and open the document again.
      setWork(({ file }) => ({ file }));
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
    /** The address of the picture; a PDF has none. */
    picture: sent?.type === FILE_TYPES.pdf ? undefined : sent?.uri,
    pictureError,
    submit: (send: () => Promise<Settled>, loaderKey: string) => void submit(send, loaderKey),
    // Drops the file too, so hasPicture and isReady turn false.
    removePicture: () => setWork({ stage: 'replacing', pictureError: textOf('none') }),
    edit: () => setWork({ stage: 'replacing', pictureError: textOf('outdated') }),
    takePicture: async (pick: (step: string) => Promise<PickedFile>) => {
      try {
        // upload handles its own failures, so the catch below is for a pick that brought no file.
        await upload(await pick(docType));
      } catch (error) {
        Logger.write('No picture of a document', docType, error);
        objectTo(textOf(whyNoPicture(error)));
      }
    },
  };
}
