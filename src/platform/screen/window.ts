import { Dimensions, PixelRatio, useWindowDimensions } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

export const windowSize = (): Size => Dimensions.get('window');
export const useWindowSize = (): Size => useWindowDimensions();
export const pixelRound = (length: number): number => PixelRatio.roundToNearestPixel(length);

export function onWindowChange(listener: (size: Size) => void): () => void {
  const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
  return () => subscription.remove();
}
