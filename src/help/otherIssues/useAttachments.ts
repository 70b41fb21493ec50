/*
 * Holds the files attached to a ticket and the state of the sheet that asks where to take them
 * from. Adding opens the sheet, a way chosen there picks one file, and the file joins the list; a
 * failure ends in a toast.
 */
import { useState } from 'react';
import { useFilesInUse } from '@/components/uploadSheet/filesInUse';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { UPLOAD_METHODS } from '@/constants/kyc';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { mayUse, useWayPresses, type Way, whyNothing } from '@/kyc/pictureWays';
import { ResourceControllerClasssHC } from '../texts/ResourceControllerClasssHC';

const MOST_FILES = 4;
/** Cameras name their photos by long numbers, of which the end tells them apart. */
const PHOTO_NAME_LENGTH = 8;
const LOG_CONTEXT = 'HelpCenter OtherIssues';

const tell = (textKey: string) =>
  ToastMessage({ message: ResourceControllerClasssHC.get(textKey) });

/** The pictures and documents that go with a ticket. */
export function useAttachments() {
  const [attachments, setAttachments] = useState<readonly PickedFile[]>([]);
  const [isSourceOpen, setIsSourceOpen] = useState(false);
  useFilesInUse(attachments);

  const choose = async (way: Way) => {
    // A refused permission leaves the sheet open, so the player can choose the other way.
    if (!(await mayUse(way))) return;
    setIsSourceOpen(false);
    try {
      const file = await way.pick();
      // Whatever a file is called is the player's own matter.
      Logger.write('A file was attached', LOG_CONTEXT, { type: file.type, size: file.size });
      const isPhoto = way.method === UPLOAD_METHODS.gallery;
      const name = isPhoto ? file.name.slice(-PHOTO_NAME_LENGTH) : file.name;
      // Built from the list as it is at that moment, since picking takes time and the captured
      // list may be out of date.
      setAttachments((held) => [...held, { ...file, name }]);
    } catch (failure) {
      Logger.write('File Manager launch failed', LOG_CONTEXT, failure);
      tell(whyNothing(way, failure));
    }
  };
  const { onChooseGalleryPress, onChooseFilePress } = useWayPresses(choose);
  return {
    attachments,
    // The limit is checked before the sheet opens: with 3 files held it opens, with 4 the toast
    // appears.
    add: () => {
      if (attachments.length < MOST_FILES) setIsSourceOpen(true);
      else tell('Global.Text.MaxLimitError');
    },
    // Matches by identity, so two files with the same name are told apart.
    remove: (file: PickedFile) => setAttachments((held) => held.filter((each) => each !== file)),
    source: {
      isVisible: isSourceOpen,
      handleClose: () => setIsSourceOpen(false),
      onChooseGalleryPress,
      onChooseFilePress,
    },
  };
}
