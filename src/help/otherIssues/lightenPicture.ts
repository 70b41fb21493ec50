import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { FILE_TYPES } from '@/constants/common';
import { Logger } from '@/core/logger';
import { resizeImage } from '@/platform/pictures';

/** In bytes. Screenshots stay below it, and go out as they are. */
const HEAVY = 1_000_000;
const LONGEST_SIDE = 2000;
const PNG = 'image/png';

/** A camera's photo would be on its way for minutes in a weak network, and support takes no large files. */
export async function lightenPicture(file: PickedFile): Promise<PickedFile> {
  if (file.size < HEAVY || file.type === FILE_TYPES.pdf) return file;
  const isPng = file.type === PNG;
  try {
    const uri = await resizeImage({
      uri: file.uri,
      maxWidth: LONGEST_SIDE,
      maxHeight: LONGEST_SIDE,
      format: isPng ? 'png' : 'jpeg',
      quality: 0.8,
    });
    return { ...file, uri, type: isPng ? PNG : 'image/jpeg' };
  } catch (failure) {
    Logger.write('A picture stays as it is', failure);
    return file;
  }
}
