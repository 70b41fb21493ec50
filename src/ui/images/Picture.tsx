import { Image } from 'react-native';
import type { PictureProps } from './pictureProps';

/** A packaged picture, whole within its measures. */
export const Picture = ({ source, label, width, height }: PictureProps) => (
  <Image
    accessibilityLabel={label}
    source={source}
    style={{ width, height }}
    resizeMode="contain"
  />
);
