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

const longestChangeMs = 1000;

/** Done after the window's next change, or when none comes for long. */
export function nextWindowChange(): Promise<void> {
  return new Promise((resolve) => {
    const settle = () => {
      stopListening();
      clearTimeout(timer);
      resolve();
    };
    const stopListening = onWindowChange(settle);
    const timer = setTimeout(settle, longestChangeMs);
  });
}
