import { faceOf } from '@/foundation/ui/faces';
import { fallbackFonts } from '@/platform/browser/fallbackFonts';
import { familyOf } from './families';

export type { FontWeight } from '@/foundation/ui/faces';

// Until a face has come, the stand-in of public/index.html shows.
export const getFont = (weight?: string): string =>
  `${familyOf(weight)}, Barlow-StandIn, ${fallbackFonts}`;

export const fontFace = (weight?: string) => ({
  fontFamily: getFont(weight),
  fontWeight: faceOf(weight).fontWeight,
});
