/*
 * Builds festive things as strings of SVG, laid out for a field of 100 by 100 so that put can
 * scale them into larger pictures. Fixed things are drawn once while the module loads; those that
 * vary are functions of a colour, a material or a mark. Pieces are joined in painting order, so a
 * later one covers an earlier one. Thickness and the light on the upper edge come from body, which
 * needs its shape without a fill.
 */
import { centred } from '../lettering';
import { body, bronze, glow, gold, type Material, paper, plum, red } from '../look';
import { circle, down, ellipse, hoop, line, path, put, rect, turned } from '../svg';
import { star } from './money';

/** A glint of four points. */
export const glint = (x: number, y: number, size: number, colour = '#FFFFFF') =>
  `<path transform="translate(${x} ${y}) scale(${size / 100})" d="M0-50C6-12 12-6 50 0 12 6 6 12 0 50-6 12-12 6-50 0-12-6-6-12 0-50z" fill="${colour}"/>`;

/**
 * At size 88 the thing keeps a margin for the glints, which are painted over it.
 */
export const shining = (thing: string) =>
  put(thing, 50, 52, 88) + glint(84, 18, 30) + glint(14, 74, 20) + glint(20, 20, 13);

/**
 * Full discs of radius 42, 33, 22 and 11 cover one another, so the rings appear without cutting
 * holes. The shaft starts at their common centre, 47, 53.
 */
export const target = [
  body(circle(47, 53, 42), paper, 4),
  circle(47, 53, 33, down('#FF8A8F', '#DB192C')),
  circle(47, 53, 22, '#FFFFFF'),
  circle(47, 53, 11, '#DB192C'),
  line('M47 53L82 18', '#3A1648', 5),
  path('M74 26l4-16 12-6-2 10 10-2-8 12-14 4z', down(gold.light, gold.base)),
].join('');

/**
 * The three steps end at the same floor, y 92: 34 + 58, 50 + 42 and 60 + 32. The middle one is
 * drawn after its neighbours because it overlaps each by 3. metal changes the winner's step, star
 * and digit, not the plum sides.
 */
export const podium = (metal: Material = gold) =>
  [
    body(rect(4, 50, 32, 42, 3), plum, 2),
    body(rect(64, 60, 32, 32, 3), plum, 2),
    body(rect(33, 34, 34, 58, 3), metal, 2),
    put(star(metal.base), 50, 17, 28),
    centred('2', 19, 78, { size: 24, weight: 800, fill: '#FFFFFF' }),
    centred('1', 50, 70, { size: 24, weight: 800, fill: metal.dark }),
    centred('3', 80, 84, { size: 24, weight: 800, fill: '#FFFFFF' }),
  ].join('');

/**
 * The pole comes after the cloth to cover its left edge: it spans x 27 to 33, and the cloth starts
 * at 32.
 */
export const flag = (cloth: Material = red) =>
  [
    ellipse(34, 92, 18, 4, '#00000044'),
    body(path('M32 12c16-8 26 8 44 0v38c-18 8-28-8-44 0z'), cloth, 3),
    line('M30 8v82', '#E8D3AF', 6),
    circle(30, 8, 5, gold.base),
  ].join('');

export const cloud = (colour: string) =>
  path('M22 78a18 18 0 0 1-2-36 24 24 0 0 1 44-12 20 20 0 0 1 22 20 15 15 0 0 1-4 28z', colour);

/** An oil lamp. */
export const diya = [
  glow('#FFD34D', 50, 34, 34),
  path('M50 6c10 14 15 22 15 31a15 15 0 0 1-30 0c0-9 5-17 15-31z', down('#FFE84C', '#FB7A2E')),
  path('M50 24c5 7 7 10 7 14a7 7 0 0 1-14 0c0-4 2-7 7-14z', '#FFF7D0'),
  body(path('M6 54h88c-2 22-20 34-44 34S8 76 6 54z'), bronze, 3),
  ellipse(50, 55, 44, 7, '#82421D'),
  ellipse(50, 55, 36, 4.5, '#FFC64A'),
  [-28, -14, 0, 14, 28].map((x) => circle(50 + x, 75.5 - (x * x) / 142, 2.8, '#FFE9A3')).join(''),
].join('');

