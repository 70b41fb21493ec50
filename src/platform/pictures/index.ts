import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ResizeOrder, widthWithin } from './resizeOrder';

/** Gives the address of the smaller copy. */
export async function resizeImage(order: ResizeOrder): Promise<string> {
  const picture = await ImageManipulator.manipulate(order.uri).renderAsync();
  const smaller = await ImageManipulator.manipulate(picture)
    .resize({ width: widthWithin(picture, order) })
    .renderAsync();
  const saved = await smaller.saveAsync({
    format: SaveFormat[order.format === 'png' ? 'PNG' : 'JPEG'],
    compress: order.quality,
  });
  return saved.uri;
}
