import { useCallback } from 'react';
import { FONT_SCALE_PROPERTIES } from '@/constants/visual';
import { useAnswer } from './useAnswer';
import { getWebViewFontSize } from './webViewFontSize';

/** In pixels, for the pages that servers send. */
export function useGetWebViewFontSize(
  startingSize: number = FONT_SCALE_PROPERTIES.webViewDefaultFontSize,
): [number] {
  return [useAnswer(useCallback(() => getWebViewFontSize(), [])) ?? startingSize];
}
