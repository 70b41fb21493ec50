import type { PageTypeface } from '@/platform/htmlView/types';
import { faceOf, faceRule } from './families';

export type { FontWeight } from './families';

// The six faces are packed into the Android app under their family names (see app.json).
export const getFont = (weight?: string): string => faceOf(weight).fontFamily;

export const fontFace = faceOf;

export const loadTypeface = (): void => {};

/** Web views see no packed family, only the files that app.json lays beside them. */
export const pageTypeface: PageTypeface = {
  family: 'Barlow, sans-serif',
  rules: [
    faceRule('Barlow', '400', 'fonts/Barlow_400Regular.ttf'),
    faceRule('Barlow', '700', 'fonts/Barlow_700Bold.ttf'),
  ].join('\n'),
};
