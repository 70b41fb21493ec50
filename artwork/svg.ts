/*
 * Supplies the SVG building blocks of the drawings: shapes, groups and effects that are plain
 * strings and nest by joining. Gradients travel as references whose id spells out their colours,
 * and svg, the outermost call, reads those ids from the finished content and declares each one
 * once. Clips, masks and filters instead carry their definition with them. Nothing is kept between
 * calls, so the same input gives the same text.
 */
import { createHash } from 'node:crypto';

export interface Size {
  /** Layout units. */
  width: number;
  height: number;
  /** Pixels for each layout unit; 3 suits nearly every phone. */
  density?: number;
}

type Direction = 'down' | 'across' | 'slant' | 'out';

const lines: Record<Direction, string> = {
  down: 'linearGradient x1="0" y1="0" x2="0" y2="1"',
  across: 'linearGradient x1="0" y1="0" x2="1" y2="0"',
  slant: 'linearGradient x1="0" y1="0" x2="1" y2="1"',
  out: 'radialGradient cx=".5" cy=".5" r=".5"',
};

/**
 * down('#FFE84C', '#FB5263') gives url(#down_FFE84C_FB5263). The first character is cut off as the
 * hash sign, so a colour name such as red would lose a letter.
 */
const fade =
  (direction: Direction) =>
  (...colours: string[]) =>
    `url(#${direction}_${colours.map((colour) => colour.slice(1)).join('_')})`;

/** Gradients name their own colours (#rrggbb or #rrggbbaa), so a drawing uses them undeclared. */
export const down = fade('down');
export const across = fade('across');
export const slant = fade('slant');
export const out = fade('out');

/**
 * Reads an id made by fade back into a declaration. Stops are spread evenly, which takes at least
 * two colours: three land at 0, 0.5 and 1. In an eight-digit colour the last two digits are the
 * opacity, so 66 gives 102 / 255 = 0.400.
 */
function gradient(id: string): string {
  const [direction, ...colours] = id.split('_');
  const line = lines[direction as Direction];
  const stops = colours.map((colour, i) => {
    const opacity = colour.length === 8 ? Number.parseInt(colour.slice(6), 16) / 255 : 1;
    return `<stop offset="${i / (colours.length - 1)}" stop-color="#${colour.slice(0, 6)}" stop-opacity="${opacity.toFixed(3)}"/>`;
  });
  return `<${line} id="${id}">${stops.join('')}</${line.split(' ')[0]}>`;
}

/**
 * The pattern wants a direction and an underscore, which passes over the references made by clip,
 * cutOut and blurred. The Set keeps an id from being declared twice.
 */
function gradientsOf(content: string): string {
  const ids = [...content.matchAll(/url\(#((?:down|across|slant|out)_\w+)\)/g)].map(([, id]) => id);
  return [...new Set(ids)].map((id) => gradient(id ?? '')).join('');
}

/**
 * The id comes from the content, so equal shapes share a name and a repeated definition says the
 * same thing. The leading x keeps it from starting with a digit.
 */
const nameOf = (content: string) =>
  `x${createHash('md5').update(content).digest('hex').slice(0, 10)}`;

/** Shows of a drawing only what lies on a shape. */
export function clip(shape: string, content: string): string {
  const id = nameOf(shape);
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${content}</g>`;
}

/** Shows of a drawing all but what lies under a shape drawn in black. */
export function cutOut(hole: string, content: string): string {
  const id = nameOf(hole);
  // White shows and black hides. The white ground covers 0 to 100 both ways, so content beyond
  // that field disappears as well.
  return `<mask id="${id}"><rect width="100" height="100" fill="#FFFFFF"/>${hole}</mask><g mask="url(#${id})">${content}</g>`;
}

/**
 * The enlarged filter region leaves room for the blur to spread past the content's edges. The
 * radius is multiplied by 10 for the id, so 1.5 becomes blur15.
 */
export const blurred = (radius: number, content: string) =>
  `<filter id="blur${radius * 10}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${radius}"/></filter><g filter="url(#blur${radius * 10})">${content}</g>`;

/**
 * Without a fill the shape takes that of its group, or black, which is what a hole for cutOut
 * needs.
 */
export const path = (d: string, fill?: string) =>
  `<path d="${d}"${fill ? ` fill="${fill}"` : ''}/>`;

/** A solid whose corners are rounded by half the width of its edge. */
export const soft = (d: string, fill: string, width: number) =>
  `<path d="${d}" fill="${fill}" stroke="${fill}" stroke-width="${width}" stroke-linejoin="round"/>`;

export const line = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const circle = (x: number, y: number, r: number, fill?: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}"${fill ? ` fill="${fill}"` : ''}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill?: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"${fill ? ` fill="${fill}"` : ''}/>`;

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius = 0,
  fill?: string,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"${fill ? ` fill="${fill}"` : ''}/>`;

/** Outlines of a circle and of a rectangle. */
export const hoop = (x: number, y: number, r: number, colour: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

export const frame = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  colour: string,
  weight: number,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="none" stroke="${colour}" stroke-width="${weight}"/>`;

/**
 * The opacity applies to the group as a whole, so overlapping pieces do not show through each
 * other.
 */
export const faint = (opacity: number, content: string) => `<g opacity="${opacity}">${content}</g>`;

export const dashed = (pattern: string, content: string) =>
  `<g stroke-dasharray="${pattern}">${content}</g>`;

export const turned = (degrees: number, x: number, y: number, content: string) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${content}</g>`;

/** Puts a drawing made on a field of 100 by 100 with its centre at x, y. */
export const put = (content: string, x: number, y: number, size: number, degrees = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${size / 100}) translate(-50 -50)">${content}</g>`;

/**
 * The viewBox stays in layout units while the outer size is in pixels: 100 by 50 at density 3
 * gives 300 by 150.
 */
export const svg = ({ width, height, density = 3 }: Size, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * density}" height="${height * density}" viewBox="0 0 ${width} ${height}">${content}<defs>${gradientsOf(content)}</defs></svg>`;
