/*
 * Builds prizes and festive decoration as strings of SVG markup, which callers set into larger
 * drawings with put or clip. Most are drawn on a field of 100 by 100, while confetti and rays take
 * a width and height of their own. Within a drawing the order of the pieces is the order of
 * painting, so later ones cover the ends of earlier ones. Gradients made with down are mere
 * references until svg declares them.
 */
import { centred } from '../lettering';
import {
  body,
  bronze,
  champagne,
  gold,
  green,
  type Material,
  paper,
  plum,
  red,
  silver,
} from '../look';
import { circle, clip, down, ellipse, faint, hoop, line, path, put, rect, turned } from '../svg';
import { star } from './money';

export const trophy = (metal: Material = gold, mark = star(metal.dark)) =>
  [
    `<path d="M24 22H8c0 22 8 32 24 33M76 22h16c0 22-8 32-24 33" fill="none" stroke="${metal.dark}" stroke-width="8" stroke-linejoin="round"/>`,
    `<path d="M24 20H8c0 22 8 32 24 33M76 20h16c0 22-8 32-24 33" fill="none" stroke="${metal.base}" stroke-width="7" stroke-linejoin="round"/>`,
    path('M43 58h14l3 20H40z', down(metal.dark, metal.base)),
    body(path('M22 10h56c0 32-8 54-28 54S22 42 22 10z'), metal, 3),
    path('M29 16c0 20 4 33 10 39-9-7-12-23-12-39z', '#ffffff99'),
    ellipse(50, 10, 28, 4, metal.light),
    faint(0.8, put(mark, 50, 34, 26)),
    body(rect(28, 77, 44, 13, 3), { light: '#6B3A7A', base: '#3A1648', dark: '#1B0526' }, 3),
    rect(40, 81, 20, 5, 1.5, metal.base),
  ].join('');

const numeral = (text: string, colour: string, size: number, y: number) =>
  centred(text, 50, y, { size: size, weight: 800, fill: colour });

/**
 * Both ribbon ends come first so that the disc covers them. An empty text gives a star in place of
 * the numeral. The inner ring appends 80 to metal.dark for about half opacity, so that colour must
 * have the form #rrggbb.
 */
export const medal = (metal: Material, text: string, ribbon: Material = red) =>
  [
    path('M26 4h20l14 40-16 8z', ribbon.base),
    path('M74 4H54L40 44l16 8z', ribbon.dark),
    body(circle(50, 62, 31), metal, 4),
    circle(50, 62, 23, down(metal.base, metal.light)),
    hoop(50, 62, 23, `${metal.dark}80`, 2),
    text ? numeral(text, metal.dark, 32, 73.5) : put(star(metal.dark), 50, 61, 28),
  ].join('');

/**
 * These three are finished strings, built once on import, with the default red ribbon.
 */
export const firstMedal = medal(gold, '1');
export const secondMedal = medal(silver, '2');
export const thirdMedal = medal(bronze, '3');

/**
 * The balls sit on the points of the outline, at 10, 50 and 90 across, so a change to the points
 * must move them too.
 */
export const crown = (metal: Material = gold) =>
  [
    body(path('M10 30l18 20 22-34 22 34 18-20-8 50H18z'), metal, 4),
    rect(18, 72, 64, 8, 3, metal.dark),
    [10, 90].map((x) => circle(x, 28, 6, metal.light)).join(''),
    circle(50, 14, 7, metal.light),
    [34, 50, 66].map((x, i) => circle(x, 64, 4.5, i === 1 ? red.base : plum.light)).join(''),
  ].join('');

/**
 * The lid starts at 30 and ends at 48, overlapping the box, which starts at 46. It also hides the
 * foot of the bow, which is therefore drawn first.
 */
export const gift = (wrap: Material = plum, ribbon: Material = gold) =>
  [
    line(
      'M50 30C34 30 22 24 26 14c4-9 18-4 24 16 6-20 20-25 24-16 4 10-8 16-24 16z',
      ribbon.base,
      8,
    ),
    body(rect(14, 46, 72, 42, 5), wrap, 4),
    rect(42, 46, 16, 42, 0, down(ribbon.light, ribbon.base)),
    body(rect(8, 30, 84, 18, 5), wrap, 3),
    rect(41, 30, 18, 18, 0, down(ribbon.light, ribbon.base)),
    rect(14, 51, 28, 4, 0, '#00000033'),
    rect(58, 51, 28, 4, 0, '#00000033'),
  ].join('');

/** A card whose silver layer is scratched off; what was won shows underneath. */
export const scratchCard = (prize: string, scratched = true, face: Material = champagne) =>
  [
    body(rect(10, 10, 80, 80, 9), face, 4),
    rect(19, 19, 62, 62, 6, down('#5C004A', '#220027')),
    scratched ? put(prize, 50, 50, 50) : '',
    clip(
      rect(19, 19, 62, 62, 6),
      scratched
        ? path(
            'M19 81V50c6 0 8 8 14 8s4 8 10 9 6 7 14 6 8 6 14 4 6-6 10-5v9zM81 19H56c0 6 8 6 9 11s8 4 9 9 4 5 7 5z',
            down('#E9EAF3', '#9EA4BC'),
          )
        : rect(19, 19, 62, 62, 6, down('#E9EAF3', '#9EA4BC')) + put(prize, 50, 50, 40),
    ),
  ].join('');

