/*
 * Draws money and what holds it: coins, tokens, piles, tickets, notes, cards and sheets, as
 * strings of SVG on a field of 100 by 100. Most of the variety comes from a Material, whose light
 * and base fill the body and whose dark colours its side and fine lines. Marks for coins are
 * passed as functions of a colour, since coin draws them twice. Tokens and the gem are constants
 * made on loading, so coin and its marks must stand above them.
 */
import { glyph } from '../glyph';
import { body, gold, green, type Material, night, paper, plum, red } from '../look';
import { suitSign } from '../suits';
import {
  circle,
  clip,
  dashed,
  down,
  frame,
  hoop,
  line,
  path,
  put,
  rect,
  soft,
  turned,
} from '../svg';

/** The rupee sign, which the typeface lacks. */
export const rupee = (colour: string, weight = 2.8) => glyph('indian-rupee', { colour, weight });

/** A mark struck into metal: its lower edge catches the light. */
const struck = (mark: (colour: string) => string, { light, dark }: Material, size = 46) =>
  put(mark(light), 50, 52.5, size) + put(mark(dark), 50, 50, size);

/**
 * The face runs from base to light, the reverse of the body around it, and so looks sunken. The
 * mark is struck twice, the light copy 2.5 lower on a field of 100. Adding 8c to dark sets the
 * opacity, which works for colours written with six hex digits. The centre lies at 48 to leave
 * room for the thickness: 48 + 42 + 6 = 96.
 */
export const coin = (metal: Material = gold, mark: (colour: string) => string = rupee) =>
  [
    body(circle(50, 48, 42), metal, 6),
    circle(50, 48, 33, down(metal.base, metal.light)),
    hoop(50, 48, 33, `${metal.dark}8c`, 2.5),
    put(struck(mark, metal), 50, 48, 100),
  ].join('');

const starPath =
  'M50 6l12.6 27.2 29.8 3.6-22 20.4 5.8 29.4L50 72 23.8 86.6l5.8-29.4-22-20.4 29.8-3.6z';
/**
 * Taking a single fill lets it serve both as a drawing and as the mark of a coin.
 */
export const star = (fill: string) => soft(starPath, fill, 6);

/**
 * A plain outline without facets shaded apart, because coin needs a mark it can draw in one colour
 * at a time.
 */
const gemFacets = (colour: string) => soft('M28 14h44l20 26-42 48L8 40z', colour, 5);

/** The tokens in which the game pays: each has its own metal and mark, wherever it shows. */
export const bonusToken = coin({ light: '#E9B8FF', base: '#A33DE0', dark: '#55128A' }, star);
export const gameCashToken = coin(
  { light: '#FFC2E4', base: '#E0388F', dark: '#8A0F50' },
  gemFacets,
);
export const extraCashToken = coin(gold);
export const freeCashToken = coin(green);

/** A cut stone, which practice players win. */
export const gem = [
  body(
    path('M27 14h46l21 26-44 50L6 40z'),
    { light: '#9DF3FF', base: '#1CA9E8', dark: '#0B4F9A' },
    4,
  ),
  path('M27 14l9 26H6z', '#ffffff55'),
  path('M73 14l-9 26h30z', '#0B4F9A44'),
  path('M36 40h28L50 90z', '#ffffff33'),
  path('M27 14h46l-9 26H36z', '#ffffff66'),
  path('M64 40h30L50 90z', '#0B4F9A44'),
].join('');

/**
 * The white notches start at y 2, above the chip's edge at y 4, and the clip trims them to its
 * round outline. The inner disc starts at y 17, just below their end at 16.
 */
export const chip = (colour: Material = red) =>
  [
    body(circle(50, 47, 43), colour, 7),
    clip(
      circle(50, 47, 43),
      [0, 60, 120, 180, 240, 300]
        .map((angle) => turned(angle, 50, 47, rect(42, 2, 16, 14, 0, '#FFFFFF')))
        .join(''),
    ),
    circle(50, 47, 30, down(colour.dark, colour.base)),
    hoop(50, 47, 30, '#ffffffcc', 2.5),
    suitSign('spades', 50, 46, 32, '#FFFFFF'),
  ].join('');

