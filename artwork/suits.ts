/**
 * Draws the four card suits as SVG paths of any size and colour. suitSign first scales an outline
 * from its field of 100 and then shifts it by half the size, so that its middle lands on the given
 * point: size 40 at 50, 50 becomes a scale of 0.4 moved to 30, 30.
 */
export type Suit = 'clubs' | 'diamonds' | 'hearts' | 'spades';

/** Outlines on a field of 100 by 100. */
const outlines: Record<Suit, string> = {
  hearts:
    'M50 95C38 80 3 60 3 32 3 16 15 5 28 5c10 0 18 6 22 15C54 11 62 5 72 5c13 0 25 11 25 27 0 28-35 48-47 63z',
  diamonds: 'M50 2C60 22 73 37 89 50 73 63 60 78 50 98 40 78 27 63 11 50 27 37 40 22 50 2z',
  spades:
    'M50 3c10 16 45 35 45 60 0 13-10 21-21 21-8 0-14-4-18-10 1 10 5 17 12 23H32c7-6 11-13 12-23-4 6-10 10-18 10C15 84 5 76 5 63 5 38 40 19 50 3z',
  clubs:
    'M50 3c13 0 23 10 23 22 0 6-2 11-6 15 3-1 6-2 9-2 12 0 21 10 21 22s-9 22-21 22c-9 0-16-4-20-11 1 10 5 19 12 26H32c7-7 11-16 12-26-4 7-11 11-20 11C12 82 3 72 3 60s9-22 21-22c3 0 6 1 9 2-4-4-6-9-6-15C27 13 37 3 50 3z',
};

/**
 * Used when suitSign gets no colour. The Record type makes the compiler demand an entry for each
 * suit.
 */
export const suitColour: Record<Suit, string> = {
  clubs: '#15171F',
  diamonds: '#D90F26',
  hearts: '#D90F26',
  spades: '#15171F',
};

/** A suit sign whose centre lies at x, y. */
export const suitSign = (
  suit: Suit,
  x: number,
  y: number,
  size: number,
  colour: string = suitColour[suit],
) =>
  `<path transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})" fill="${colour}" d="${outlines[suit]}"/>`;
