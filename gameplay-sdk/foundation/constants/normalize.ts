import { pixelRound, windowSize } from '@/platform/screen';

// The design is 360 units across the shorter side and 640 along the longer one.
const { width, height } = windowSize();
const FACTORS = {
  width: Math.min(width, height) / 360,
  height: Math.max(width, height) / 640,
};

/** Turns a design size into device units. */
export function normalize(size: number, base: keyof typeof FACTORS = 'width'): number {
  return Math.round(pixelRound(size * (base === 'height' ? FACTORS.height : FACTORS.width)));
}
