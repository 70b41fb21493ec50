import {
  getPendingResultAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

interface PickedImage {
  uri: string;
  name: string;
  type: string | null;
  /** In bytes; 0 when unknown. */
  size: number;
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

/** The photo that was taken while the system ended the app, if there is one. It is given once. */
export async function lostPhoto(): Promise<PickedImage | null> {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? toPicture(result) : null;
}

/** Null when the player picks nothing. */
export const pickPhoto = async (): Promise<PickedImage | null> =>
  toPicture(await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 }));
