import { suitSign } from '../suits';
import { blurred, circle, down, ellipse, faint, out, path, rect } from '../svg';

/**
 * The picture is as high as the screen and so wide that the longest phone shows no end of it. The
 * table top lies where the table logic expects it, in shares of the height.
 */
const height = 360;
export const room = { width: height * 2.67, height };
const centre = { x: room.width / 2, y: height * 0.485 };
const top = { rx: (height * 0.3 * 3.27) / 2, ry: (height * 0.3) / 2 };

const oval = (grow: number, fill: string, dy = 0) =>
  ellipse(centre.x, centre.y + dy, top.rx + grow, top.ry + grow, fill);

const outline = (grow: number, colour: string, width: number) =>
  `<ellipse cx="${centre.x}" cy="${centre.y}" rx="${top.rx + grow}" ry="${top.ry + grow}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Lamps above the table, faint on the wall behind it. */
const lamps = [-300, -150, 0, 150, 300]
  .map((x) => path(`M${centre.x + x - 8} 0h16l70 210h-156z`, down('#ffffff12', '#ffffff00')))
  .join('');

const floorPattern = [...Array(9).keys()]
  .flatMap((row) =>
    [...Array(26).keys()].map((column) =>
      suitSign(
        (['spades', 'hearts', 'clubs', 'diamonds'] as const)[(column + row * 2) % 4] ?? 'spades',
        column * 40 + (row % 2) * 20 - 10,
        row * 44 + 10,
        13,
        '#ffffff09',
      ),
    ),
  )
  .join('');

/** The light of the cloth is such that dark letters can be read on it, and white cards stand out. */
export const gameTable = [
  rect(0, 0, room.width, room.height, 0, down('#1D0733', '#4A0C57', '#2A0640')),
  ellipse(centre.x, centre.y, 420, 200, out('#8E1E8A99', '#8E1E8A00')),
  floorPattern,
  blurred(7, lamps),
  blurred(12, oval(6, '#00000099', 26)),
  oval(13, '#2B0A12', 9),
  oval(13, '#4A1622', 5),
  oval(13, down('#A8573A', '#6A2A22')),
  outline(12, '#E0A070', 0.8),
  oval(7.5, down('#7A3526', '#93472F')),
  oval(4, '#E8C58A'),
  oval(2.6, down('#0D5B45', '#17805F')),
  ellipse(centre.x, centre.y, top.rx + 0.5, top.ry + 0.5, out('#5CCB9B', '#3DB083', '#14785A')),
  faint(0.5, outline(-9, '#BFF0D8', 0.7)),
  circle(0, 0, 0),
].join('');
