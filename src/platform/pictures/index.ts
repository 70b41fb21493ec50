import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ResizeOrder, widthWithin } from './resizeOrder';

/** Gives the address of the smaller copy. */
export async function resizeImage(order: ResizeOrder): Promise<string> {
  const original = ImageManipulator.manipulate(order.uri);
  const picture = await original.renderAsync();
  const shrinking = ImageManipulator.manipulate(picture);
  shrinking.resize({ width: widthWithin(picture, order) });
  const smaller = await shrinking.renderAsync();
  const saved = await smaller.saveAsync({
    format: SaveFormat[order.format === 'png' ? 'PNG' : 'JPEG'],
    compress: order.quality,
  });
  // A photo takes some 50 MB, which would stay until the script tidies up.
  for (const held of [original, picture, shrinking, smaller]) held.release();
  return saved.uri;
}
