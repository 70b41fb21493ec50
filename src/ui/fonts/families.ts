const FAMILIES = {
  bold: 'Barlow-Bold',
  'bold-italic': 'Barlow-BoldItalic',
  'semi-bold': 'Barlow-SemiBold',
  'semi-bold-italic': 'Barlow-SemiBoldItalic',
  italic: 'Barlow-Italic',
  regular: 'Barlow-Regular',
} as const;

export type FontWeight = keyof typeof FAMILIES;
export type FontFamily = (typeof FAMILIES)[FontWeight];

export function familyOf(weight?: string): FontFamily {
  return weight !== undefined && Object.hasOwn(FAMILIES, weight)
    ? FAMILIES[weight as FontWeight]
    : FAMILIES['semi-bold'];
}
