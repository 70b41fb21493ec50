import { faceOf } from '@/foundation/ui/faces';
import { familyOf } from './families';

export type { FontWeight } from '@/foundation/ui/faces';

// The six faces are packed into the Android app under their family names (see app.json).
export const getFont = (weight?: string): string => familyOf(weight);

export const fontFace = (weight?: string) => ({
  fontFamily: getFont(weight),
  fontWeight: faceOf(weight).fontWeight,
});
