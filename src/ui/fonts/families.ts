/**
 * Each face is a family of its own. Its weight is named too: a sign that Barlow lacks, such as the
 * rupee's, then comes from the system's typeface in the same weight.
 */
const FACES = {
  bold: { fontFamily: 'Barlow-Bold', fontWeight: '700' },
  'bold-italic': { fontFamily: 'Barlow-BoldItalic', fontWeight: '700' },
  'semi-bold': { fontFamily: 'Barlow-SemiBold', fontWeight: '600' },
  'semi-bold-italic': { fontFamily: 'Barlow-SemiBoldItalic', fontWeight: '600' },
  italic: { fontFamily: 'Barlow-Italic', fontWeight: '400' },
  regular: { fontFamily: 'Barlow-Regular', fontWeight: '400' },
} as const;

export type FontWeight = keyof typeof FACES;
export type FontFamily = (typeof FACES)[FontWeight]['fontFamily'];

export const faceOf = (weight?: string) =>
  weight !== undefined && Object.hasOwn(FACES, weight)
    ? FACES[weight as FontWeight]
    : FACES['semi-bold'];

/** How a page finds a face in its file. */
export const faceRule = (family: string, weight: string, file: string): string =>
  `@font-face { font-family: ${family}; font-weight: ${weight}; src: url('${file}'); font-display: swap; }`;
