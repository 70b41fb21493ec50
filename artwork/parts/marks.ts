/*
 * Draws signs such as ticks and crosses in one colour, and the plates that carry them. A sign is a
 * string that disc, ring, tile or triangle scales to size and paints over its plate. The finished
 * marks, such as yes and danger, are built while the module loads, so lit, disc and the signs they
 * use must be defined above them.
 */
import { COLORS } from '../../src/ui/theme/colors';
import { glyph } from '../glyph';
import { champagne, gold, green, type Material, red } from '../look';
import { circle, down, line, put, rect, soft } from '../svg';

/** Plain marks on a field of 100 by 100, for lines of text and for buttons. */
export const tick = (colour: string, weight = 12) => line('M18 53l22 22 42-48', colour, weight);
export const cross = (colour: string, weight = 12) =>
  line('M24 24l52 52M76 24L24 76', colour, weight);
export const exclamation = (colour: string) =>
  line('M50 24v30', colour, 12) + circle(50, 75, 7.5, colour);
export const letterI = (colour: string) =>
  line('M50 45v33', colour, 13) + circle(50, 23, 8.5, colour);
export const question = (colour: string) =>
  line('M34 36c0-22 33-20 33 1 0 14-17 14-17 26', colour, 11) + circle(50, 79, 7, colour);
export const arrow = (colour: string, weight = 11) =>
  line('M22 50h54M54 27l23 23-23 23', colour, weight);
export const chevron = (colour: string, weight = 12) => line('M38 20l30 30-30 30', colour, weight);
export const bolt = (colour: string) => soft('M58 4L18 56h26l-6 40 42-54H52z', colour, 5);

type Fill = string | Material;

/**
 * A string is used as it is; a material becomes a gradient from light to base, and its dark is
 * ignored.
 */
const lit = (fill: Fill) => (typeof fill === 'string' ? fill : down(fill.light, fill.base));

/** A mark on a round plate. */
export const disc = (fill: Fill, mark: string, size = 64) =>
  circle(50, 50, 48, lit(fill)) + put(mark, 50, 50, size);

/**
 * The stroke of 8 around radius 44 covers 40 to 48, so a ring ends at the same outer edge as a
 * disc.
 */
export const ring = (colour: string, mark: string, size = 66) =>
  `<circle cx="50" cy="50" r="44" fill="none" stroke="${colour}" stroke-width="8"/>${put(mark, 50, 50, size)}`;

/**
 * The spread must come first, or it would put back the paler light of red.
 */
const ordinaryRed = { ...red, light: '#FF6B74' };
export const yes = disc({ ...green, light: '#5CCB3A', base: COLORS.success1 }, tick('#fff', 13));
export const no = disc(ordinaryRed, cross('#fff', 13), 56);
export const warning = disc(
  { ...gold, light: '#FFD34D', base: COLORS.warning4 },
  exclamation('#3D2400'),
  72,
);
export const danger = disc(ordinaryRed, exclamation('#fff'), 72);
export const goldTick = disc(champagne, tick(COLORS.support3, 13));

/** A soft square that carries an ordinary mark: the frame of feature icons. */
export const tile = (fill: Fill, mark: string, size = 62) =>
  rect(2, 2, 96, 96, 24, lit(fill)) + put(mark, 50, 50, size);

/**
 * Arguments left out arrive in glyph as undefined, so its own defaults apply: white and a weight
 * of 2.
 */
export const line24 = (name: string, colour?: string, weight?: number) =>
  glyph(name, { colour, weight });

/**
 * The mark sits at y 60, below the middle of the field, because the triangle is too narrow higher
 * up.
 */
export const triangle = (fill: Fill, mark = exclamation('#3D2400')) =>
  soft('M50 14L92 86H8z', lit(fill), 11) + put(mark, 50, 60, 56);
