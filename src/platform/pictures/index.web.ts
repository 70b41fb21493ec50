import { element } from '../browser/element';
import { type ResizeOrder, widthWithin } from './resizeOrder';

/** Gives the address of the smaller copy. */
export async function resizeImage(order: ResizeOrder): Promise<string> {
  const picture = await createImageBitmap(await (await fetch(order.uri)).blob());
  const width = widthWithin(picture, order);
  const height = Math.round((width * picture.height) / picture.width);
  const canvas = element('canvas', { width, height });
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height);
  picture.close();
  const smaller = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, `image/${order.format}`, order.quality),
  );
  if (!smaller) throw new Error('The browser cannot write this picture');
  return URL.createObjectURL(smaller);
}
