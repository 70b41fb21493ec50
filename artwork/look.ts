import { COLORS } from '../src/ui/theme/colors';
import { circle, clip, down, out } from './svg';

/**
 * The look of all pictures. Light falls from straight above: a body is lightest at its upper edge
 * and rests on a darker side. Lines are round and as heavy as those of the app's icons, 2 on a
 * field of 24. Corners of plates are a quarter of their height.
 */
export interface Material {
  light: string;
  base: string;
  dark: string;
}

const material = (light: string, base: string, dark: string): Material => ({ light, base, dark });

export const gold = material('#FFE9A3', COLORS.accent10, '#B8660B');
export const champagne = material('#FBEFD9', COLORS.secondary2, '#8F6536');
export const silver = material('#FFFFFF', '#B9C0D4', '#6E7690');
export const bronze = material('#FFD3AE', '#CF7F4B', '#82421D');
export const plum = material('#B0249F', COLORS.primary1, '#3F0039');
export const night = material('#4A2A78', '#2A1552', '#12062B');
export const red = material('#FF8A8F', '#DB192C', '#8A0619');
export const green = material('#9BE84E', '#2FA32B', '#0C5A1D');
export const blue = material('#8CCBFF', '#1F7AE8', '#0B3F91');
export const paper = material('#FFFFFF', '#EDE9F4', '#A79FBD');
export const grey = material('#C9CCD8', '#8B90A3', '#565B6E');

export const white: string = COLORS.white;
export const cream: string = COLORS.secondary1;
export const slate = '#7D84A0';
/** Words and marks on light ground. */
export const ink = '#2B2440';

/** What lies behind the words and the thing of a banner, from its light edge on. */
export const grounds = {
  plum: ['#A3219A', '#5C004A', '#220027'],
  pink: ['#C4369E', '#5C004A', '#220027'],
  magenta: ['#E0519B', '#78006B', '#2B0030'],
  rose: ['#D9487A', '#7A1E66', '#360A3E'],
  orange: ['#D96A1E', '#8A2B12', '#3A0E0E'],
  ochre: ['#C8871E', '#7A3D0E', '#3A1606'],
  green: ['#2D9C4E', '#0F5A46', '#062A2E'],
  teal: ['#1C9C7C', '#0B4F4C', '#062A2E'],
  cyan: ['#1F8F86', '#0B4F63', '#082B45'],
  blue: ['#2F7BE0', '#3A1A78', '#1B0A3A'],
  indigo: ['#3C6FE0', '#27358F', '#130F45'],
  violet: ['#8C5BE0', '#3A1A78', '#12062B'],
  purple: ['#8E3BD0', '#4E1A78', '#1B0A3A'],
} as const;

export type Ground = keyof typeof grounds;

/** A body of some thickness. The shape is drawn on a field of 100 by 100, without a fill. */
export const body = (shape: string, { light, base, dark }: Material, thickness = 5) =>
  [
    ...[1, 0.5].map(
      (share) => `<g fill="${dark}" transform="translate(0 ${thickness * share})">${shape}</g>`,
    ),
    `<g fill="${down(light, base)}">${shape}</g>`,
    clip(
      shape,
      `<g fill="none" stroke="${down('#ffffffcc', '#ffffff00')}" stroke-width="3">${shape}</g>`,
    ),
  ].join('');

/** Light behind a thing. */
export const glow = (colour = plum.light, x = 50, y = 50, radius = 48) =>
  circle(x, y, radius, out(`${colour}99`, `${colour}00`));
