/*
 * Draws everyday objects as strings of SVG markup on a field of 100 by 100, ready for put to scale
 * and place. Functions take a Material or some content where the look may vary; the constants are
 * finished strings built on import. Pieces are joined from back to front, so their order decides
 * what hides what. Content passed through put is scaled around its own centre, whereas calendar
 * content and clock hands are used in the object's own coordinates.
 */
import {
  blue,
  body,
  champagne,
  gold,
  grey,
  type Material,
  night,
  paper,
  plum,
  red,
  silver,
} from '../look';
import { circle, clip, down, ellipse, hoop, line, path, put, rect, turned } from '../svg';
import { coin } from './money';

/** A phone held upright; its screen is a field of 100 by 100 in the middle of the display. */
export const phone = (screen: string, ground = down('#78006B', '#220027')) =>
  [
    body(rect(24, 3, 52, 92, 9), { light: '#5A5470', base: '#1E1830', dark: '#0A0616' }, 3),
    rect(28, 8, 44, 82, 5, ground),
    clip(rect(28, 8, 44, 82, 5), put(screen, 50, 49, 44)),
    rect(43, 10.5, 14, 3, 1.5, '#0A0616'),
  ].join('');

/**
 * The knob and the clapper come first, and the body covers the lower half of the one and the top
 * of the other.
 */
export const bell = (metal: Material = gold) =>
  [
    circle(50, 14, 7, metal.dark),
    path('M38 76a12 12 0 0 0 24 0z', metal.dark),
    body(
      path('M50 14c18 0 27 13 27 30 0 18 5 24 11 30H12c6-6 11-12 11-30 0-17 9-30 27-30z'),
      metal,
      4,
    ),
    path('M34 32c3-8 8-11 14-12-5 6-8 14-8 26 0 10-3 17-6 22h-8c6-10 5-22 8-36z', '#ffffff66'),
  ].join('');

/**
 * Without content the page shows twelve days, of which the one in the second row and third column,
 * at 52, 59, takes the head colour. Content of the caller's own is not moved or scaled and has to
 * fit below the head, which ends at 38. Clipping the head to the page keeps the upper corners
 * round.
 */
export const calendar = (content = '', head: Material = red) =>
  [
    body(rect(12, 16, 76, 72, 9), paper, 4),
    clip(rect(12, 16, 76, 72, 9), rect(12, 16, 76, 22, 0, down(head.light, head.base))),
    [30, 70].map((x) => rect(x - 3.5, 8, 7, 17, 3.5, '#5B4A77')).join(''),
    content ||
      [0, 1, 2]
        .flatMap((row) => [0, 1, 2, 3].map((column) => ({ row, column })))
        .map(({ row, column }) =>
          rect(
            22 + column * 15,
            46 + row * 13,
            10,
            8,
            2,
            row === 1 && column === 2 ? head.base : '#CFC6DF',
          ),
        )
        .join(''),
  ].join('');

/**
 * The default hands meet at 50, 50 and show about four o'clock. Other hands need to pass through
 * that point, since the red cap is drawn there. The face and its marks centre on 50, 48 instead.
 */
export const clock = (rim: Material = champagne, hands = 'M50 28v22l15 10') =>
  [
    body(circle(50, 48, 42), rim, 5),
    circle(50, 48, 33, '#FFFFFF'),
    [0, 90, 180, 270]
      .map((angle) => turned(angle, 50, 48, line('M50 20v4', '#8E83A6', 4)))
      .join(''),
    line(hands, '#3A1648', 7),
    circle(50, 50, 4, red.base),
  ].join('');

/**
 * The level tells how far the sand has run, with 0 for a full upper bulb. At 0.5 the upper sand
 * begins at 14 + 33 * 0.5 = 30.5, and the edges of the lower heap stand at 88 - 34 * 0.5 = 71,
 * with its crest 7 higher. Both are plain shapes that the clips cut to the form of the glass.
 */
