import type { GradientPoint } from './types';

interface Line {
  start: GradientPoint;
  end: GradientPoint;
}

interface Shape {
  width: number;
  height: number;
}

export const isSlanted = ({ start, end }: Line): boolean => start.x !== end.x && start.y !== end.y;

/**
 * A CSS gradient runs through the middle of the view, from corner to corner. Our line may start
 * and end anywhere, so each colour is put where it falls on the longer line.
 */
export function gradientImage(
  colors: readonly string[],
  locations: readonly number[] | undefined,
  { start, end }: Line,
  { width, height }: Shape = { width: 1, height: 1 },
): string {
  const across = (end.x - start.x) * width;
  const down = (end.y - start.y) * height;
  const length = Math.hypot(across, down) || 1;
  const [unitX, unitY] = [across / length, down / length];
  const cssLength = Math.abs(width * unitX) + Math.abs(height * unitY) || 1;
  const startOffset =
    (start.x - 0.5) * width * unitX + (start.y - 0.5) * height * unitY + cssLength / 2;

  const stops = colors.map((color, at) => {
    const location = locations?.[at] ?? at / Math.max(colors.length - 1, 1);
    const percent = ((startOffset + location * length) / cssLength) * 100;
    return `${color} ${Number(percent.toFixed(2))}%`;
  });
  const degrees = (Math.atan2(unitX, -unitY) * 180) / Math.PI;
  if (stops.length === 1) stops.push(...stops);
  return `linear-gradient(${Number(degrees.toFixed(2))}deg, ${stops.join(', ')})`;
}
