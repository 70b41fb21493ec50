import { type FontFamily, familyOf } from './families';

export type { FontWeight } from './families';

const FILES: Record<FontFamily, string> = {
  'Barlow-Bold': require('@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf'),
  'Barlow-BoldItalic': require('@expo-google-fonts/barlow/700Bold_Italic/Barlow_700Bold_Italic.ttf'),
  'Barlow-SemiBold': require('@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf'),
  'Barlow-SemiBoldItalic': require('@expo-google-fonts/barlow/600SemiBold_Italic/Barlow_600SemiBold_Italic.ttf'),
  'Barlow-Italic': require('@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf'),
  'Barlow-Regular': require('@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf'),
};

// A text shows at once in a typeface that every system has, stretched to Barlow's measures, so that
// nothing moves when the real one arrives. The browser fetches a face when a text first needs it.
const STAND_IN = 'Barlow-StandIn';
const faces = [
  `@font-face { font-family: ${STAND_IN}; src: local('Roboto'), local('Arial'), local('Liberation Sans'); ascent-override: 100%; descent-override: 20%; line-gap-override: 0%; size-adjust: 95%; }`,
  ...Object.entries(FILES).map(
    ([family, file]) =>
      `@font-face { font-family: ${family}; src: url('${file}'); font-display: swap; }`,
  ),
];

const style = document.createElement('style');
style.textContent = faces.join('\n');
document.head.append(style);

export const getFont = (weight?: string) => `${familyOf(weight)}, ${STAND_IN}, sans-serif`;