export const hourglass = (level = 0.5) =>
  [
    path(
      'M26 14h48c0 20-6 28-18 36 12 8 18 16 18 36H26c0-20 6-28 18-36-12-8-18-16-18-36z',
      '#E6F1FFdd',
    ),
    clip(
      path('M30 14h40c0 18-6 26-18 33h-4C36 40 30 32 30 14z'),
      rect(20, 14 + 33 * level, 60, 40, 0, down(gold.light, gold.base)),
    ),
    clip(
      path('M30 86h40c0-18-6-26-18-33h-4c-12 7-18 15-18 33z'),
      path(`M20 ${88 - 34 * level}q30-14 60 0v20H20z`, down(gold.light, gold.base)),
    ),
    line('M50 46v26', gold.base, 2.5),
    body(rect(18, 6, 64, 10, 5), plum, 3),
    body(rect(18, 82, 64, 10, 5), plum, 3),
  ].join('');

/**
 * The open shackle stands 6 higher and its right leg stops at 30, clear of the body, which starts
 * at 42. Closed, both legs run down to 46 and vanish behind the body. Both strokes must follow the
 * same path, for the wider dark one shows as an edge around the other.
 */
export const padlock = (metal: Material = gold, isOpen = false) =>
  [
    `<path d="M32 ${isOpen ? 40 : 46}V${isOpen ? 24 : 30}a18 18 0 0 1 36 0v${isOpen ? 6 : 16}" fill="none" stroke="${silver.dark}" stroke-width="11" stroke-linecap="round"/>`,
    `<path d="M32 ${isOpen ? 40 : 46}V${isOpen ? 24 : 30}a18 18 0 0 1 36 0v${isOpen ? 6 : 16}" fill="none" stroke="${silver.base}" stroke-width="7" stroke-linecap="round"/>`,
    body(rect(16, 42, 68, 48, 10), metal, 4),
    circle(50, 61, 7.5, metal.dark),
    path('M46.5 62h7l3 16h-13z', metal.dark),
  ].join('');

/**
 * One outline serves both the body and the clip, so the shade over the right half cannot spill
 * past the edge. The mark comes last and stays unshaded.
 */
export const shield = (mark: string, colour: Material = blue, size = 46) => {
  const outline = path('M50 6c12 9 25 12 38 12 2 36-8 60-38 76C20 78 10 54 12 18c13 0 26-3 38-12z');
  return [
    body(outline, colour, 4),
    clip(outline, path('M50 0h50v100H50z', '#00000022')),
    put(mark, 50, 48, size),
  ].join('');
};

export const bank = (stone: Material = champagne) =>
  [
    body(path('M50 8l42 22v8H8v-8z'), stone, 3),
    circle(50, 26, 6.5, stone.dark),
    [18, 38, 58, 76].map((x) => rect(x - 2, 44, 10, 30, 2, down(stone.light, stone.base))).join(''),
    body(rect(8, 76, 84, 12, 3), stone, 3),
  ].join('');

/**
 * The tip is at 50, 92, the centre of the shadow, so that is the point to line up with a place.
 */
export const pin = (colour: Material = red) =>
  [
    ellipse(50, 92, 18, 4, '#00000044'),
    body(
      path('M50 6c20 0 33 14 33 32 0 22-22 36-33 54C39 74 17 60 17 38 17 20 30 6 50 6z'),
      colour,
      2,
    ),
    circle(50, 38, 13, '#fff'),
  ].join('');

/**
 * The darker middle fold repeats the outline of the second panel, so the two have to change
 * together.
 */
export const map = [
  body(
    path('M8 24l28-9v64l-28 9zM36 15l28 9v64l-28-9zM64 24l28-9v64l-28 9z'),
    { light: '#E5F7D9', base: '#A7DB9A', dark: '#4F8A4C' },
    3,
  ),
  path('M36 15l28 9v64l-28-9z', '#00000018'),
  line('M14 70c14-20 24 2 36-14s18-18 36-10', '#FFFFFF', 4),
  line('M20 34c10 6 22 2 30 10', '#6FB7FF', 4),
].join('');

