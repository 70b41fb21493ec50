import type { PictureProps } from './pictureProps';

/** A browser draws it by itself: `Image` would draw three times until the picture shows. */
export const Picture = ({ source, label = '', width, height }: PictureProps) => (
  <img
    alt={label}
    draggable={false}
    src={String(source)}
    style={{ width, height, objectFit: 'contain' }}
  />
);
