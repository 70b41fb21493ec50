import { useState } from 'react';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { KYC_FUNCTIONS_DEBOUNCE_TIME } from '@/constants/timing';
import { ToastMessage } from '@/core/api/apiCreator';
import { Logger } from '@/core/logger';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { files, gallery, type Way } from '@/kyc/pictureWays';
import { underLoader } from '@/utils/underLoader';
import { ResourceControllerClasssHC } from '../texts/ResourceControllerClasssHC';
import { lightenPicture } from './lightenPicture';

const MOST_FILES = 4;
/** Cameras name their photos by long numbers, of which the end tells them apart. */
const PHOTO_NAME_LENGTH = 8;
const LOG_CONTEXT = 'HelpCenter OtherIssues';

const tell = (textKey: string) =>
  ToastMessage({ message: ResourceControllerClasssHC.get(textKey) });

const pickPhoto = async (): Promise<PickedFile> => {
  const photo = await gallery.pick();
  return { ...photo, name: photo.name.slice(-PHOTO_NAME_LENGTH) };
};

/** The pictures and documents that go with a ticket. */
export function useAttachments() {
  const [attachments, setAttachments] = useState<readonly PickedFile[]>([]);
  const [isSourceOpen, setIsSourceOpen] = useState(false);

  const choose = async ({ isPermitted, askPermission, pick, nothingChosen }: Way) => {
    if (!((await isPermitted()) || (await askPermission()))) return;
    setIsSourceOpen(false);
    try {
      const file = await pick();
      // Whatever a file is called is the player's own matter.
      Logger.write('A file was attached', LOG_CONTEXT, { type: file.type, size: file.size });
      const lighter = await underLoader(() => lightenPicture(file));
      setAttachments((held) => [...held, lighter]);
    } catch (failure) {
      const { name, message } = failure as Error;
      Logger.write('File Manager launch failed', LOG_CONTEXT, { name, message });
      tell(nothingChosen);
    }
  };
  return {
    attachments,
    add: () => {
      if (attachments.length < MOST_FILES) setIsSourceOpen(true);
      else tell('Global.Text.MaxLimitError');
    },
    remove: (file: PickedFile) => setAttachments((held) => held.filter((each) => each !== file)),
    source: {
      isVisible: isSourceOpen,
      handleClose: () => setIsSourceOpen(false),
      onChooseGalleryPress: useFirstOfPresses(
        () => void choose({ ...gallery, pick: pickPhoto }),
        KYC_FUNCTIONS_DEBOUNCE_TIME,
      ),
      onChooseFilePress: useFirstOfPresses(() => void choose(files), KYC_FUNCTIONS_DEBOUNCE_TIME),
    },
  };
}
