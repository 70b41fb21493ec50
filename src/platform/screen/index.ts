import { Dimensions } from 'react-native';
import type { Size } from './window';

export { afterNextFrame } from './afterNextFrame';
export { footHeight, reserveFoot, useFootHeight } from './foot';
export { turnPhone as lockOrientation } from './turn';
export { onWindowChange, pixelRound, type Size, useWindowSize, windowSize } from './window';

export const screenSize = (): Size => Dimensions.get('screen');
