import type { ColorValue, ViewProps } from 'react-native';

/** A place on the view, in fractions of its width and height. */
export interface GradientPoint {
  x: number;
  y: number;
}

export interface GradientProps extends ViewProps {
  colors: readonly ColorValue[];
  /** Where each colour stands between start and end, from 0 to 1; evenly spread when absent. */
  locations?: readonly number[];
  /** The middle of the upper edge when absent. */
  start?: GradientPoint;
  /** The middle of the lower edge when absent. */
  end?: GradientPoint;
}