/**
 * The first colour is repeated at the end so that ray i can take entry i + 1 and its dot entry i,
 * which always differ.
 */
const sparks = ['#FFE84C', '#FB5263', '#42AAFF', '#FFE84C'];

export const firework =
  [...Array(4).keys()]
    .flatMap((quarter) =>
      sparks.slice(1).map((colour, i) => {
        // Twelve rays stand 30 degrees apart, and long and short ones alternate all the way round:
        // quarter 0 gives 4, 12, 4, and quarter 1 goes on with 12, 4, 12. A smaller reach is a
        // longer ray, as y counts from the top.
        const reach = (quarter + i) % 2 ? 12 : 4;
        return turned(
          quarter * 90 + i * 30,
          50,
          50,
          line(`M50 32V${reach + 8}`, colour, 3) + circle(50, reach, 2.8, sparks[i]),
        );
      }),
    )
    .join('') + circle(50, 50, 5, '#FFFFFF');

/**
 * A petal runs from y 46 - distance down by 1.5 times size: 45 and 12 give 1 to 19. size must be
 * positive, because the path text already carries minus signs.
 */
const petals = (count: number, distance: number, size: number, colour: string) =>
  [...Array(count).keys()]
    .map((i) =>
      turned(
        (i * 360) / count,
        50,
        50,
        path(
          `M50 ${46 - distance}c${size * 0.7} ${size * 0.5} ${size * 0.5} ${size} 0 ${size * 1.5}c${-size * 0.5}-${size * 0.5} ${-size * 0.7}-${size} 0-${size * 1.5}z`,
          colour,
        ),
      ),
    )
    .join('');

/** A pattern drawn on the floor for the festival of lights. */
export const rangoli = [
  petals(12, 45, 12, '#FB5263'),
  petals(12, 33, 11, '#FFB92E'),
  petals(8, 21, 9, '#B0249F'),
  petals(8, 11, 7, '#FFE84C'),
  circle(50, 50, 6, '#FFFFFF'),
].join('');

export const ledger = [
  body(rect(14, 10, 72, 80, 7), { light: '#C95BB8', base: '#78006B', dark: '#3F0039' }, 4),
  rect(24, 10, 4, 80, 0, '#00000033'),
  rect(36, 24, 42, 24, 4, '#FFF4D6'),
  line('M43 32h28M43 40h18', '#8F6536', 3.4),
  circle(57, 68, 10, down(gold.light, gold.base)),
].join('');

const person = (x: number, y: number, size: number, colour: string) =>
  put(
    circle(50, 32, 18, colour) + path('M16 88c0-24 15-34 34-34s34 10 34 34z', colour),
    x,
    y,
    size,
  );

/**
 * The third colour belongs to the person in front, who is larger and painted last.
 */
export const people = ([left, right, middle]: readonly [string, string, string]) =>
  person(24, 54, 72, left) + person(76, 54, 72, right) + person(50, 50, 95, middle);

/**
 * The hole is a pale circle painted on the tag, not an opening, so the background does not show
 * through.
 */
export const priceTag = (colour: Material, mark: string) =>
  body(path('M50 6h38a6 6 0 0 1 6 6v38L52 92a7 7 0 0 1-10 0L8 58a7 7 0 0 1 0-10z'), colour, 4) +
  circle(79, 21, 6.5, '#ffffffdd') +
  put(mark, 47, 53, 44);

export const percent = (colour: string) =>
  line('M76 22L24 78', colour, 10) + [28, 72].map((at) => hoop(at, at, 13, colour, 9)).join('');
