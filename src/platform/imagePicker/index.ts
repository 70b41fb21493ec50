import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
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

interface ResizeOrder {
  uri: string;
  /** The picture keeps its shape within these bounds. */
  maxWidth: number;
  maxHeight: number;
  format: 'jpeg' | 'png';
  /** From 0 to 1. */
  quality: number;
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

/** Null when the player picks nothing. */
export const pickPhoto = async (): Promise<PickedImage | null> =>
  toPicture(await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 }));

/** Gives the address of the smaller copy. */
export async function resizeImage(order: ResizeOrder): Promise<string> {
  const { uri, maxWidth, maxHeight, format, quality } = order;
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const scale = Math.min(maxWidth / picture.width, maxHeight / picture.height, 1);
  const smaller = await ImageManipulator.manipulate(picture)
    .resize({ width: Math.round(picture.width * scale) })
    .renderAsync();
  const saved = await smaller.saveAsync({
    format: SaveFormat[format === 'png' ? 'PNG' : 'JPEG'],
    compress: quality,
  });
  return saved.uri;
}
