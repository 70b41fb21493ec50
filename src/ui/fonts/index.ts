import { faceOf } from '@/foundation/ui/faces';
import type { PageTypeface } from '@/platform/htmlView/types';
import { faceRule, familyOf } from './families';

export type { FontWeight } from '@/foundation/ui/faces';

// The six faces are packed into the Android app under their family names (see app.json).
export const getFont = (weight?: string): string => familyOf(weight);

export const fontFace = (weight?: string) => ({
  fontFamily: getFont(weight),
  fontWeight: faceOf(weight).fontWeight,
});

export const loadTypeface = (): void => {};

/** Web views see no packed family, only the files that app.json lays beside them. */
export const pageTypeface: PageTypeface = {
  family: 'Barlow, sans-serif',
  rules: [
    faceRule('Barlow', '400', 'fonts/Barlow_400Regular.ttf'),
    faceRule('Barlow', '700', 'fonts/Barlow_700Bold.ttf'),
  ].join('\n'),
};