/** A wheel of fortune; its segments have the colours of the wheel that turns on the screen. */
export function wheel(
  colours: readonly string[] = [
    '#DB192C',
    '#FFB92E',
    '#0065FB',
    '#DB192C',
    '#FFB92E',
    '#0065FB',
    '#2FA32B',
    '#B0249F',
  ],
): string {
  const step = (2 * Math.PI) / colours.length;
  // Angle 0 points straight up and angles grow clockwise, because the sine goes to x and the
  // cosine is taken from y. Angle 0 gives "50 16", and a quarter turn gives 86 across and 52 down.
  const point = (angle: number) => `${50 + 36 * Math.sin(angle)} ${52 - 36 * Math.cos(angle)}`;
  // The arc flags ask for the shorter way round, clockwise, which holds as long as no segment
  // exceeds half the circle, so two colours are the least.
  const segments = colours.map((colour, i) =>
    path(`M50 52L${point(i * step)}A36 36 0 0 1 ${point((i + 1) * step)}z`, colour),
  );
  // Lamps sit 40.5 from the centre, between the segments, which end at 36, and the rim at 44.
  // Twelve is even, so the two colours alternate all the way round.
  const lamps = [...Array(12).keys()].map((i) =>
    turned(i * 30, 50, 52, circle(50, 11.5, 2.2, i % 2 ? '#FFFFFF' : '#FFE84C')),
  );
  return [
    body(circle(50, 52, 44), gold, 4),
    segments.join(''),
    segments
      .map((_, i) =>
        turned((i * 360) / colours.length, 50, 52, line('M50 52V16', '#ffffff99', 1.4)),
      )
      .join(''),
    lamps.join(''),
    body(circle(50, 52, 10), paper, 2),
    put(star(gold.base), 50, 52, 12),
    body(path('M42 2h16l-8 20z'), red, 2),
  ].join('');
}

/** Bits of paper in the air, the same each time for the same seed. */
export function confetti(
  width: number,
  height: number,
  count: number,
  seed = 7,
  colours = ['#FFE84C', '#FB5263', '#78D621', '#42AAFF', '#E8D3AF', '#FFFFFF'],
): string {
  // Small seeds alone give numbers that lie close together.
  let state = seed * 7_654_321;
  // Each number follows from the one before. With seed 7 the state starts at 53580247 and becomes
  // 727563236, so the first result is about 0.339 and x on a width of 100 is about 35.8. The
  // products stay well below 2^53 and are exact. A seed of 0 would keep the state at 0 for good.
  const random = () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
  return [...Array(count).keys()]
    .map((i) => {
      // Each piece draws four numbers in a fixed order: x, y, size and angle. Reordering or adding
      // a draw changes the whole picture, while a larger count leaves the earlier pieces as they
      // were.
      const x = 6 + random() * (width - 12);
      const y = 6 + random() * (height - 12);
      const size = 3 + random() * 4;
      // Colour and shape both follow from i. With the six default colours each colour therefore
      // keeps to one shape.
      const colour = colours[i % colours.length] ?? '#fff';
      const bit =
        i % 3 === 0
          ? circle(x, y, size / 2.4, colour)
          : i % 3 === 1
            ? rect(x - size / 2, y - size / 4, size, size / 2, 0.6, colour)
            : line(`M${x - size} ${y}q${size / 2}-${size} ${size} 0t${size} 0`, colour, 1.3);
      return turned(Math.round(random() * 360), x, y, bit);
    })
    .join('');
}

export const rays = (width: number, height: number, colour: string, count = 16) => {
  // The full diagonal, measured from the centre, carries the rays past the corners, so the
  // caller's frame has to cut them off.
  const far = Math.hypot(width, height);
  // A quarter of the step between rays, so rays and gaps are equally wide: with 16 rays the step
  // is 22.5 degrees and each ray spans 11.25.
  const half = Math.PI / count / 2;
  const at = (angle: number) =>
    `${(width / 2 + far * Math.sin(angle)).toFixed(1)} ${(height / 2 - far * Math.cos(angle)).toFixed(1)}`;
  return [...Array(count).keys()]
    .map((i) => {
      const middle = (i * 2 * Math.PI) / count;
      return path(`M${width / 2} ${height / 2}L${at(middle - half)}L${at(middle + half)}z`, colour);
    })
    .join('');
};

export const greenSeal = body(
  path(
    'M50 4l12 9 15-2 6 14 14 6-2 15 9 12-9 12 2 15-14 6-6 14-15-2-12 9-12-9-15 2-6-14-14-6 2-15-9-12 9-12-2-15 14-6 6-14 15 2z',
  ),
  green,
  0,
);
