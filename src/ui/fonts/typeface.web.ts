import { fallbackFonts } from '@/platform/browser/fallbackFonts';
import type { PageTypeface } from '@/platform/htmlView/types';
import { type FontFamily, faceRule } from './families';

const FILES: Record<FontFamily, string> = {
  'Barlow-Bold': require('@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf'),
  'Barlow-BoldItalic': require('@expo-google-fonts/barlow/700Bold_Italic/Barlow_700Bold_Italic.ttf'),
  'Barlow-SemiBold': require('@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf'),
  'Barlow-SemiBoldItalic': require('@expo-google-fonts/barlow/600SemiBold_Italic/Barlow_600SemiBold_Italic.ttf'),
  'Barlow-Italic': require('@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf'),
  'Barlow-Regular': require('@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf'),
};

/** For the letters that a computer's Linux may lack. A browser fetches a file once its letters show. */
const INDIAN_FILES = {
  'U+900-97F': require('@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf'),
  'U+B80-BFF': require('@expo-google-fonts/noto-sans-tamil/400Regular/NotoSansTamil_400Regular.ttf'),
  'U+C00-C7F': require('@expo-google-fonts/noto-sans-telugu/400Regular/NotoSansTelugu_400Regular.ttf'),
  'U+C80-CFF': require('@expo-google-fonts/noto-sans-kannada/400Regular/NotoSansKannada_400Regular.ttf'),
  'U+D00-D7F': require('@expo-google-fonts/noto-sans-malayalam/400Regular/NotoSansMalayalam_400Regular.ttf'),
};
// Android calls itself Linux, too, but has them.
const indianRules = /X11/.test(navigator.userAgent)
  ? Object.entries(INDIAN_FILES).map(
      ([letters, file]) =>
        `@font-face { font-family: Indian; src: url('${file}'); unicode-range: ${letters}; font-display: swap; }`,
    )
  : [];

/** Lets a drawing that is due pass first: a face on its way costs the browser a search for another. */
export function loadTypeface(): void {
  const style = document.createElement('style');
  style.textContent = Object.entries(FILES)
    .map(([family, file]) => faceRule(family, '100 900', file))
    .concat(indianRules)
    .join('\n');
  requestAnimationFrame(() => setTimeout(() => document.head.append(style)));
}

export const pageTypeface: PageTypeface = {
  family: `Barlow, ${fallbackFonts}`,
  rules: [
    faceRule('Barlow', '400', FILES['Barlow-Regular']),
    faceRule('Barlow', '700', FILES['Barlow-Bold']),
    ...indianRules,
  ].join('\n'),
};
