/**
 * The faces that a typeface has files for. The weight is for the letters that it lacks, such as Hindi's or
 * the rupee's sign: the system draws them in a typeface of its own.
 */
const FACES = {
  bold: { name: 'Bold', fontWeight: '700' },
  'bold-italic': { name: 'BoldItalic', fontWeight: '700' },
  'semi-bold': { name: 'SemiBold', fontWeight: '600' },
  'semi-bold-italic': { name: 'SemiBoldItalic', fontWeight: '600' },
  italic: { name: 'Italic', fontWeight: '400' },
  regular: { name: 'Regular', fontWeight: '400' },
} as const;

export type FontWeight = keyof typeof FACES;
export type FaceName = (typeof FACES)[FontWeight]['name'];

export const faceOf = (weight?: string): (typeof FACES)[FontWeight] =>
  weight !== undefined && Object.hasOwn(FACES, weight)
    ? FACES[weight as FontWeight]
    : FACES['semi-bold'];
