import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef, releaseCapture as release } from 'react-native-view-shot';
import type { CaptureOptions } from './types';

/** Draws a view into a picture file and gives its address. */
export const captureView = (
  view: RefObject<View | null>,
  { format = 'png', quality = 1 }: CaptureOptions = {},
): Promise<string> => captureRef(view, { format, quality });

export const releaseCapture = (uri: string): void => release(uri);
