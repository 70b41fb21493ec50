/*
 * Checks the share after the last stroke against a 260 square with a brush of 20.
 */
import { createRubbedArea } from './rubbedArea';

const at = (x: number, y: number) => ({ x, y });

it.each([
  ['a touch', [[at(130, 130), at(130, 130)]], 0.5],
  ['one stroke across', [[at(0, 130), at(260, 130)]], 7.7],
  [
    'the same stroke twice',
    [
      [at(0, 130), at(260, 130)],
      [at(260, 130), at(0, 130)],
    ],
    7.7,
  ],
  ['a stroke that leaves the card', [[at(130, 130), at(130, 900)]], 4],
  ['a quick stroke from corner to corner', [[at(0, 0), at(260, 260)]], 11],
] as const)('%s rubs away its own area', (_what, strokes, percent) => {
  // Cells are 10 wide here. A stroke across covers 2 rows of 26, so 52 of 676 or 7.7 percent; the
  // tolerance allows for counting whole cells.
  const area = createRubbedArea(260, 20);
  const shares = strokes.map(([from, to]) => area.rub(from, to));
  expect(Math.abs(Number(shares.at(-1)) - percent)).toBeLessThan(0.7);
});
