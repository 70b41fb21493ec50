import { centred } from '../lettering';
import { type Suit, suitColour, suitSign } from '../suits';
import { down, rect } from '../svg';

export type Face = readonly [rank: string, suit: Suit];

/** A playing card as a thing in a picture, 64 by 90 on a field of 100 by 100. */
export const playingCard = ([rank, suit]: Face) =>
  [
    rect(17, 6, 66, 92, 8, '#00000044'),
    rect(17, 4, 66, 92, 8, down('#FFFFFF', '#E9E6F0')),
    centred(rank, rank.length > 1 ? 34 : 33, 38, {
      spacing: -2,
      size: rank.length > 1 ? 32 : 37,
      weight: 700,
      fill: suitColour[suit],
    }),
    suitSign(suit, 33, 51, 17),
    suitSign(suit, 61, 71, 36),
  ].join('');

const blank = (content: string, fill: string) =>
  [rect(17, 6, 66, 92, 8, '#00000044'), rect(17, 4, 66, 92, 8, fill), content].join('');

export const cardBack = blank(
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
