interface Type {
  size?: number;
  weight?: number;
  fill?: string;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

/** Words in the app's typeface, which has neither a rupee sign nor signs of suits. */
export const text = (
  words: string,
  x: number,
  y: number,
  { size = 10, weight = 600, fill = '#2B2440', anchor = 'start', spacing = 0 }: Type = {},
) =>
  `<text x="${x}" y="${y}" font-family="Barlow" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="${anchor}" letter-spacing="${spacing}">${words.replaceAll('&', '&amp;')}</text>`;

/** Words whose middle lies at x. */
export const centred = (words: string, x: number, y: number, type: Omit<Type, 'anchor'> = {}) =>
  text(words, x, y, { ...type, anchor: 'middle' });
