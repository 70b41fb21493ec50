import { centred } from '../lettering';
import { mark } from '../logo';
import { type Suit, suitColour, suitSign } from '../suits';
import { clip, down, ellipse, frame, put, rect, svg } from '../svg';
import { type Court, portrait } from './courts';
import { jester, jesterHead } from './jester';

/** Layout units of a card; its corners are a twentieth of its height. */
const width = 49;
const height = 70;
const radius = height / 20;

const sheet = [
  rect(0, 0, width, height, radius, '#A9ADBC'),
  rect(0.5, 0.5, width - 1, height - 1, radius - 0.4, down('#FFFFFF', '#F3F2F7')),
].join('');

interface Index {
  x: number;
  /** The line on which the rank stands. */
  y: number;
  size: number;
}

function rankSign(rank: string, colour: string, { x, y, size }: Index): string {
  // Two digits are narrowed, so that every index takes about the same room.
  const squeeze = rank.length > 1 ? 0.7 : 0.95;
  return `<text transform="translate(${x} ${y}) scale(${squeeze} 1)" font-family="Barlow" font-weight="700" font-size="${size}" fill="${colour}" text-anchor="middle" letter-spacing="-.5">${rank}</text>`;
}

const isCourt = (rank: string): rank is Court => /^[JQK]$/.test(rank);

/** What the next card of a hand leaves free, with a little to spare. */
const uncovered = 0.42 * width;

/** Puts a half-length figure into the lower right corner, where the next card covers it wholly. */
const onSheet = (figure: string, scale = 0.355) =>
  clip(
    rect(uncovered, 0.5, width - uncovered - 0.5, height - 1, radius - 0.4),
    `<g transform="translate(${34.6 - 50 * scale} ${height - 122 * scale}) scale(${scale})">${figure}</g>`,
  );

/** Only the left two fifths show of most cards in a hand, so rank and suit stand there, large. */
function handFace(rank: string, suit: Suit): string {
  const picture = isCourt(rank) ? onSheet(portrait(rank, suit)) : suitSign(suit, 33.5, 50, 27);
  return [
    sheet,
    picture,
    rankSign(rank, suitColour[suit], { x: 10, y: 23.5, size: 28 }),
    suitSign(suit, 10, 35.5, 14.5),
  ].join('');
}

/** In the discard history a card is two fifths as large: the same places, but only what is read there. */
function listFace(rank: string, suit: Suit): string {
  return [
    sheet,
    rankSign(rank, suitColour[suit], { x: 15.5, y: 32.5, size: 41 }),
    suitSign(suit, 32, 52.5, 28),
  ].join('');
}

/** In rows of melds the next card covers the right quarter, and a card is no wider than a finger's tip. */
function tinyFace(rank: string, suit: Suit): string {
  return [
    sheet,
    rankSign(rank, suitColour[suit], { x: 20, y: 34, size: 45 }),
    suitSign(suit, 20, 54, 26),
  ].join('');
}

function joker(set: string): string {
  if (set !== '5x') {
    const [x, scale] = set === '3x' ? [24.5, 0.42] : [20.5, 0.35];
    return `${sheet}<g transform="translate(${x - 50 * scale} ${37 - 25 * scale}) scale(${scale})">${jesterHead}</g>`;
  }
  const letters = [...'JOKER'].map((letter, i) =>
    centred(letter, 9, 14.5 + i * 12, { size: 14, weight: 700, fill: '#8A1280' }),
  );
  return sheet + onSheet(jester, 0.26) + letters.join('');
}

/** The back of every card, with a sign in its middle. */
export function back(sign = put(mark, 24.5, 35.4, 17), colours = ['#8E0F80', '#5C004A']): string {
  const inner = { x: 3, y: 3, width: width - 6, height: height - 6 };
  const panel = rect(inner.x, inner.y, inner.width, inner.height, radius / 1.5);
  const rows = [...Array(12).keys()].flatMap((row) =>
    [...Array(8).keys()].map((column) => ({
      x: 24.5 + (column - 4 + (row % 2) / 2) * 7.2,
      y: 35 + (row - 6) * 6.2,
    })),
  );
  return [
    sheet,
    `<g fill="${down(...colours)}">${panel}</g>`,
    clip(panel, rows.map(({ x, y }) => suitSign('diamonds', x, y, 5.4, '#CDA77766')).join('')),
    frame(4.6, 4.6, width - 9.2, height - 9.2, radius / 2.4, '#E8D3AF', 0.7),
    ellipse(24.5, 35, 13.5, 13.5, '#E8D3AF'),
    ellipse(24.5, 35, 12.6, 12.6, down('#78006B', '#3F0039')),
    sign,
  ].join('');
}

/** The back that cards wear during the event. */
export const eventBack = (density: number, sign: string) =>
  svg({ width, height, density }, back(put(sign, 24.5, 35, 19), ['#D9487A', '#78006B']));

/** Sets of faces by folder: how large they are and what they show. */
const sets = {
  '5x': { density: 5, face: handFace },
  '3x': { density: 3, face: listFace },
  minified3x: { density: 2, face: tinyFace },
  minified5x: { density: 3, face: tinyFace },
} as const;

/** The card that a file shows, or nothing when the file is no card. */
export function drawCard(file: string): string | undefined {
  const [, folder = '', set = '', rank = ''] =
    /^sdk\/images\/cards\/(\w+)\/(\w+)\/(\w+?)(?:-\w+)?\.png$/.exec(file) ?? [];
  if (!folder) return undefined;

  const { density, face } = sets[set as keyof typeof sets];
  const content = () => {
    if (folder === 'joker') return joker(set);
    if (folder === 'backface') return back();
    return face(rank, folder as Suit);
  };
  return svg({ width, height, density }, content());
}
