import { type Court, portrait } from '../cards/courts';
import { centred } from '../lettering';
import { type Suit, suitColour, suitSign } from '../suits';
import { clip, down, rect } from '../svg';

export type Face = readonly [rank: string, suit: Suit];

const sheet = (content: string, fill = down('#FFFFFF', '#E9E6F0')) =>
  [rect(17, 6, 66, 92, 8, '#00000044'), rect(17, 4, 66, 92, 8, fill), content].join('');

const index = ([rank, suit]: Face) =>
  centred(rank, rank.length > 1 ? 34 : 33, 38, {
    spacing: -2,
    size: rank.length > 1 ? 32 : 37,
    weight: 700,
    fill: suitColour[suit],
  }) + suitSign(suit, 33, 51, 17);

/** A playing card as a thing in a picture, 64 by 90 on a field of 100 by 100. */
export const playingCard = (face: Face) => sheet(index(face) + suitSign(face[1], 61, 71, 36));

/** The same with the portrait of its court. */
export const courtCard = (court: Court, suit: Suit) =>
  sheet(
    clip(
      rect(17, 4, 66, 92, 8),
      `<g transform="translate(32 38) scale(.5)">${portrait(court, suit)}</g>`,
    ) + index([court, suit]),
  );

export const cardBack = sheet(
  rect(23, 10, 54, 80, 5, down('#8E0F80', '#4A003C')) + suitSign('diamonds', 50, 50, 34, '#E8D3AF'),
  '#FFFFFF',
);

/** Cards held in a hand, opened around a point below them. */
export function fan(
  cards: readonly string[],
  { spread = 20, size = 66, x = 50, y = 52 } = {},
): string {
  const middle = (cards.length - 1) / 2;
  return cards
    .map((card, i) => {
      const angle = (i - middle) * spread;
      const scale = size / 100;
      return `<g transform="rotate(${angle} ${x} ${y + size * 0.85}) translate(${x} ${y}) scale(${scale}) translate(-50 -50)">${card}</g>`;
    })
    .join('');
}

export const hand = (faces: readonly Face[], options?: Parameters<typeof fan>[1]) =>
  fan(faces.map(playingCard), options);
