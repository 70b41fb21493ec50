import { type Court, portrait } from '../cards/courts';
import { centred } from '../lettering';
import { type Suit, suitColour, suitSign } from '../suits';
import { clip, down, rect } from '../svg';

const suits: Readonly<Record<string, Suit>> = {
  s: 'spades',
  h: 'hearts',
  c: 'clubs',
  d: 'diamonds',
};

/** Reads a card written as rank and first letter of the suit, such as "10h". */
const faceOf = (card: string) => ({
  rank: card.slice(0, -1),
  suit: suits[card.slice(-1)] ?? 'spades',
});

const sheet = (content: string, fill = down('#FFFFFF', '#E9E6F0')) =>
  [rect(17, 6, 66, 92, 8, '#00000044'), rect(17, 4, 66, 92, 8, fill), content].join('');

const index = (rank: string, suit: Suit) =>
  centred(rank, rank.length > 1 ? 34 : 33, 38, {
    spacing: -2,
    size: rank.length > 1 ? 32 : 37,
    weight: 700,
    fill: suitColour[suit],
  }) + suitSign(suit, 33, 51, 17);

/** A playing card as a thing in a picture, 64 by 90 on a field of 100 by 100. */
export function playingCard(card: string): string {
  const { rank, suit } = faceOf(card);
  return sheet(index(rank, suit) + suitSign(suit, 61, 71, 36));
}

/** The same with the portrait of its court. */
export const courtCard = (court: Court, suit: Suit) =>
  sheet(
    clip(
      rect(17, 4, 66, 92, 8),
      `<g transform="translate(32 38) scale(.5)">${portrait(court, suit)}</g>`,
    ) + index(court, suit),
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

/** Cards written one after the other, such as "As Kh 10c". */
export const hand = (cards: string, options?: Parameters<typeof fan>[1]) =>
  fan(cards.split(' ').map(playingCard), options);
