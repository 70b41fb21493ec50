import type { PageTypeface } from '@/platform/htmlView/types';
import { faceRule } from './families';

// The faces are packed into the Android app.
export const loadTypeface = (): void => {};

/** Web views see no packed family, only the files that app.json lays beside them. */
export const pageTypeface: PageTypeface = {
  family: 'Barlow, sans-serif',
  rules: [
    faceRule('Barlow', '400', 'fonts/Barlow_400Regular.ttf'),
    faceRule('Barlow', '700', 'fonts/Barlow_700Bold.ttf'),
  ].join('\n'),
};
