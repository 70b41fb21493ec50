import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { CaptureOptions } from './types';

/** Draws a view into a picture file and gives its address. */
export async function captureView(
  view: RefObject<View | null>,
  { format = 'png', quality = 1 }: CaptureOptions = {},
): Promise<string> {
  // Large, and needed only to share a picture.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format, quality, result: 'data-uri' });
}

/** The address is the picture itself, so there is nothing to clear away. */
export const releaseCapture = (_uri: string): void => {};
