import type { ImageSourcePropType } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  /** What a screen reader says; without one the picture is only decoration. */
  label?: string;
  width: number | `${number}%`;
  height: number;
}