/** A pile seen from the side, its top coin tilted towards the eye. */
export function pile(count: number, metal: Material = gold, width = 56): string {
  const x = 50 - width / 2;
  const step = 9;
  // The upper rim rises by 9 for each coin: 3 coins give 57, 6 give 30. Its ellipse reaches 9
  // higher still, so with 8 coins it touches y 3 and with 9 it leaves the field. A count of 0
  // leaves that ellipse alone at 84.
  const top = 84 - count * step;
  // Coins are drawn from the bottom up, so the bulging lower edge of one covers the straight upper
  // edge of the coin beneath it.
  const side = [...Array(count).keys()]
    .map((i) => {
      const y = 84 - (i + 1) * step;
      // The sine makes the grooves follow the curve of the rim: they start at y + 13 in the
      // middle, but at about y + 10.9 for part 0.2.
      return (
        `<path d="M${x} ${y}v${step}a${width / 2} 9 0 0 0 ${width} 0v-${step}z" fill="${metal.base}"/>` +
        `<path d="M${x} ${y + step}a${width / 2} 9 0 0 0 ${width} 0" fill="none" stroke="${metal.dark}" stroke-width="2"/>` +
        [0.2, 0.35, 0.5, 0.65, 0.8]
          .map((part) =>
            line(`M${x + width * part} ${y + 8 + 5 * Math.sin(Math.PI * part)}v4`, metal.dark, 1.4),
          )
          .join('')
      );
    })
    .join('');
  // The top ellipse has the same radii as the arcs of the sides and comes last, closing the pile.
  return [
    side,
    `<ellipse cx="50" cy="${top}" rx="${width / 2}" ry="9" fill="${down(metal.light, metal.base)}"/>`,
    `<ellipse cx="50" cy="${top}" rx="${width / 3}" ry="5.5" fill="none" stroke="${metal.dark}" stroke-opacity=".6" stroke-width="1.8"/>`,
  ].join('');
}

/** Coins for an amount that matters: piles and one that faces the player. */
export const coins = (metal: Material = gold, front = coin(metal)) =>
  [put(pile(6, metal), 66, 42, 92), put(pile(3, metal), 28, 46, 78), put(front, 42, 66, 56)].join(
    '',
  );

export const ticket = (paperColour: Material = gold, mark = star('#8A4B00')) => {
  // The outline has no fill because body sets its own. The two arcs of radius 9 bite inwards from
  // y 41 to 59, halfway down either short edge.
  const outline = path(
    'M10 24h80a4 4 0 0 1 4 4v13a9 9 0 0 0 0 18v13a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4V59a9 9 0 0 0 0-18V28a4 4 0 0 1 4-4z',
  );
  // The whole ticket is tilted at the end, so its parts can be placed upright: the mark left of
  // the dashed line at x 68, the three short lines on the stub to its right.
  return turned(
    -14,
    50,
    50,
    [
      body(outline, paperColour, 5),
      dashed('5 6', line('M68 27v46', `${paperColour.dark}b3`, 2.5)),
      put(mark, 39, 50, 34),
      [38, 50, 62].map((y) => line(`M76 ${y}h8`, paperColour.dark, 3)).join(''),
    ].join(''),
  );
};

export const note = (colour: Material = green) =>
  [
    body(rect(6, 26, 88, 46, 5), colour, 4),
    frame(12, 32, 76, 34, 3, '#ffffff8c', 2),
    circle(50, 49, 13, '#ffffffdd'),
    put(rupee(colour.dark, 3), 50, 49, 18),
  ].join('');

/**
 * inside is painted first, so the leather, which starts at y 32, hides its lower part and it seems
 * to stick out.
 */
export const wallet = (leather: Material = plum, inside = put(note(), 50, 30, 74, -6)) =>
  [
    inside,
    body(
      path('M10 32h72a8 8 0 0 1 8 8v38a8 8 0 0 1-8 8H14a8 8 0 0 1-8-8V36a4 4 0 0 1 4-4z'),
      leather,
      4,
    ),
    dashed('4 4', line('M12 39h70M12 79h70', '#ffffff59', 1.6)),
    body(path('M94 50H72a9 9 0 0 0 0 18h22z'), gold, 3),
    circle(74, 59, 4, '#8A4B00'),
  ].join('');

/** A debit or credit card. */
export const paymentCard = (plastic: Material = night) =>
  [
    body(rect(6, 22, 88, 56, 7), plastic, 4),
    rect(6, 32, 88, 10, 0, '#00000066'),
    rect(15, 50, 14, 11, 2.5, down(gold.light, gold.base)),
    line('M15 69h32', '#ffffffcc', 4),
    line('M72 60q5 5 0 10M78 56q9 9 0 18M84 52q13 13 0 26', '#ffffffaa', 3),
  ].join('');

/**
 * With the defaults the page runs from y 11 to 89 and its lines lie at 39, 50, 61 and 72, the last
 * one 24 long instead of 38. A fifth line would fit at 83, but a sixth at 94 would fall below the
 * page, so height must grow with lines.
 */
export const sheet = (width = 60, height = 78, lines = 4) => {
  const x = 50 - width / 2;
  const y = 50 - height / 2;
  // The outline cuts 16 off the upper right corner, and the darker path after it fills that cut as
  // a folded ear; the two 16s must change together.
  return [
    body(
      path(
        `M${x + 5} ${y}h${width - 21}l16 16v${height - 21}a5 5 0 0 1-5 5H${x + 5}a5 5 0 0 1-5-5V${y + 5}a5 5 0 0 1 5-5z`,
      ),
      paper,
      3,
    ),
    path(`M${x + width - 16} ${y}v12a4 4 0 0 0 4 4h12z`, '#C3BAD6'),
    [...Array(lines).keys()]
      .map((i) =>
        line(
          `M${x + 11} ${y + 28 + i * 11}h${i === lines - 1 ? width * 0.4 : width - 22}`,
          '#B6ADCB',
          4,
        ),
      )
      .join(''),
  ].join('');
};
