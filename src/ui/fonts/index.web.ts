import { type FontFamily, faceOf } from './families';

export type { FontWeight } from './families';

const FILES: Record<FontFamily, string> = {
  'Barlow-Bold': require('@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf'),
  'Barlow-BoldItalic': require('@expo-google-fonts/barlow/700Bold_Italic/Barlow_700Bold_Italic.ttf'),
  'Barlow-SemiBold': require('@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf'),
  'Barlow-SemiBoldItalic': require('@expo-google-fonts/barlow/600SemiBold_Italic/Barlow_600SemiBold_Italic.ttf'),
  'Barlow-Italic': require('@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf'),
  'Barlow-Regular': require('@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf'),
};

// A text shows at once in a typeface that every system has, narrowed to Barlow's measures, so that
// nothing moves when the real one arrives. The browser fetches a face when a text first needs it.
const STAND_IN = 'Barlow-StandIn';
const standIn = (weight: number, names: string[], width: number) =>
  `@font-face { font-family: ${STAND_IN}; font-weight: ${weight};
    src: ${names.map((name) => `local('${name}')`).join(', ')}; size-adjust: ${100 * width}%;
    ascent-override: ${100 / width}%; descent-override: ${20 / width}%; line-gap-override: 0%; }`;

const style = document.createElement('style');
style.textContent = [
  standIn(400, ['Roboto', 'Arial', 'Liberation Sans'], 0.96),
  standIn(700, ['Roboto Bold', 'Arial Bold', 'Liberation Sans Bold'], 0.92),
  ...Object.entries(FILES).map(
    ([family, file]) =>
      `@font-face { font-family: ${family}; font-weight: 100 900; src: url('${file}'); font-display: swap; }`,
  ),
].join('\n');
document.head.append(style);

export const getFont = (weight?: string): string =>
  `${faceOf(weight).fontFamily}, ${STAND_IN}, sans-serif`;

export const fontFace = (weight?: string) => ({
  fontFamily: getFont(weight),
  fontWeight: faceOf(weight).fontWeight,
});
