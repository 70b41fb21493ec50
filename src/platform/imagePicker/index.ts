import {
  getPendingResultAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { newFilesIn } from '../files';

interface PickedImage {
  uri: string;
  name: string;
  type: string | null;
  /** In bytes; 0 when unknown. */
  size: number;
  /** 0 when unknown, as the height. */
  width: number;
  height: number;
}

function toPicture({ assets }: ImagePickerResult): PickedImage | null {
  const [picked] = assets ?? [];
  if (!picked) return null;
  const { uri, fileName, mimeType = null, fileSize = 0, width, height } = picked;
  const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
  return { uri, name, type: mimeType, size: fileSize, width, height };
}

/** Null when the player takes no picture. */
export const takePhoto = async (): Promise<PickedImage | null> =>
  toPicture(await launchCameraAsync({ mediaTypes: 'images', quality: 1 }));

/**
 * The photo that was taken while the system ended the app, if there is one. The library knows of it only when
 * the app's window alone was ended; otherwise its file still lies where the camera left it.
 */
export async function lostPhoto(cameraOpenedAt: number): Promise<PickedImage | null> {
  const result = await getPendingResultAsync();
  if (result && 'assets' in result) return toPicture(result);
  const [photo] = newFilesIn('ImagePicker', cameraOpenedAt);
  return photo ? { ...photo, type: 'image/jpeg', width: 0, height: 0 } : null;
}

/** Null when the player picks nothing. */
export const pickPhoto = async (): Promise<PickedImage | null> =>
  toPicture(await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 }));
