/*
 * Checks the CSS text that gradientImage builds, first on the default square of one by one, where
 * angles and percentages can be worked out by hand.
 */
import { gradientImage } from './gradientImage';

const point = (x: number, y: number) => ({ x, y });
const colors = ['red', 'blue'];

it.each([
  ['downwards', point(0.5, 0), point(0.5, 1), undefined, '180deg, red 0%, blue 100%'],
  ['to the right', point(0, 0.5), point(1, 0.5), undefined, '90deg, red 0%, blue 100%'],
  [
    'within a part of the height',
    point(0, 0.2),
    point(0, 0.7),
    undefined,
    '180deg, red 20%, blue 70%',
  ],
  ['with set places', point(0, 1), point(0, 0), [0.25, 1], '0deg, red 25%, blue 100%'],
  ['from corner to corner', point(0, 0), point(1, 1), undefined, '135deg, red 0%, blue 100%'],
])('draws a gradient %s', (_what, start, end, locations, css) => {
  expect(gradientImage(colors, locations, { start, end })).toBe(`linear-gradient(${css})`);
});

// Here the line runs 300 across and 100 down, so it points 18.43 degrees below level: 90 + 18.43 =
// 108.43, not the square's 135.
it('follows the true slope on a wide view', () => {
  const line = { start: point(0, 0), end: point(1, 1) };
  expect(gradientImage(colors, undefined, line, { width: 300, height: 100 })).toMatch(
    /^linear-gradient\(108\.43deg/,
  );
});
