import type { SyntheticEvent } from 'react';
import type { PictureProps } from './pictureProps';

/** Without a connection a picture may not come; its place then stays empty. */
function hide({ currentTarget }: SyntheticEvent<HTMLImageElement>) {
  currentTarget.style.visibility = 'hidden';
}

/** A browser draws it by itself: `Image` would draw three times until the picture shows. */
export const Picture = ({ source, label = '', width, height }: PictureProps) => (
  <img
    key={String(source)}
    alt={label}
    draggable={false}
    src={String(source)}
    style={{ width, height, objectFit: 'contain' }}
    onError={hide}
  />
);
