import { pixelRound, windowSize } from '@/platform/screen';

// The screens are drawn for a phone of this size, held upright.
const DESIGN = { width: 360, height: 640 };

const { width, height } = windowSize();
const widthFactor = Math.min(width, height) / DESIGN.width;
const heightFactor = Math.max(width, height) / DESIGN.height;

/** Turns a measure of the design into whole layout units of this device. */
export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  const factor = based === 'height' ? heightFactor : widthFactor;
  return Math.round(pixelRound(size * factor));
}
