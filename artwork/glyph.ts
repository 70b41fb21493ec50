import { icons } from '@iconify-json/lucide';
import { COLORS } from '../src/ui/theme/colors';

interface Pen {
  colour?: string;
  /** Of the pen, on a field of 24. */
  weight?: number;
  /** Of the closed shapes, none when absent. */
  fill?: string;
}

/** An ordinary mark of the open icon set, by its name there, on a field of 100 by 100. */
export function glyph(
  name: string,
  { colour = COLORS.white, weight = 2, fill = 'none' }: Pen = {},
): string {
  const body = icons.icons[icons.aliases?.[name]?.parent ?? name]?.body;
  if (!body) throw new Error(`The icon set has no "${name}"`);
  const drawn = body
    .replaceAll('stroke-width="2"', `stroke-width="${weight}"`)
    .replaceAll('fill="none"', `fill="${fill}"`)
    .replaceAll('currentColor', colour);
  return `<g transform="scale(${100 / 24})">${drawn}</g>`;
}
