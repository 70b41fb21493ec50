import { suitSign } from './suits';
import { down, path, put, rect, soft } from './svg';
import { nameOutline } from './wordmark';

/** A V that holds a diamond, on a field of 100 by 100. */
const markOf = (left: string, right: string, diamond: string) =>
  [
    soft('M8 22H27L56 86H39z', left, 7),
    soft('M92 22H73L46 81 49 86H61z', right, 7),
    suitSign('diamonds', 50, 24, 34, diamond),
  ].join('');

/** The app's mark. */
export const mark = markOf(
  down('#FFE9BE', '#CDA777', '#A97B45'),
  down('#FFFFFF', '#F1DDBB'),
  down('#FF6A74', '#DB192C'),
);

/** For places that have a colour of their own. */
export const whiteMark = markOf('#FFFFFF', '#FFFFFF', '#FFFFFF');

/** The name from x on, its capitals standing on the line y. */
const lettering = (x: number, y: number, width: number) =>
  `<g transform="translate(${x} ${y}) scale(${width / 183}) translate(-8 -118)">${path(nameOutline, down('#FFFFFF', '#F0D9B0'))}</g>`;

/** Mark and name in one line, 171 by 32. */
export const logo = put(mark, 15.5, 15.5, 32) + lettering(37, 23.4, 132);

/** The mark above the name, 171 by 80. */
export const standingLogo = put(mark, 85.5, 25, 50) + lettering(15.5, 74, 140);

/** The mark on the app's own plate, as on the phone's home screen. */
export const appIcon =
  rect(0, 0, 100, 100, 23, down('#9A1289', '#5C004A', '#2B0030')) + put(mark, 50, 51, 68);
