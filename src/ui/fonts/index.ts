import { faceOf } from './families';

export type { FontWeight } from './families';

// The six faces are packed into the Android app under their family names (see app.json).
export const getFont = (weight?: string): string => faceOf(weight).fontFamily;

export const fontFace = faceOf;

export const loadTypeface = (): void => {};
