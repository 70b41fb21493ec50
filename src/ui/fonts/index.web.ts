import { faceOf } from '@/foundation/ui/faces';
import { fallbackFonts } from '@/platform/browser/fallbackFonts';
import type { PageTypeface } from '@/platform/htmlView/types';
import { type FontFamily, faceRule, familyOf } from './families';

export type { FontWeight } from '@/foundation/ui/faces';

const FILES: Record<FontFamily, string> = {
  'Barlow-Bold': require('@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf'),
  'Barlow-BoldItalic': require('@expo-google-fonts/barlow/700Bold_Italic/Barlow_700Bold_Italic.ttf'),
  'Barlow-SemiBold': require('@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf'),
  'Barlow-SemiBoldItalic': require('@expo-google-fonts/barlow/600SemiBold_Italic/Barlow_600SemiBold_Italic.ttf'),
  'Barlow-Italic': require('@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf'),
  'Barlow-Regular': require('@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf'),
};

/** Lets a drawing that is due pass first: a face on its way costs the browser a search for another. */
export function loadTypeface(): void {
  const style = document.createElement('style');
  style.textContent = Object.entries(FILES)
    .map(([family, file]) => faceRule(family, '100 900', file))
    .join('\n');
  requestAnimationFrame(() => setTimeout(() => document.head.append(style)));
}

// Until a face has come, the stand-in of public/index.html shows.
export const getFont = (weight?: string): string =>
  `${familyOf(weight)}, Barlow-StandIn, ${fallbackFonts}`;

export const fontFace = (weight?: string) => ({
  fontFamily: getFont(weight),
  fontWeight: faceOf(weight).fontWeight,
});

export const pageTypeface: PageTypeface = {
  family: `Barlow, ${fallbackFonts}`,
  rules: [
    faceRule('Barlow', '400', FILES['Barlow-Regular']),
    faceRule('Barlow', '700', FILES['Barlow-Bold']),
  ].join('\n'),
};