/** Its glass lets through what lies behind it. */
export const magnifier = [
  line('M66 66l24 24', '#3A1648', 15),
  line('M68 68l21 21', plum.light, 8),
  circle(42, 42, 30, '#DDF0FF59'),
  hoop(42, 43.5, 31, silver.dark, 8),
  hoop(42, 42, 31, silver.base, 7),
  hoop(42, 41, 32, '#ffffffaa', 1.6),
  line('M24 38a19 19 0 0 1 14-15', '#ffffffcc', 5),
].join('');

/**
 * Content is centred at 41, halfway between the top at 12 and the bottom at 70, because the tail
 * reaches on down to 88.
 */
export const bubble = (colour: Material, content: string, size = 44) =>
  body(
    path(
      'M20 12h60a12 12 0 0 1 12 12v34a12 12 0 0 1-12 12H48L28 88V70h-8A12 12 0 0 1 8 58V24a12 12 0 0 1 12-12z',
    ),
    colour,
    4,
  ) + put(content, 50, 41, size);

/**
 * The flame and fins come before the hull, which hides where they join it. The red nose retraces
 * the top of the hull's outline closely.
 */
export const rocket = [
  path('M38 74c-2 10 4 16 12 24 8-8 14-14 12-24z', down('#FFE84C', '#FB5263')),
  path('M30 48L14 70l18 4zM70 48l16 22-18 4z', down(plum.light, plum.dark)),
  body(
    path('M50 2c16 14 22 30 20 48-1 10-3 18-6 24H36c-3-6-5-14-6-24C28 32 34 16 50 2z'),
    paper,
    2,
  ),
  path('M50 2c7 6 12 13 15 20H35c3-7 8-14 15-20z', red.base),
  circle(50, 41, 10, blue.dark),
  circle(50, 41, 7, blue.light),
].join('');

/**
 * Back, sheet and front are stacked in that order. The sheet starts at 26 and the front at 42, so
 * 16 units of paper show.
 */
export const folder = (colour: Material = gold) =>
  [
    path('M8 24a6 6 0 0 1 6-6h22l9 10h41a6 6 0 0 1 6 6v10H8z', colour.dark),
    rect(18, 26, 64, 34, 4, '#fff'),
    body(path('M8 42h84l-5 40a6 6 0 0 1-6 5H19a6 6 0 0 1-6-5z'), colour, 3),
  ].join('');

/**
 * The lens is built from the outside in, each smaller circle leaving a ring of the one before.
 */
export const camera = (colour: Material = night) =>
  [
    path('M34 24l6-10h20l6 10z', colour.dark),
    body(rect(8, 24, 84, 58, 10), colour, 4),
    circle(50, 52, 21, silver.base),
    circle(50, 52, 16, '#101728'),
    circle(50, 52, 10, down(blue.light, blue.dark)),
    circle(45, 47, 3, '#fff'),
    circle(80, 35, 4, gold.base),
  ].join('');

/**
 * The hills end exactly on the sides and bottom of the sky, 22 to 80 across and 70 down, so they
 * need no clip.
 */
export const photo = [
  turned(-7, 50, 50, body(rect(14, 18, 68, 62, 6), grey, 3)),
  body(rect(16, 20, 70, 62, 6), paper, 3),
  rect(22, 26, 58, 44, 3, down('#9FD4FF', '#DFF1FF')),
  circle(66, 37, 6, gold.base),
  path('M22 70l18-24 14 16 8-9 18 17z', '#3E9B4B'),
].join('');

/** Money on its way: a coin with an arrow beside it. */
export const moving = (direction: 'in' | 'out', mark = coin()) =>
  put(mark, 42, 52, 78) +
  put(
    body(
      path('M50 8l34 38H64v42H36V46H16z'),
      direction === 'out' ? red : { light: '#9BE84E', base: '#2FA32B', dark: '#0C5A1D' },
      5,
    ),
    78,
    36,
    40,
    direction === 'out' ? 0 : 180,
  );
