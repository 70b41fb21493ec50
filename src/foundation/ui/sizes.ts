import { normalize } from './normalize';

const FIXED_STEPS = {
  xxxs: 2,
  xxs: 4,
  xs: 8,
  sm: 12,
  md: 16,
  lg: 24,
  mx: 20,
  ld: 24,
  xl: 28,
  xxl: 32,
  xxxl: 48,
  // A hairline of the design stays one unit wide on every screen.
  s_1: 1,
} as const;

// biome-ignore format: one scale, read across
const SCALED_STEPS = [
  2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 24, 26, 28, 29, 30,
  32, 34, 36, 38, 40, 42, 44, 46, 47, 48, 50, 52, 54, 56, 58, 59, 60, 62, 64, 66, 70, 72, 74, 75,
  76, 78, 80, 82, 84, 86, 88, 90, 92, 98, 100, 104, 105, 106, 110, 120, 124, 126, 130, 136, 144,
  150, 152, 154, 160, 170, 180, 190, 194, 200, 210, 220, 228, 240, 250, 260, 270, 288, 312, 328,
  340, 350, 380, 400, 500, 520, 580,
] as const;

type ScaledStep = `s_${(typeof SCALED_STEPS)[number]}`;

const scaledSteps = Object.fromEntries(
  SCALED_STEPS.map((step) => [`s_${step}`, normalize(step)]),
) as Record<ScaledStep, number>;

/** Every padding, margin, radius and font size: `s_N` is N units of the design on this device. */
export const SIZES: Readonly<typeof FIXED_STEPS & typeof scaledSteps> = {
  ...FIXED_STEPS,
  ...scaledSteps,
};

const LEAST_FONT_SIZE = 10;

/** A font size that follows the screen, yet can still be read on the smallest one. */
export const readable = (fontSize: number): number => Math.max(fontSize, LEAST_FONT_SIZE);

export const Z_INDEX = { xs: 100, sm: 200, md: 300, lg: 400 } as const;

/** Font sizes of the loading dots, under the names of the button sizes. */
export const ELLIPSES_SIZES = {
  xxs: 20,
  xs: 40,
  sm: 60,
  md: 80,
  lg: 90,
  xlg: 90,
  xxlg: 90,
  xxxlg: 90,
  tab: 90,
} as const;
