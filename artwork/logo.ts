import { suitSign } from './suits';
import { down, put, rect, soft } from './svg';

const arm = (d: string, fill: string) => soft(d, fill, 7);

/** The app's mark, on a field of 100 by 100: a V that holds a diamond. */
export const mark = [
  arm('M8 22H27L56 86H39z', down('#FFE9BE', '#CDA777', '#A97B45')),
  arm('M92 22H73L46 81 49 86H61z', down('#FFFFFF', '#F1DDBB')),
  suitSign('diamonds', 50, 24, 34, down('#FF6A74', '#DB192C')),
].join('');

const lettering = (x: number, y: number, size: number, anchor: 'start' | 'middle' = 'start') =>
  `<text x="${x}" y="${y}" font-family="Barlow" font-weight="700" font-size="${size}" letter-spacing="${size / 14}" fill="${down('#FFFFFF', '#F0D9B0')}" text-anchor="${anchor}">VELQUARON</text>`;

/** Mark and name in one line, 171 by 32. */
export const logo = put(mark, 15.5, 15.5, 32) + lettering(36, 23.4, 21.5);

/** The mark above the name, 171 by 80. */
export const standingLogo = put(mark, 85.5, 25, 50) + lettering(85.5, 74, 23, 'middle');

/** The mark on the app's own plate, as on the phone's home screen. */
export const appIcon =
  rect(0, 0, 100, 100, 23, down('#9A1289', '#5C004A', '#2B0030')) + put(mark, 50, 51, 68);
