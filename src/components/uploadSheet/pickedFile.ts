import { FILE_TYPES } from '@/constants/common';
import { MAX_KYC_DOC_UPLOAD_SIZE } from '@/constants/limits';
import { UserInfo } from '@/core/identity/UserInfo';
import { pickDocument } from '@/platform/filePicker';
import { mimeTypeOf } from '@/platform/files/mimeType';
import { lostPhoto, pickPhoto, takePhoto } from '@/platform/imagePicker';
import { resizeImage } from '@/platform/pictures';
import { storage } from '@/platform/storage';
import { noop } from '@/utils/callbacks';
import { forgetFile } from './filesInUse';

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
  aspectRatio: width / height || undefined,
});

/** What the server cannot take, as locale keys. */
export const fileObjections = {
  tooLarge: 'KYC.Text.UploadDocumentSizeError',
  unreadable: 'Global.Text.UnreadableFile',
} as const;

export class UnusableFileError extends Error {
  constructor(readonly objection: keyof typeof fileObjections) {
    super(`The file is ${objection}`);
  }
}

/** In pixels. Whatever stands on a document can still be read. */
const LONGEST_SIDE = 2000;

/**
 * Makes a light JPG of every picture. Its name and type prove little: only what the phone can draw is
 * sure to be one.
 */
async function lighten(file: PickedFile): Promise<PickedFile> {
  const type = file.type || mimeTypeOf(file.name);
  if (type === FILE_TYPES.pdf) {
    if (file.size > MAX_KYC_DOC_UPLOAD_SIZE) throw new UnusableFileError('tooLarge');
    return { ...file, type };
  }
  const order = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE, quality: 0.9 };
  const uri = await resizeImage({ ...order, uri: file.uri, format: 'jpeg' }).catch(() => {
    throw new UnusableFileError('unreadable');
  });
  const name = `${file.name.replace(/\.\w+$/, '')}.jpg`;
  return { ...file, uri, name, type: 'image/jpeg', size: 0 };
}

/** Of a document, only the file that goes out stays on the phone. */
async function makeUsable(file: PickedFile): Promise<PickedFile> {
  let usable: PickedFile | undefined;
  try {
    usable = await lighten(file);
    return usable;
  } finally {
    if (usable?.uri !== file.uri) void forgetFile(file);
  }
}

const nothingChosen = () => new Error('Nothing was chosen');

/** Some camera apps hand over a file without a picture. */
export class EmptyPhotoError extends Error {}

function toDocument(photo: Picture | null): Promise<PickedFile> {
  if (!photo) throw nothingChosen();
  if (!photo.size) throw new EmptyPhotoError('The photo is empty');
  return makeUsable(toPickedFile(photo));
}

/** Tells whose camera is open, for which step, and since when. */
const cameraKey = 'velquaron-camera';

const whoAsks = () => UserInfo.getInstance().getUserId();

// Each rejects when the player chooses nothing, or nothing that the server can take.

/** A phone that is short of memory may end the app meanwhile; then the step finds its photo later. */
export async function photographDocument(step = ''): Promise<PickedFile> {
  // biome-ignore lint/plugin: the phone dates its photos by its own clock.
  const camera = { userId: whoAsks(), step, openedAt: Date.now() };
  storage.setItem(cameraKey, JSON.stringify(camera)).catch(noop);
  try {
    return await toDocument(await takePhoto());
  } finally {
    storage.removeItem(cameraKey).catch(noop);
  }
}

/** The photo that was taken for this step while the system ended the app. */
export async function findLostPhoto(step: string): Promise<PickedFile | undefined> {
  const camera = JSON.parse((await storage.getItem(cameraKey)) ?? '{}');
  if (camera.userId !== whoAsks() || camera.step !== step) return undefined;
  await storage.removeItem(cameraKey);
  const photo = await lostPhoto(camera.openedAt);
  return photo ? toDocument(photo) : undefined;
}

export async function chooseDocumentPhoto(): Promise<PickedFile> {
  const photo = await pickPhoto();
  if (!photo) throw nothingChosen();
  return makeUsable(toPickedFile(photo));
}

export async function chooseDocumentFile(): Promise<PickedFile> {
  const file = await pickDocument([FILE_TYPES.pdf, 'image/*']);
  if (!file) throw nothingChosen();
  return makeUsable(file);
}
