import { type FaceName, faceOf } from '@/foundation/ui/faces';

/** Each face is a family of its own. */
export type FontFamily = `Barlow-${FaceName}`;

export const familyOf = (weight?: string): FontFamily => `Barlow-${faceOf(weight).name}`;

/** How a page finds a face in its file. */
export const faceRule = (family: string, weight: string, file: string): string =>
  `@font-face { font-family: ${family}; font-weight: ${weight}; src: url('${file}'); font-display: swap; }`;
