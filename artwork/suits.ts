export type Suit = 'clubs' | 'diamonds' | 'hearts' | 'spades';

/** Outlines in a box of 100 by 100. */
const outlines: Record<Suit, string> = {
  hearts:
    'M50 94C38 80 4 58 4 32 4 16 16 6 29 6c10 0 17 6 21 14C54 12 61 6 71 6c13 0 25 10 25 26 0 26-34 48-46 62z',
  diamonds: 'M50 3C60 22 72 37 87 50 72 63 60 78 50 97 40 78 28 63 13 50 28 37 40 22 50 3z',
  spades:
    'M50 4c10 16 44 34 44 58 0 13-10 21-21 21-8 0-14-4-18-10 1 10 4 17 11 23H34c7-6 10-13 11-23-4 6-10 10-18 10C16 83 6 75 6 62 6 38 40 20 50 4z',
  clubs:
    'M50 4c13 0 23 10 23 22 0 6-2 11-6 15 3-1 6-2 9-2 12 0 21 10 21 22s-9 22-21 22c-9 0-16-4-20-11 1 10 4 18 11 24H33c7-6 10-14 11-24-4 7-11 11-20 11C12 83 3 73 3 61s9-22 21-22c3 0 6 1 9 2-4-4-6-9-6-15C27 14 37 4 50 4z',
};

export const suitColour: Record<Suit, string> = {
  clubs: '#16181d',
  diamonds: '#d4142a',
  hearts: '#d4142a',
  spades: '#16181d',
};

/** A suit sign whose centre lies at x, y. */
export const suitSign = (suit: Suit, x: number, y: number, size: number) =>
  `<path transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})" fill="${suitColour[suit]}" d="${outlines[suit]}"/>`;
