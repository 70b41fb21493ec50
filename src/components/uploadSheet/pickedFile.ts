import { FILE_TYPES } from '@/constants/common';
import { pickDocument } from '@/platform/filePicker';
import { pickPhoto, takePhoto } from '@/platform/imagePicker';

/** A document that the player has chosen, on its way to an upload. */
export interface PickedFile {
  name: string;
  type: string | null;
  uri: string;
  /** In bytes; 0 when unknown. */
  size: number;
  /** Width by height; unknown for a file. */
  aspectRatio?: number;
}

type Picture = NonNullable<Awaited<ReturnType<typeof takePhoto>>>;

const toPickedFile = ({ name, type, uri, size, width, height }: Picture): PickedFile => ({
  name,
  type,
  uri,
  size,
  aspectRatio: (width || 1) / (height || 1),
});

const nothingChosen = () => new Error('Nothing was chosen');

/** Some camera apps hand over a file without a picture. */
export class EmptyPhotoError extends Error {}

// Each rejects when the player chooses nothing.

export async function photographDocument(): Promise<PickedFile> {
  const photo = await takePhoto();
  if (!photo) throw nothingChosen();
  if (!photo.size) throw new EmptyPhotoError('The photo is empty');
  return { ...toPickedFile(photo), type: photo.type ?? '' };
}

export async function chooseDocumentPhoto(): Promise<PickedFile> {
  const photo = await pickPhoto();
  if (!photo) throw nothingChosen();
  return toPickedFile(photo);
}

export async function chooseDocumentFile(): Promise<PickedFile> {
  const file = await pickDocument([FILE_TYPES.pdf, 'image/*']);
  if (!file) throw nothingChosen();
  return { ...file, type: file.type ?? '' };
}
