import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { FILE_TYPES } from '@/constants/common';
import { Logger } from '@/core/logger';
import { addFileToForm, deleteFile } from '@/platform/files';
import { resizeImage } from '@/platform/pictures';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { type DocumentType, uploadKYCImage } from './kycApi';

/** Gives the address of a copy that is light enough for a weak network. */
const compressImage = (uri: string): Promise<string> =>
  resizeImage({ uri, maxWidth: 1000, maxHeight: 750, format: 'jpeg', quality: 1 });

async function prepare({ uri, type }: PickedFile): Promise<string> {
  if (type === FILE_TYPES.pdf) return uri;
  try {
    return await compressImage(uri);
  } catch (error) {
    Logger.write('A picture goes out as it is', 'KYC Image selection', error);
    return uri;
  }
}

/** Sends the picture of a document. No copy of it stays behind. */
export async function uploadDocument(docType: DocumentType, file: PickedFile): Promise<void> {
  const uri = await prepare(file);
  try {
    const form = new FormData();
    await addFileToForm(form, 'file', { uri, name: file.name, type: file.type });
    await store.dispatch(uploadKYCImage(docType, form));
  } finally {
    if (uri !== file.uri) deleteFile(uri).catch(noop);
  }
}
